/*
 * Shows how much the player has of one currency. Show ties the slot to a type and subscribes to
 * the purse, and Follow receives each later amount. The figure listens to _arrived and not to the
 * purse: a gain that can be seen is sent there by ArriveAsync after its flight, anything else at
 * once. So _owned may be ahead of the figure on the plate while something is flying.
 */
using Quellor.Art.Core;
using Quellor.Art.Ui;
using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Items;
using Quellor.Game.Player.Views;
using Quellor.Game.Ui.Tips;
using R3;
using SkiaSharp;

namespace Quellor.Game.Lobby.StatusBar;

/// <summary>One of the player's currencies on its plate. What is won flies here first and counts when it arrives.</summary>
public sealed class CurrencySlot : Painted
{
    const float Edge = 18, More = 34, LeastWidth = 196, TextSize = 26;

    [Inject] readonly ICurrencyManageable _purse = null!;
    [Inject(Optional = true)] readonly RewardFlights? _rewardFlights = null;

    readonly Subject<double> _arrived = new();
    readonly CurrencyInfoArea _info;
    readonly MoreCoinsButton _more;
    IDisposable? _following;
    /// <summary>
    /// The purse's latest amount, which also decides the width and whether the next change is a
    /// gain.
    /// </summary>
    double _owned;

    public CurrencySlot()
    {
        (SizeDelta, TakesTouches, Active) = (new(LeastWidth, 52), true, false);
        Components = [new HasTip(Explain)];
        Children =
        [
            _info = new CurrencyInfoArea { Anchor = Anchor.Fill, Color = Theme.Cloud, TextSize = TextSize, UseColorChange = false },
            _more = new MoreCoinsButton { Anchor = Anchor.RightStrip, SizeDelta = new(52, 0) },
        ];
    }

    public CurrencyType Type => _info.Type;

    /// <summary>Where things fly to, on the screen.</summary>
    public SKPoint Target => ToScreenPoint(new(Height / 2, Height / 2));

    /// <summary>While something runs that nobody should leave.</summary>
    public bool IsShopLocked { set => _more.IsLocked = value; }

    public void Show(CurrencyType type)
    {
        Active = true;
        _more.IsCoins = type == CurrencyType.VeskoCoin;
        // For the same type the subscription, the width and any flight under way are left as they
        // are.
        if (type == Type) return;
        _info.SetWholeInfo(type);
        _info.Subscribe(_arrived);
        // The former currency must stop reporting before _owned changes its meaning, or its
        // amounts would end up on this plate.
        _following?.Dispose();
        _owned = _purse.GetCurrencyAmount(type);
        // The width grown for the former currency is given up; FitAmount starts again from 196.
        SizeDelta = SizeDelta with { X = LeastWidth };
        FitAmount();
        // The first value is the current amount, which has just been read into _owned, so it is
        // skipped.
        _following = _purse.GetReactiveCurrencyAmount(type).Skip(1).Subscribe(Follow);
    }

    protected override void Paint(SKCanvas canvas, SKRect area) => Panel.Plate(canvas, area, area.Height / 2);

    protected override void Arrange()
    {
        // With the button shown, 18 + 34 = 52 is taken off the width and the middle moves 26 to
        // the left. The left edge thus stays put and all the room is freed on the right.
        var taken = _more.Active ? Edge + More : Edge;
        (_info.SizeDelta, _info.AnchoredPosition) = (new(-taken, 0), new(-taken / 2, 0));
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        _following?.Dispose();
    }

    Tip Explain()
    {
        var row = TableExtension.GetCurrencyByCurrencyType(Type);
        var text = LocalizeHelper.FromDescription(row.TooltipIndex);
        // A letter at the end means the amount is written in short, and only then does the tip
        // explain such letters.
        if (char.IsAsciiLetter(ItemHelper.ToCurrencyString(Type, _owned)[^1])) text += "\n" + LocalizeHelper.FromDescription("DESC_NUMBER_LETTERS");
        return new Tip(LocalizeHelper.FromName(row.NameIndex), text, ItemHelper.GetCurrencySprite(row));
    }

    void Follow(double amount)
    {
        // Compared before _owned is overwritten, or no change would look like a gain.
        var gained = amount > _owned;
        _owned = amount;
        FitAmount();
        // A flight needs a gain, a slot in sight, the flights themselves and an icon. A drop from
        // 500 to 300, for example, shows at once.
        if (gained && ActiveInHierarchy && VisibleAlpha > 0 && _rewardFlights is { } flights && ItemHelper.GetCurrencySprite(Type) is { } icon)
            ArriveAsync(flights.FlyAsync(icon, Target)).Forget();
        else _arrived.OnNext(amount);
    }

    /// <summary>An amount in full may need more than its place. What has grown stays so: nothing jumps with each figure.</summary>
    void FitAmount()
    {
        var needed = Height + Layout.Tight + Lettering.Measure(ItemHelper.ToCurrencyString(Type, _owned), TextSize, Weight.Figures) + Edge + (_more.Active ? More : 0);
        if (needed > SizeDelta.X) SizeDelta = SizeDelta with { X = needed };
    }

    async Task ArriveAsync(Task flight)
    {
        await flight;
        // Sends the amount as it is on landing. If 100 becomes 150 and then 180 during the first
        // flight, that flight already brings 180. A slot destroyed meanwhile gets nothing.
        if (IsAlive) _arrived.OnNext(_owned);
    }
}
