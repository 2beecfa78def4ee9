/*
 * Base of the things a player holds: it keeps the amount within 0 and MaxAmount and tells
 * observers about changes. Changes made through VariateItemAmount end in SetItemAmount, so
 * overriding that one method covers both.
 */
using Quellor.Art.Icons;
using Quellor.Game.Ui.Tips;
using R3;

namespace Quellor.Game.Player.Items;

/// <summary>A held item with its picture, texts and amount.</summary>
public abstract class ItemDataBase(int itemIndex, double maxAmount, double amount) : IGetSprite, IGetName, IGetDesc, IDisposable
{
    ReactiveProperty<double>? _amountChanged;

    /// <summary>Key of the item's row.</summary>
    public int ItemIndex { get; } = itemIndex;
    public double MaxAmount { get; } = maxAmount;

    /// <summary>Written directly by those who tell nobody; see <see cref="SetItemAmount"/>.</summary>
    public double Amount { get; protected set; } = amount;

    public abstract int GlobalIndex { get; }
    public virtual Icon? GetSprite => null;
    public virtual string GetName => "";
    public virtual string GetDesc => "";

    /// <summary>
    /// Created on first request with the current amount, so items that nobody watches carry no
    /// property. The null comparer makes it publish equal values too.
    /// </summary>
    public ReadOnlyReactiveProperty<double> AmountChangedAsObservable() =>
        _amountChanged ??= new ReactiveProperty<double>(Amount, equalityComparer: null);

    /// <summary>
    /// Clamps before it publishes: holding 3 and taking 5 leaves 0, and observers see 0. MaxAmount
    /// mustn't be negative, or Math.Clamp throws.
    /// </summary>
    public virtual void SetItemAmount(double amount)
    {
        Amount = Math.Clamp(amount, 0, MaxAmount);
        if (_amountChanged is not null) _amountChanged.Value = Amount;
    }

    public virtual void VariateItemAmount(double amount) => SetItemAmount(Amount + amount);

    public void Dispose() => _amountChanged?.Dispose();
}
