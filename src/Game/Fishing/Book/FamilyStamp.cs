/*
 * Draws the stamp for a family's reward and keeps it in step with the family's RewardReceiveState.
 * That state is read live for the sway, the tip and the Condition text, but the picture is painted
 * from _shown, a copy that RefreshCellData brings up to date. A click is handled by
 * FishCollectionGroupCellView, which takes the reward, or shows Condition while fish are still
 * missing.
 */
using Quellor.Art.Book;
using Quellor.Art.Core;
using Quellor.Art.Ui;
using Quellor.Engine.Loop;
using Quellor.Game.App.Texts;
using Quellor.Game.Fishing.Catch;
using Quellor.Game.Player.Items;
using Quellor.Game.Save.Records;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Tips;
using SkiaSharp;

namespace Quellor.Game.Fishing.Book;

/// <summary>The reward for a whole family: it glows when it can be taken, and is postmarked then.</summary>
sealed class FamilyStamp : KitControl
{
    readonly FishCollectionData _family;
    RewardReceiveState _shown;

    public FamilyStamp(FishCollectionData family, SKPoint at)
    {
        (_family, _shown, Bleed) = (family, family.RewardReceiveState, 90);
        Area = new(at.X - Stamp.Width / 2, at.Y - Stamp.Height / 2, at.X + Stamp.Width / 2, at.Y + Stamp.Height / 2);
        Sound = null;
        Add(new HasTip(Explain));
    }

    bool IsReady => _family.RewardReceiveState == RewardReceiveState.AvailReceive;

    public void RefreshCellData() => Show(ref _shown, _family.RewardReceiveState);

    protected override void OnEnabled() => PinnedTag.PinUp(this);

    protected override void OnUpdate()
    {
        base.OnUpdate();
        // Written anew on every update, so that the stamp falls back to 0 once the reward is
        // taken, without waiting for RefreshCellData.
        Rotation = IsReady ? 3 * Ease.Wave((float)GameLoop.Current.Clock.UnscaledTime, 1.9f) : 0;
    }

    protected override void Paint(SKCanvas canvas, SKRect area)
    {
        var row = _family.FishCollection;
        var claim = _shown switch { RewardReceiveState.AvailReceive => Claim.Ready, RewardReceiveState.Received => Claim.Taken, _ => Claim.Waiting };
        Stamp.Draw(canvas, new(area.MidX, area.MidY), ItemHelper.GetCurrencySprite(row.CurrencyType)!, row.CurrencyAmount.ToShortString(), claim);
    }

    /// <summary>What the family still lacks.</summary>
    public string Condition => LocalizeHelper.FromDescription(IsReady ? "DESC_FISH_BOOK_GROUP_DONE" : "DESC_FISH_BOOK_GROUP_LEFT", _family.FishDatas.Count(fish => !fish.HasCaught));

    /// <summary>
    /// No tip once the reward is received; before that, it names the currency and Condition tells
    /// how many kinds have a Count of 0.
    /// </summary>
    Tip? Explain() => _family.RewardReceiveState == RewardReceiveState.Received ? null
        : new Tip(ItemHelper.GetTranslatedItemName((int)_family.FishCollection.CurrencyType), Condition);
}
