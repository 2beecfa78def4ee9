namespace Quellor.Engine.Ui;

/// <summary>Children side by side.</summary>
public sealed class Row : LineLayout
{
    public Row() : base(isRow: true) { }
}
