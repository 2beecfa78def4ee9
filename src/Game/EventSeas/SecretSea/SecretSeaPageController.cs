/*
 * Puts the screen of a secret sea trip together from the game mode that a subclass passes in. The
 * mode finds the view model among the injected seas, and its type decides what is shown: a damage
 * strip and a scale where damage counts, a wave strip and a stand where fish are counted. The
 * sealed pages at the end only fix the mode.
 */
using Quellor.Engine.Injection;
using Quellor.Engine.Ui;
using Quellor.Game.App.Sounds;
using Quellor.Game.EventSeas.SecretSea.Trips;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using SkiaSharp;

namespace Quellor.Game.EventSeas.SecretSea;

/// <summary>Over a trip to a secret sea.</summary>
public abstract class SecretSeaPageController(GameMode mode) : EventSeaPageController
{
    [Inject] readonly SecretSeas _seas = null!;

    protected sealed override SKPoint ClockPlace => new(1150, 122);

    /// <summary>
    /// The tab is the sea's position in All, so reordering that list also changes the tab.
    /// </summary>
    protected sealed override (ContentType Content, int Tab) Harbour => (ContentType.SecretSea, _seas.All.ToList().IndexOf(Sea));

    /// <summary>
    /// Looked up at each use. A mode without a sea in SecretSeas would give null here.
    /// </summary>
    SecretSeaViewModelBase Sea => _seas.Of(mode)!;

    protected sealed override IReadOnlyList<UiObject> BuildTrip() => Sea is SecretSeaDamageViewModelBase damage
        ? [new DamageStrip(damage), new PullScaleView(damage)]
        : [new CatchStrip(Sea), new CatchStand(Sea)];

    protected sealed override Task ShowResultAsync()
    {
        AudioHelper.Play(Fx.EFFECT_SECRET_RESULT);
        return NavigationHelper.WaitForPopPushPopupAsync(SecretSeaLook.Of(Sea).ResultPopup);
    }
}

public sealed class SecretSeaGoldenFisheryPageController() : SecretSeaPageController(GameMode.GoldenFishery);

public sealed class SecretSeaFishingContestPageController() : SecretSeaPageController(GameMode.FishingContest);

public sealed class SecretSeaConquerorOfSeaPageController() : SecretSeaPageController(GameMode.ConquerorOfSea);

public sealed class SecretSeaMonstersOfSeaPageController() : SecretSeaPageController(GameMode.MonsterOfSea);
