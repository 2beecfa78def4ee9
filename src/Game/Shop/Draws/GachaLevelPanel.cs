/*
 * Shows how far one kind of draw has come: its level, experience bar and next reward, with buttons
 * for repeating and for the odds. Presses go to the callbacks given to the constructor. The panel
 * doesn't watch the model, so SetModel has to be called again after each change to it. Draws
 * without levels use the same sheet, with a picture and a note in place of the bar and the reward.
 */
using System.Globalization;
using Quellor.Art.Core;
using Quellor.Art.Icons;
using Quellor.Art.Stars;
using Quellor.Art.Ui;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.Player.Items;
using Quellor.Game.Player.Views;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Tips;
using SkiaSharp;

namespace Quellor.Game.Shop.Draws;

/// <summary>The level of a draw, the present that waits at it, and what the bottles hold.</summary>
public sealed class GachaLevelPanel : UiObject
{
    const float PanelWidth = 386, Edge = 24;

    readonly Label _levelText, _noteText, _rewardText;
    readonly IconPicture _jewel;
    readonly PaperBar _expBar;
    /// <summary>
    /// Has nothing but a tip: its area covers level, bar and note, so that one explanation answers
    /// for all three.
    /// </summary>
    readonly UiObject _why;
    readonly Present _present;
    readonly PaperButton _repeat;
    /// <summary>
    /// Null until the first SetModel; the tips give nothing till then.
    /// </summary>
    GachaInfoModel? _model;

    public GachaLevelPanel(Action receive, Action repeat, Action showOdds)
    {
        SizeDelta = new(PanelWidth, 542);
        Children =
        [
            new Picture((canvas, area) => Panel.Sheet(canvas, area, 26)) { Anchor = Anchor.Fill, Bleed = Panel.ShadowRoom, TakesTouches = true },
            _levelText = new Label { Area = new(Edge, 18, PanelWidth - Edge, 58), Size = 28, Weight = Weight.Heavy },
            _expBar = new PaperBar { Area = new(Edge, 66, PanelWidth - Edge, 96), Color = Theme.Aqua },
            _noteText = new Label { Size = 22, Color = Theme.InkSoft, Wraps = true, Align = Alignment.UpperLeft },
            _jewel = new IconPicture(JewelTile.Surprise[^1]) { Area = new(PanelWidth / 2 - 54, 66, PanelWidth / 2 + 54, 174) },
            _why = new UiObject("Why") { Area = new(Edge, 18, PanelWidth - Edge, 166), TakesTouches = true, Components = [new HasTip(ExplainLevel)] },
            _present = new Present
            {
                Components = [new HasTip(ExplainPresent)],
                Area = new(Edge, 176, Edge + 104, 286), Bleed = Panel.ShadowRoom,
                Click = receive,
            },
            _rewardText = new Label { Area = new(146, 176, PanelWidth - Edge, 286), Size = 23, Wraps = true },
            SkipCheck = new PaperCheckBox { Area = new(Edge, 306, PanelWidth - Edge, 350), Text = LocalizeHelper.FromName("NAME_GACHA_AT_ONCE") },
            _repeat = new PaperButton { Area = new(Edge, 378, PanelWidth - Edge, 438), Kind = ButtonKind.Quiet, FontSize = 24, Click = repeat },
            new PaperButton
            {
                Area = new(Edge, 452, PanelWidth - Edge, 512),
                Kind = ButtonKind.Quiet, FontSize = 24, Text = LocalizeHelper.FromName("NAME_GACHA_ODDS"),
                Click = showOdds,
            },
        ];
    }

    /// <summary>Off while bottles open.</summary>
    public bool CanRepeat { set => _repeat.Interactable = value; }

    /// <summary>Ticked: results are shown without the show.</summary>
    public PaperCheckBox SkipCheck { get; }

    public void SetModel(GachaInfoModel model)
    {
        // Has to be read before _model is replaced. Models are compared by reference, and the
        // first call counts as a change because _model is still null. The bar takes another
        // model's progress through Set and the same model's through Value.
        var isOther = _model != model;
        _model = model;
        // The count includes the level's extra draws, so it can change while the model stays the
        // same.
        _repeat.Text = LocalizeHelper.FromDescription("DESC_GACHA_REPEAT", model.GetDrawCount(model.RepeatedOption));
        _expBar.Active = _why.Active = model.HasLevels;
        _jewel.Active = !model.HasLevels;
        // Without levels the note moves down below the jewel, into the present's place. That place
        // is free then, because a model without levels has no NextReward.
        _noteText.Area = model.HasLevels ? new(Edge, 108, PanelWidth - Edge, 166) : new(Edge, 190, PanelWidth - Edge, 296);
        _noteText.Text = LocalizeHelper.FromDescription(model.HasLevels ? "DESC_GACHA_LEVEL" : "DESC_JEWEL_DRAW");
        _levelText.Text = model.HasLevels ? LocalizeHelper.FromDescription("DESC_GACHA_COLLECTOR", model.Level) : LocalizeHelper.FromName("NAME_STARS_JEWELS");
        // The last level still has a bar to fill. If level 1 needs 10 and level 2, the last, needs
        // 20, a total of 25 shows 15/20; only from 30 on does the text turn to the maximum.
        _expBar.Text = model.IsMaxLevel && model.Exp >= model.RequireExp
            ? LocalizeHelper.FromName("NAME_MAX_LEVEL")
            : string.Create(CultureInfo.InvariantCulture, $"{model.Exp:N0}/{model.RequireExp:N0}");
        // RequireExp is 0 for a model without levels, and the check avoids dividing by it.
        var part = model.RequireExp > 0 ? (float)(model.Exp / model.RequireExp) : 1;
        if (isOther) _expBar.Set(part);
        else _expBar.Value = part;

        var reward = model.NextReward;
        _present.Active = _rewardText.Active = reward is not null;
        if (reward is null) return;
        _present.Show(ItemHelper.GetItemIconSprite(reward.RewardItemGlobalIndex), model.CanReceiveReward);
        _rewardText.Text = model.CanReceiveReward ? LocalizeHelper.FromDescription("DESC_GACHA_REWARD_READY") : LocalizeHelper.FromDescription("DESC_GACHA_REWARD", reward.Level);
    }

    /// <summary>
    /// IsMaxLevel holds through the whole last level, so the tip speaks of the top even while that
    /// bar still fills. Below it, 3 of 10 at level 1 gives 7 to go and level 2.
    /// </summary>
    Tip? ExplainLevel() => _model is not { } model ? null : new Tip(_levelText.Text, model.IsMaxLevel
        ? LocalizeHelper.FromDescription("DESC_GACHA_WHY_TOP")
        : LocalizeHelper.FromDescription("DESC_GACHA_WHY_LEVEL", model.RequireExp - model.Exp, model.Level + 1));

    /// <summary>
    /// Borrows the text that SetModel wrote beside the present, so the two say the same.
    /// </summary>
    Tip? ExplainPresent() => _model?.NextReward is { } reward ? ItemTips.Of(new ItemBase(reward.RewardItemGlobalIndex, 1), _rewardText.Text) : null;

    /// <summary>
    /// Keeps icon and readiness together as one value for the inherited Show. Readiness changes
    /// only the look: a click reaches the receive callback either way.
    /// </summary>
    sealed class Present : KitControl
    {
        (Icon? Icon, bool IsReady) _shown;

        public void Show(Icon? icon, bool isReady) => Show(ref _shown, (icon, isReady));

        protected override void Paint(SKCanvas canvas, SKRect area)
        {
            if (_shown.Icon is { } icon) RewardSlot.Draw(canvas, area, icon, "×1", _shown.IsReady ? Claim.Ready : Claim.Waiting);
        }
    }
}
