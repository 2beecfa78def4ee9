using Quellor.Art.Core;
using Quellor.Engine.Injection;
using Quellor.Game.Navigation;

namespace Quellor.Game.Account.Title;

/// <summary>Signs the player in and opens the way to the game.</summary>
public sealed class TitleSceneController : SceneController
{
    /// <summary>Scene parameter: true begins with the choice of an account instead of the stored one.</summary>
    public const string RegisterKey = "register";

    static bool s_IsRehearsed;
    bool _registers;

    public override Configuration GetRootViewConfiguration() =>
        new Configuration.Builder().SetName(nameof(Page.TitlePage)).SetLayer(ContentLayer.Page).Build();

    public override Task InitializeAsync(Parameters? parameters)
    {
        _registers = parameters?.GetValueOrDefault(RegisterKey, false, logWarning: false) ?? false;
        return TitleSea.PrepareAsync();
    }

    public override void FinishTransition()
    {
        // The player looks at the title for a while: time to get the game's own screens ready.
        if (!s_IsRehearsed) Rehearsal.Start(typeof(Theme).Assembly, typeof(Rehearsal).Assembly, typeof(TitleSceneController).Assembly);
        s_IsRehearsed = true;
        NavigationHelper.GetViewController<TitlePageController>(Page.TitlePage)?.Flow.Begin(_registers);
    }
}
