/*
 * Shows one reward of a season level and passes a press on to the view model. Update copies the
 * reward's state and the pass lock into _shown, and the look, the tip and Interactable all work
 * from that copy, so Update has to run again after a state changes. SeasonPassPopupController does
 * this for the prizes it holds.
 */
using Quellor.Art.Core;
using Quellor.Art.Market;
using Quellor.Art.Ui;
using Quellor.Engine.Ui;
using Quellor.Game.App.Sounds;
using Quellor.Game.App.Texts;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Items;
using Quellor.Game.Player.Views;
using Quellor.Game.Save.Records;
using Quellor.Game.Ui.Tips;
using SkiaSharp;

namespace Quellor.Game.Shop.Passes;

/// <summary>What one level gives. A press takes it, or tells what it is good for.</summary>
sealed class PassPrize : Selectable
{
    readonly SeasonPassViewModel _passes;
    readonly SeasonPass _pass;
    readonly SeasonPassReward _step;
    readonly bool _isPremium;
    (RewardReceiveState State, bool IsLocked) _shown = (RewardReceiveState.None, false);

    public PassPrize(SeasonPassViewModel passes, SeasonPass pass, SeasonPassReward step, bool isPremium)
    {
        (_passes, _pass, _step, _isPremium) = (passes, pass, step, isPremium);
        // The tip is given as a function because _shown is filled only by Update below and changes
        // later.
        Components = [new HasTip(() => ItemTips.Of(SeasonPassViewModel.ItemOf(step, isPremium), WhatOpensIt()))];
        Clicked += Take;
        Update();
    }

    public void Update()
    {
        // Only a premium reward can be locked, and it stays so until the pass is bought, whatever
        // level was reached.
        Show(ref _shown, (_passes.StateOf(_step, _isPremium), _isPremium && !_pass.IsBought));
        Interactable = _shown.State == RewardReceiveState.AvailReceive;
    }

    protected override void Paint(SKCanvas canvas, SKRect area)
    {
        var item = SeasonPassViewModel.ItemOf(_step, _isPremium);
        // The cast goes by number, so Claim and RewardReceiveState must keep matching values.
        PassTrack.Prize(canvas, area, ItemHelper.GetItemIconSprite(item.ItemGlobalIndex)!, item.AmountText, (Claim)_shown.State, _shown.IsLocked);
        if (_shown.State != RewardReceiveState.AvailReceive || State is not (SelectableState.Highlighted or SelectableState.Pressed)) return;
        using var light = Curve.Round(area, Theme.CardRadius);
        Paper.Fill(canvas, light, Theme.Cloud.Fade(0.3f));
    }

    /// <summary>
    /// The lock is named before the level, since reaching the level alone would not open a locked
    /// reward.
    /// </summary>
    string? WhatOpensIt() => _shown.IsLocked ? LocalizeHelper.FromDescription("DESC_PASS_LOCKED")
        : _shown.State == RewardReceiveState.None ? LocalizeHelper.FromDescription("DESC_PASS_LEVEL", _step.ReceivableLevel)
        : null;

    void Take()
    {
        // Receive gives an empty array when the reward can't be taken, and then no sound plays.
        if (_passes.Receive(_step, _isPremium).Length > 0) AudioHelper.Play(Fx.EFFECT_REWARD_GET);
    }
}
