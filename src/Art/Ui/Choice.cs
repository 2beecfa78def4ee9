namespace Quellor.Art.Ui;

/// <summary>A few short values of which one holds: amounts, frame rates, difficulties.</summary>
public static class Choice
{
    public static void Cell(SKCanvas canvas, SKRect cell, string label, bool chosen, SKColor? color = null)
    {
        if (chosen) Panel.Card(canvas, cell, color ?? Theme.Honey.Lift(0.2f), 16);
        Words.Draw(canvas, label, cell.Inset(8, 0), 22, chosen ? Theme.Ink : Theme.InkSoft, Weight.Heavy, SKTextAlign.Center);
    }
}
