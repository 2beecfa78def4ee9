namespace Quellor.Art.Ui;

public enum Claim { Waiting, Ready, Taken }

/// <summary>A reward at the end of a task: still out of reach, ready to take, or taken.</summary>
public static class RewardSlot
{
    public static void Draw(SKCanvas canvas, SKRect area, Icon icon, string amount, Claim claim)
    {
        var x = area.MidX;
        if (claim == Claim.Ready)
        {
            Paper.GlowAt(canvas, x, area.MidY, area.Height * 0.95f, Theme.Honey.Fade(0.8f));
            Panel.Card(canvas, area, Tint.Hex("#FFE08A"));
        }
        else Tray.Draw(canvas, area, Theme.CardRadius);
        using var faded = new SKPaint { Color = SKColors.White.Fade(claim == Claim.Taken ? 0.45f : 1) };
        icon.At(canvas, x, area.MidY - area.Height * 0.1f, area.Height * 0.58f, faded);
        Lettering.DrawAmount(canvas, amount, x, area.Bottom - 17, 21, claim == Claim.Taken);
        if (claim == Claim.Taken) Marks.Done(canvas, x, area.MidY - 4, 17, Theme.Leaf.Sink(0.06f));
    }
}
