using Quellor.Art.Ui;
using Quellor.Engine.Injection;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Ads;
using Quellor.Game.Ui.Frames;
using Quellor.Game.Ui.Views;

namespace Quellor.Game.Growth.Buffs;

/// <summary>The coin buffs, each started by a clip.</summary>
public sealed class BuffPopupController : BrinefoldPopupController
{
    [Inject] readonly BuffViewModel _buffViewModel = null!;
    [Inject] readonly AdsManager _ads = null!;

    protected override StatusBarOption StatusBarOption { get; } = StatusBarOption.CurrenciesOnly(CurrencyType.VeskoCoin);

    protected override IReadOnlyList<UiObject> Build() =>
    [
        new PopupSheet(this)
        {
            SheetWidth = PopupArt.Medium, Title = LocalizeHelper.FromName("NAME_BUFFS"),
            ContentHeight = _buffViewModel.CoinBuffModels.Length * 104 - 12,
            Content =
            [
                new Column
                {
                    Anchor = Anchor.Fill, Stretches = true, Spacing = 12,
                    Children = [.. _buffViewModel.CoinBuffModels.Select(model => new CoinBuffActivator(model, _ads))],
                },
            ],
        },
    ];
}
