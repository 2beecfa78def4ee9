using System.Globalization;
using Quellor.LocalServer.Data;
using Quellor.LocalServer.Hosting;
using Quellor.Wire;
using static Quellor.LocalServer.Data.GameItem;

namespace Quellor.LocalServer.Market;

/// <summary>The cards of honour and the savings pig: which of them an account has, and the cards' daily presents.</summary>
sealed class Cards
{
    public const string MonthCard = "vipCard_01", LifeCard = "vipCard_02", Pig = "piggyBank_";

    const string Farewell = "NAME_MAIL_CARD_END";
    const int Days = 30, LongestAge = 1000, Month = 1, Life = 2;

    readonly ServerStore _store;
    readonly Post _post;
    readonly TimeProvider _clock;

    public Cards(ServerStore store, Orders orders, Post post, TimeProvider clock)
    {
        (_store, _post, _clock) = (store, post, clock);
        orders.Paid += Extend;
    }

    DateOnly Today => DateOnly.FromDateTime(_clock.GetUtcNow().UtcDateTime);

    /// <param name="isDeveloper">Cards can be made to grow older.</param>
    public void Map(RpcRoutes routes, bool isDeveloper)
    {
        routes.MapSignedIn<string, ResVIPInfo>("/IOrderService/GetVIPInfo", (account, _) => Tell(account));
        routes.MapSignedIn<(string VeskoId, int Type), ResVIPInfo>("/IAccountService/GetVipReward", (account, request) => Take(account, request.Type));
        if (isDeveloper) routes.MapSignedIn<(string VeskoId, string Order), ResponseBase>("/IAccountService/OneGMOrder", (account, request) => Age(account, request.Order));
    }

    public ResVIPInfo Tell(Account account)
    {
        FollowEnd(account);
        var (cards, now) = (account.Cards, _clock.GetUtcNow());
        return new()
        {
            Vipinfo = new()
            {
                PiggyBank = CountPaid(account, Pig),
                MonthCard = cards.MonthEnd > now,
                MonthCardGet = cards.MonthTaken == Today,
                MonthOverTime = cards.MonthEnd is { } end ? (int)Math.Max(0, Math.Ceiling((end - now).TotalDays)) : 0,
                ForeverCard = CountPaid(account, LifeCard) > 0,
                ForeverCardGet = cards.LifeTaken == Today,
            },
        };
    }

    /// <summary>0 none, 1 the card of a month, 2 that of a lifetime.</summary>
    public int KindOf(Account account) => Tell(account).Vipinfo switch { { ForeverCard: true } => 2, { MonthCard: true } => 1, _ => 0 };

    /// <summary>One present a day and card. It comes by mail, so that a lost answer costs nothing.</summary>
    public ResVIPInfo Take(Account account, int type)
    {
        var info = Tell(account).Vipinfo;
        switch (type)
        {
            case Month when info is { MonthCard: true, MonthCardGet: false }:
                account.Cards.MonthTaken = Today;
                _post.Send(account, new Letter("NAME_MAIL_CARD_MONTH", "DESC_MAIL_CARD_MONTH") { Items = [(StarCoins, 60), (PaperBoats, 5)] });
                break;
            case Life when info is { ForeverCard: true, ForeverCardGet: false }:
                account.Cards.LifeTaken = Today;
                _post.Send(account, new Letter("NAME_MAIL_CARD_LIFE", "DESC_MAIL_CARD_LIFE") { Items = [(StarCoins, 40), (PaperBoats, 5)] });
                break;
            default:
                return ResponseBase.Fail<ResVIPInfo>(ServiceStatusCode.AlreadyReceivedReward);
        }
        _store.Save();
        return Tell(account);
    }

    /// <param name="order">"VIP 3" for three days.</param>
    public ResponseBase Age(Account account, string order)
    {
        if (order.Split(' ') is not ["VIP", var text] || !int.TryParse(text, CultureInfo.InvariantCulture, out var days) || days is < 1 or > LongestAge) return ResponseBase.Fail(ServiceStatusCode.Unknown);
        var cards = account.Cards;
        // On another day there are other presents.
        (cards.MonthEnd, cards.MonthTaken, cards.LifeTaken) = (cards.MonthEnd?.AddDays(-days), default, default);
        _store.Save();
        return ResponseBase.Ok();
    }

    /// <summary>A second card begins where the first one ends.</summary>
    void Extend(Account account, ProductRow product)
    {
        if (product.Id != MonthCard) return;
        var (end, now) = (account.Cards.MonthEnd, _clock.GetUtcNow());
        account.Cards.MonthEnd = (end > now ? end.Value : now).AddDays(Days);
        FollowEnd(account);
    }

    /// <summary>The end stays noted, and a farewell is taken back: perhaps only the date was wrong.</summary>
    void FollowEnd(Account account)
    {
        var hasEnded = account.Cards.MonthEnd <= _clock.GetUtcNow();
        if (hasEnded == account.Cards.HasFarewell) return;
        account.Cards.HasFarewell = hasEnded;
        if (hasEnded) _post.Send(account, new Letter(Farewell, "DESC_MAIL_CARD_END"));
        else account.Letters.RemoveAll(letter => letter.Subject == Farewell);
        _store.Save();
    }

    static int CountPaid(Account account, string product) => account.Orders.Count(order => order.State >= OrderState.Paid && order.ProductId.StartsWith(product, StringComparison.Ordinal));
}
