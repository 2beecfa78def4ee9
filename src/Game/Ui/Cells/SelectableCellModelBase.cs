using R3;

namespace Quellor.Game.Ui.Cells;

/// <summary>A cell model that can be chosen. A click goes to its owner, who decides which one is on.</summary>
public abstract class SelectableCellModelBase(bool isOn = false) : CellModelBase
{
    Action<SelectableCellModelBase>? _onValueChanged;

    public ReactiveProperty<bool> IsOn { get; } = new(isOn);

    /// <summary>Tells the owner which of its models this is.</summary>
    public abstract int SignatureIndex { get; }

    public void SetOnValueChanged(Action<SelectableCellModelBase>? callback) => _onValueChanged = callback;

    public void SetToggle(bool isOn) => IsOn.Value = isOn;

    public void ValueChange() => _onValueChanged?.Invoke(this);
}

public class SelectableCellModelBase<T> : SelectableCellModelBase
{
    public SelectableCellModelBase(T model, bool isOn = false, Action<SelectableCellModelBase>? onValueChanged = null) : base(isOn)
    {
        Model = model;
        SetOnValueChanged(onValueChanged);
    }

    public T Model { get; }

    public override int SignatureIndex => -1;
}
