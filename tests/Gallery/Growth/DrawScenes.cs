/*
 * Shows the draw page, draws in progress and the popup of odds. GrowthScene opens the page on the
 * given Tab, and then ShowAsync acts on its controller. DrawsOpeningScene presses a draw button,
 * and its derived scenes choose the button through Option and the kind of draw through Tab.
 */
using Quellor.Engine.Loop;
using Quellor.Gallery.Lobby;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Shop.Draws;

namespace Quellor.Gallery.Growth;

public class DrawsScene : GrowthScene
{
    protected override ContentType Content => ContentType.Gacha;
}

/// <summary>Ten bottles have been paid; the first stand open.</summary>
public class DrawsOpeningScene : DrawsScene
{
    public override double ShootAt => 3;

    /// <summary>
    /// Place of the button: 0 draws ten, 1 thirty and 2 a hundred.
    /// </summary>
    protected virtual int Option => 0;

    protected override async Task ShowAsync(LobbyGame game, GameLoop loop)
    {
        // Counts from the opened page, which itself waits 0.6 seconds in GrowthScene. The click
        // thus comes at about 0.9, two seconds before the picture.
        await Frame.Delay(0.3);
        NavigationHelper.GetViewController<GachaPageController>("GachaPage")!.OnGachaButton_Click(Option, true);
    }
}

/// <summary>One draw after the other.</summary>
public sealed class DrawsRepeatedScene : DrawsOpeningScene
{
    public override double ShootAt => 2.2;

    /// <summary>
    /// Replaces the click of the base, so Option plays no part here.
    /// </summary>
    protected override async Task ShowAsync(LobbyGame game, GameLoop loop)
    {
        await Frame.Delay(0.3);
        NavigationHelper.GetViewController<GachaPageController>("GachaPage")!.Repeat();
    }
}

/// <summary>A hundred relics at once.</summary>
public sealed class DrawsManyScene : DrawsOpeningScene
{
    /// <summary>
    /// The click still comes at about 0.9 seconds, so some eleven are left for a hundred relics to
    /// appear.
    /// </summary>
    public override double ShootAt => 12;
    protected override int Tab => 1;
    protected override int Option => 2;
    protected override string Language => "zh";
}

public sealed class DrawOddsScene : DrawsScene
{
    public override double ShootAt => 2.4;

    protected override async Task ShowAsync(LobbyGame game, GameLoop loop)
    {
        await Frame.Delay(0.2);
        // The popup gets the draw data of the rod, whichever tab is open below it.
        var parameters = NavigationHelper.SpawnParam(EquipmentProbabilityPopupController.ModelParamKey, game.Get<GachaViewModel>().GetGachaInfo(GachaType.Rod));
        NavigationHelper.PushPopup(Popup.EquipmentProbabilityPopup, parameters);
    }
}

/// <summary>Thirty bottles stand open.</summary>
public sealed class DrawsThirtyScene : DrawsOpeningScene
{
    public override double ShootAt => 12;
    protected override int Option => 1;
}

/// <summary>A hundred jewels.</summary>
public sealed class DrawsJewelsScene : DrawsOpeningScene
{
    public override double ShootAt => 12;
    protected override int Tab => 2;
    protected override int Option => 2;
}

public sealed class DrawsJewelTabScene : DrawsScene
{
    protected override int Tab => 2;
}
