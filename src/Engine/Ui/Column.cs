namespace Quellor.Engine.Ui;

/// <summary>Children below each other.</summary>
public sealed class Column : LineLayout
{
    public Column() : base(isRow: false) { }
}
