/*
 * Shows a grid of artifacts under a card for the chosen one, with a button to press or hold for an
 * attempt. OnPush fills the grid from the view model, RefreshDetails sets up the button and the
 * chance, and PaintDetails draws the rest of the card. EnhanceButton_Click checks once more, lets
 * the view model try, announces the outcome and refreshes the card. The controls are created in
 * Build, so the other methods rely on it having run.
 */
using Quellor.Art.Core;
using Quellor.Art.Ui;
using Quellor.Engine.Injection;
using Quellor.Engine.Ui;
using Quellor.Game.App.Sounds;
using Quellor.Game.App.Texts;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Abilities;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Popups;
using Quellor.Game.Ui.Views;
using SkiaSharp;

namespace Quellor.Game.Growth.Artifacts;

/// <summary>Relics: each attempt eats a piece, and may fail.</summary>
public sealed class EquipmentArtifactSheet : PickSheet
{
    const float CardHeight = 136, DrawHeight = 76;

    [Inject] readonly ArtifactViewModel _artifactViewModel = null!;
    /// <summary>
    /// Null when nobody provides the offers; Build then adds no buttons and reserves no height for
    /// them.
    /// </summary>
    [Inject(Optional = true)] readonly IDrawButtons? _draws = null;

    Picture _details = null!;
    Label _probabilityText = null!;
    PaperPriceButton _enhanceButton = null!;
    UpgradeFlash _upgradeDirectionObj = null!;
    HoldOnModule _hold = null!;

    /// <summary>With what diving for more takes.</summary>
    protected override StatusBarOption StatusBarOption { get; } =
        new() { ShowCurrencyTypes = [CurrencyType.EnergyOfLife, CurrencyType.TranscendenceStone, CurrencyType.VeskoCoin, CurrencyType.Gold] };

    protected override App.ViewModelBase Model => _artifactViewModel;

    /// <summary>
    /// Needs a chosen cell. Code that may run without one has to test Chosen first, as PaintDetails
    /// does.
    /// </summary>
    ArtifactModel Artifact => ((ArtifactCellView)Chosen!).Artifact;

    /// <summary>
    /// The grid begins where the card ends, at Top + 136. With draw buttons it is also given 84,
    /// their height of 76 and a gap of 8. The enhance button has no sound of its own because its
    /// handler plays one.
    /// </summary>
    protected override IReadOnlyList<UiObject> Build() =>
    [
        new Picture((canvas, area) => Panel.Card(canvas, area)) { Area = new(0, Top, 632, Top + CardHeight) },
        new UiObject("Card") { Area = new(0, Top, 632, Top + CardHeight), Children = [_upgradeDirectionObj = new UpgradeFlash()] },
        _details = new Picture(PaintDetails) { Area = new(12, Top + 12, 444, Top + CardHeight - 12) },
        _enhanceButton = new PaperPriceButton
        {
            Area = new(452, Top + 16, 620, Top + 92),
            Text = LocalizeHelper.FromName("NAME_RESTORE"), Sound = null,
            Components = [_hold = HoldOnModule.ForPurchases(EnhanceButton_Click)],
        },
        _probabilityText = new Label { Area = new(452, Top + 98, 620, Top + 128), Size = 20, Color = Theme.InkSoft, Align = Alignment.MiddleCenter },
        MakeGrid(Top + CardHeight, 7, new(78, GearCell.Height(78)), _draws is null ? 0 : DrawHeight + 8),
        new UiObject("Draws") { Anchor = Anchor.BottomStrip, SizeDelta = new(0, DrawHeight), Children = _draws is null ? [] : [_draws.Make()] },
    ];

    /// <summary>
    /// Makes new cells on each push, from the models the view model holds at that time. The test
    /// given to Fill answers for a single cell whether its artifact can be enhanced now.
    /// </summary>
    protected override void OnPush(Parameters? parameters)
    {
        base.OnPush(parameters);
        Fill(_artifactViewModel.Artifacts.Values.Select(artifact => new ArtifactCellView(artifact)), cell => _artifactViewModel.CanEnhance(((ArtifactCellView)cell).Artifact));
    }

    protected override void RefreshDetails()
    {
        var artifact = Artifact;
        _details.Refresh();
        // At the maximum level no attempt is left, so the button and the chance go together.
        _enhanceButton.Active = _probabilityText.Active = !artifact.IsMaxLevel;
        _enhanceButton.Icon = artifact.GetSprite;
        // Reads as pieces held against pieces needed: 12 pieces give "12/1".
        _enhanceButton.Price = $"{artifact.Amount.ToShortString()}/{ArtifactModel.ReqEnhanceCost}";
        // One answer drives both the look of the price and the hold module, so the two agree once
        // the pieces run out or the last level is reached.
        _enhanceButton.Affordable = _hold.UseModule = _artifactViewModel.CanEnhance(artifact);
        _probabilityText.Text = LocalizeHelper.FromDescription("DESC_ARTIFACT_ENHANCE_RATE", AbilityExtension.ToPercentValueString(artifact.GetEnhanceProbability));
    }

    void EnhanceButton_Click()
    {
        // Asked again at the click, because neither EnhanceArtifact nor the use case would stop an
        // attempt without pieces or beyond the last level.
        if (!_artifactViewModel.CanEnhance(Artifact))
        {
            Notice.Refuse(LocalizeHelper.FromDescription("DESC_LACK_ARTIFACT"));
            return;
        }
        var success = _artifactViewModel.EnhanceArtifact(Artifact);
        // Sounds the same for either outcome; only the flash and the message tell success from
        // failure.
        AudioHelper.Play(Fx.EFFECT_ENHANCE);
        if (success) _upgradeDirectionObj.Play();
        NavigationHelper.PushToastMessage(LocalizeHelper.FromDescription(success ? "DESC_ARTIFACT_ENHANCE_SUCCESS" : "DESC_ARTIFACT_ENHANCE_FAIL"));
        // Needed after a failure too: the amount has fallen, and the hold module must learn
        // whether another attempt is possible.
        RefreshDetails();
    }

    void PaintDetails(SKCanvas canvas, SKRect area)
    {
        // With nothing chosen the card stays empty; reading Artifact would fail.
        if (Chosen is null) return;
        var artifact = Artifact;
        // As wide as the area is high, which makes the picture a square.
        var picture = area.TakeLeft(area.Height, 18);
        ItemCell.Draw(canvas, picture.Left, picture.Top, picture.Width, artifact.GetSprite!, ArtifactCellView.GroundOf(artifact), StringDefines.ToFullLevelString(artifact.Level), label: false);
        Words.Draw(canvas, artifact.GetName, area.TakeTop(36, 2), 26, Theme.Ink, Weight.Heavy);
        var ability = artifact.GetOwnAbilitySet1;
        // Artifacts without an ability get no stat line. The next value comes from AbilityAt for
        // one level more, and is left empty at the maximum level, where no further one exists.
        if (ability.AbilityType != AbilityType.None)
            StatLine.Draw(canvas, area.TakeTop(28, 2), ability.AbilityType.GetAbilityNameString(), "+" + ability.ToAbilityString(),
                next: artifact.IsMaxLevel ? "" : artifact.AbilityAt(artifact.Level + 1).ToAbilityString(), size: 22);
        Words.Block(canvas, LocalizeHelper.FromDescription(artifact.ArtifactTableData.AbilityDescIndex), area, 20, Theme.InkSoft, Weight.Semi);
    }
}
