using Quellor.Art.Icons;
using Quellor.Art.Ui;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Items;
using Quellor.Game.Save.Records;
using Quellor.Game.Ui.Controls;
using SkiaSharp;

namespace Quellor.Game.Player.Views;

/// <summary>The reward of a goal: still out of reach, ready to take, or taken. Pressed, it tells which of its two actions fits.</summary>
public sealed class RewardItemInfoArea : KitControl
{
    Icon? _itemIcon;
    string _amountText = "";
    RewardReceiveState _rewardReceiveState;

    public RewardItemInfoArea() => SizeDelta = new(110, 110);

    public RewardReceiveState RewardState { get => _rewardReceiveState; set => Show(ref _rewardReceiveState, value); }

    /// <summary>Takes the reward.</summary>
    public Action? OnClickAvail { get; set; }

    /// <summary>Says what is in the way, or what the reward is.</summary>
    public Action? OnClickNoAvail { get; set; }

    public void SetRewardItemInfo(RewardReceiveState state, ItemBase item)
    {
        (_rewardReceiveState, _itemIcon) = (state, ItemHelper.GetItemIconSprite(item.ItemGlobalIndex));
        _amountText = ItemHelper.ToCurrencyString((CurrencyType)item.ItemGlobalIndex, item.ItemAmount);
        Refresh();
    }

    protected override void OnClick()
    {
        base.OnClick();
        (RewardState == RewardReceiveState.AvailReceive ? OnClickAvail : OnClickNoAvail)?.Invoke();
    }

    protected override void Paint(SKCanvas canvas, SKRect area)
    {
        if (_itemIcon is { } icon) RewardSlot.Draw(canvas, area, icon, _amountText, (Claim)_rewardReceiveState);
        else Tray.Draw(canvas, area);
    }
}
