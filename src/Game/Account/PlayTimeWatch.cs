using Grpc.Core;
using Quellor.Engine;
using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Engine.Objects;
using Quellor.Game.App.Clocks;
using Quellor.Game.App.Settings;
using Quellor.Game.App.Texts;
using Quellor.Game.Server;
using Quellor.Wire;

namespace Quellor.Game.Account;

/// <summary>Asks each minute whether a minor may play on, and leads them home when the day's time is over.</summary>
public sealed class PlayTimeWatch : SceneObject
{
    const double SecondsBetween = 60;
    const int Adult = 18, HourForMinors = 20;

    [Inject] readonly Container _container = null!;
    [Inject] readonly IAuthenticationRepository _account = null!;

    protected override void OnStart() => WatchAsync().Forget();

    async Task WatchAsync()
    {
        do await Frame.DelayUnscaled(SecondsBetween, Life);
        while (await MayPlayAsync());
        // The answer may come after the player has left.
        if (IsAlive) await _container.Resolve<ToTitleUseCase>().Execute(LocalizeHelper.FromDescription("DESC_ANTIADDICTION_TIME_LIMIT"));
    }

    /// <summary>An age of 0 is none that anybody has told yet.</summary>
    async Task<bool> MayPlayAsync()
    {
        if (ConfigHelper.UserAge is 0 or >= Adult || TimeHelper.Now.Hour == HourForMinors) return true;
        try
        {
            return (await _container.Resolve<IAccountService>().CheckCanGame(_account.VeskoId)).StatusCode != ServiceStatusCode.NotLogin;
        }
        catch (RpcException failure)
        {
            Log.Warning(nameof(PlayTimeWatch), failure.Message);
            return true;
        }
    }
}
