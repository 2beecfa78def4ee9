/*
 * Ties the ship's tank to the controls laid over it. Construct builds the gold strip and the
 * residents' panel from the injected view model, so injection has to come first. Refresh then
 * hands both the current state of that same view model, and Paint makes the picture from it too.
 * Narrow slides the strip to another width by calling Place with each value of the tween.
 */
using Quellor.Engine.Injection;
using Quellor.Engine.Motion;
using Quellor.Engine.Ui;
using Quellor.Game.App.Sounds;
using Quellor.Game.Aquarium.Tanks;
using Quellor.Game.Navigation;
using Quellor.Game.Ui.Controls;

namespace Quellor.Game.Aquarium.Cabin;

/// <summary>Before the aquarium on board: the gold that its fish have earned, and who they are.</summary>
sealed class CabinBoard : TankBoard
{
    /// <summary>Beside the residents' panel the strip is shorter.</summary>
    const float WideStrip = 1314, NarrowStrip = 1018;

    [Inject] readonly AquariumViewModel _aquarium = null!;
    [Inject] readonly FishAquariumSetting _setting = null!;

    GoldStrip _gold = null!;
    CabinResidentsPanel _residents = null!;

    public override string TitleTerm => "NAME_CONTENT_0023";
    public override Bgm Music => Bgm.BGM_AQUARIUM;
    public override ResidentsPanel Residents => _residents;
    public override (int Fish, int Places) Count => (_aquarium.GetAssignedFishModels(AquariumViewModel.Tank).Count, _aquarium.GetMaxFishesInCurrentAquarium(AquariumViewModel.Tank));

    public PaperButton CollectButton => _gold.CollectButton;

    public override TankPicture Paint(float density) => new CabinPicture(_aquarium, _setting, density);

    public override void Refresh()
    {
        base.Refresh();
        _gold.Refresh(_aquarium);
        _residents.Refresh(_aquarium.GetAssignedFishModels(AquariumViewModel.Tank));
    }

    /// <summary>Makes room for the panel.</summary>
    public void Narrow(bool isNarrow)
    {
        var (from, to) = (_gold.SizeDelta.X, isNarrow ? NarrowStrip : WideStrip);
        Tweens.Value(from, to, 0.32f, width => Place(width)).Unscaled().On(this, "strip");
    }

    /// <summary>
    /// The right edge is 172 plus the width, while the left edge moves by up to 20 with it. At 1018
    /// the strip runs from 172 to 1190, at 1314 from 192 to 1486.
    /// </summary>
    void Place(float width) => _gold.Area = new(172 + (width - NarrowStrip) / (WideStrip - NarrowStrip) * 20, 934, 172 + width, 934 + GoldStrip.StripHeight);

    internal void Construct()
    {
        AddChild(Floor(Anchor.BottomLeft, _gold = new GoldStrip(() => NavigationHelper.PushPopup(Popup.AquariumGoldRewardCollectPopup))));
        // Place writes to _gold, so it has to follow the line that creates the strip.
        Place(WideStrip);
        AddChild(_residents = new CabinResidentsPanel(Count.Places, PressPlace));
    }
}
