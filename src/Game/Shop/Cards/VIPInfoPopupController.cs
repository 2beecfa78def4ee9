/*
 * Shows the month card and the lifetime card side by side in one popup sheet. Build turns the two
 * product ids into shop models and each model into an HonourCard, which it keeps in _cards. OnPush
 * then watches the savings controller, and each change of its state updates those same cards in
 * place.
 */
using Quellor.Art.Icons;
using Quellor.Art.Ui;
using Quellor.Engine.Injection;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Ui.Frames;
using Quellor.Game.Ui.Views;
using R3;

namespace Quellor.Game.Shop.Cards;

/// <summary>The captain's and the admiral's card.</summary>
public sealed class VIPInfoPopupController : BrinefoldPopupController
{
    /// <summary>
    /// Half of what the sheet leaves between its two edges, once 28 are kept as the gap between the
    /// cards.
    /// </summary>
    const float CardWide = (PopupArt.Large - PopupArt.Edge * 2 - 28) / 2;

    [Inject] readonly SavingPotAndVIPController _savings = null!;
    [Inject] readonly ShopViewModel _shop = null!;

    HonourCard[] _cards = [];

    protected override StatusBarOption StatusBarOption { get; } = StatusBarOption.CurrenciesOnly(CurrencyType.VeskoCoin);

    protected override IReadOnlyList<UiObject> Build()
    {
        // OfType leaves out a product for which no ShopModel comes back.
        _cards =
        [
            .. new[] { SavingPotAndVIPController.MonthCard, SavingPotAndVIPController.LifeCard }.Select(_shop.GetShopDataByProductId).OfType<ShopModel>()
                .Select((card, i) => new HonourCard(_savings, card, isMonthCard: i == 0)
                {
                    Anchor = i == 0 ? Anchor.LeftStrip : Anchor.RightStrip, SizeDelta = new(CardWide, 0),
                }),
        ];
        return [new PopupSheet(this)
        {
            Title = LocalizeHelper.FromName("NAME_CARDS"), Icon = SystemIcons.Trophy, SheetWidth = PopupArt.Large, ContentHeight = 544,
            Content = _cards,
        }];
    }

    protected override void OnPush(Parameters? parameters)
    {
        base.OnPush(parameters);
        // Ends with the pop, so a closed popup isn't updated.
        _savings.StateChangedAsObservable().TakeUntilPopped(this).Subscribe(_ =>
        {
            foreach (var card in _cards) card.Update();
        });
    }
}
