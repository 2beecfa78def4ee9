/*
 * Shows rewards in a named ItemGrid, under an open chest while there are few of them. Open wraps
 * the items in a RewardPopupParamData and pushes the popup, and OnPrepareAsync reads them back and
 * builds the sheet. Nothing is granted here, so the caller must have done that itself.
 */
using Quellor.Art.Core;
using Quellor.Art.Icons;
using Quellor.Art.Ui;
using Quellor.Engine.Ui;
using Quellor.Game.App.Sounds;
using Quellor.Game.App.Texts;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Items;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Frames;
using SkiaSharp;

namespace Quellor.Game.Player.Views;

/// <summary>Shows what was won, each thing with its name. All of it is the player's already.</summary>
public sealed class RewardPopupController : PopupController
{
    public const string RewardPopupParameterKey = "RewardPopupParameterKey";

    /// <summary>The chest makes way for a second row.</summary>
    const int MostWithChest = 5;
    const float ChestHeight = 190;

    public sealed class RewardPopupParamData(params ItemBase[] items)
    {
        public ItemBase[] rewardItems { get; } = items;
    }

    public static void Open(params ItemBase[] items) => NavigationHelper.PushPopup("RewardPopup", NavigationHelper.SpawnParam(RewardPopupParameterKey, new RewardPopupParamData(items)));

    protected override Task OnPrepareAsync(Parameters parameters)
    {
        // Without its parameter the popup fails here, before any of the sheet is built.
        var rewards = parameters.GetValue<RewardPopupParamData>(RewardPopupParameterKey) ?? throw new NavigationException("Which rewards?");
        // Five rewards fill one row of the grid and leave the chest its 190; a sixth starts a
        // second row and takes that room. The content's height hardly changes: 190 + 248 = 438
        // with five, 0 + 464 with six.
        var head = rewards.rewardItems.Length > MostWithChest ? 0 : ChestHeight;
        var items = new ItemGrid(rewards.rewardItems, named: true) { SizeDelta = new(0, -head), AnchoredPosition = new(0, -head / 2) };
        AddChild(new PopupSheet(this)
        {
            Title = LocalizeHelper.FromName("NAME_RECEIVE_ITEMS"), Icon = SystemIcons.Trophy, SheetWidth = PopupArt.Medium,
            ContentHeight = head + items.WantedHeight, HasCloseButton = false,
            Content = [new Picture(PaintChest) { Anchor = Anchor.TopStrip, SizeDelta = new(0, ChestHeight), Active = head > 0 }, items],
            Answers = [new PaperButton { Text = LocalizeHelper.FromName("NAME_TAKE"), Click = OnClickClose }],
        });
        AudioHelper.Play(Fx.EFFECT_REWARD_GET);
        return base.OnPrepareAsync(parameters);
    }

    static void PaintChest(SKCanvas canvas, SKRect area)
    {
        Shine.Draw(canvas, area.MidX, area.MidY, area.Height * 0.6f, Theme.Honey);
        SystemIcons.OpenChest.At(canvas, area.MidX, area.MidY, area.Height * 0.7f);
    }
}
