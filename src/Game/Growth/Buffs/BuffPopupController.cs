/*
 * Lists the coin buffs in a popup and offers one button to start them together. Build makes a
 * CoinBuffActivator for each model and keeps them in BuffInfos, which OnUpdate and StartAll then
 * go through.
 */
using Quellor.Art.Icons;
using Quellor.Art.Ui;
using Quellor.Engine.Injection;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Ads;
using Quellor.Game.Services.Platform;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Frames;
using Quellor.Game.Ui.Views;

namespace Quellor.Game.Growth.Buffs;

/// <summary>The coin buffs, started one by one or all together.</summary>
public sealed class BuffPopupController : BrinefoldPopupController
{
    [Inject] readonly BuffViewModel _buffViewModel = null!;
    [Inject] readonly AdsManager _ads = null!;

    PaperButton? _startAllButton;

    /// <summary>
    /// Empty until Build has run.
    /// </summary>
    public CoinBuffActivator[] BuffInfos { get; private set; } = [];

    protected override StatusBarOption StatusBarOption { get; } = StatusBarOption.CurrenciesOnly(CurrencyType.VeskoCoin);

    protected override IReadOnlyList<UiObject> Build() =>
    [
        new PopupSheet(this)
        {
            // The content height gives each row 104 with its gap and takes off the last gap of 12:
            // three buffs need 300.
            Title = LocalizeHelper.FromName("NAME_BUFFS"), Icon = HarbourIcons.PaperBoat, SheetWidth = PopupArt.Medium,
            ContentHeight = _buffViewModel.CoinBuffModels.Length * 104 - 12,
            Content =
            [
                new Column
                {
                    Anchor = Anchor.Fill, Stretches = true, Spacing = 12,
                    Children = [.. BuffInfos = [.. _buffViewModel.CoinBuffModels.Select(model => new CoinBuffActivator(model, _buffViewModel, _ads))]],
                },
            ],
            // Clips are watched one at a time.
            Answers = MediationHelper.HasClips ? [] : [_startAllButton = new PaperButton
            {
                Text = LocalizeHelper.FromName("NAME_BUFF_START_ALL"),
                Click = StartAll,
            }],
        },
    ];

    protected override void OnUpdate()
    {
        base.OnUpdate();
        // The button is missing when there are clips to watch. Otherwise it is checked at each
        // update and goes dead once no buff is free.
        if (_startAllButton is { } button) button.Interactable = Array.Exists(BuffInfos, static buff => buff.IsFree);
    }

    void StartAll()
    {
        // One free buff is enough to enable the button, yet Start is called on the others too.
        foreach (var buff in BuffInfos) buff.Start();
    }
}
