namespace Quellor.Art.Ui;

/// <summary>Where the catches of a contest stand: three steps for three fish each, and a flag where the next stage opens.</summary>
public static class ContestPodium
{
    static readonly string[] Steps = ["#D8946A", "#A9BCCB", "#F9C04F"];

    /// <param name="caught">In the order in which they were landed, nine at most.</param>
    /// <param name="over">Nobody else will come: free places stay empty.</param>
    public static void Draw(SKCanvas canvas, SKRect area, IReadOnlyList<FishDesign> caught, bool over = false)
    {
        for (var step = 2; step >= 0; step--)
        {
            var block = area.Column(step, 3, 0);
            block.Top = area.Bottom - area.Height * (0.22f + step * 0.17f);
            var color = Tint.Hex(Steps[step]);
            using (var side = Curve.Round(block with { Right = block.Right + 4, Bottom = area.Bottom }, 10)) Paper.Cut(canvas, side, color.Lift(0.22f), color.Sink(0.06f), rim: 2, shadow: 7);
            using (var top = Curve.Round(block with { Left = block.Left - 3, Right = block.Right + 7, Bottom = block.Top + 13 }, 6)) Paper.Cut(canvas, top, color.Lift(0.5f), color.Lift(0.2f), rim: 1.5f, shadow: 3);
            Medal(canvas, block.MidX, area.Bottom - 19, step + 1);
            for (var i = 0; i < 3; i++)
            {
                var order = step * 3 + i;
                if (over && order >= caught.Count) continue;
                var place = block.Column(i, 3, 0);
                CatchPlace.Draw(canvas, place.MidX - 2, block.Top - 27, place.Width + 14, 62, order < caught.Count ? caught[order] : null, order == caught.Count);
            }
        }
    }

    static void Medal(SKCanvas canvas, float x, float y, int stars)
    {
        for (var i = 0; i < stars; i++)
        {
            using var star = Curve.Star(x + (i - (stars - 1) / 2f) * 26, y, 12, 6, 5);
            Paper.Fill(canvas, star, Theme.Cloud.Fade(0.9f));
        }
    }

    /// <summary>The little flag on the sixth place; it is raised when six are landed.</summary>
    public static void Flag(SKCanvas canvas, SKRect area, bool raised)
    {
        var x = area.Left + area.Width * 2 / 3 - 8;
        var foot = area.Bottom - area.Height * 0.39f;
        using (var pole = Curve.Limb(new(x, foot), new(x, foot - 82), 3, 2.4f)) Paper.Cut(canvas, pole, Theme.Wood.Lift(0.2f), Theme.Wood, shadow: 3);
        var y = foot - (raised ? 82 : 46);
        var color = raised ? Theme.Leaf : Theme.PaperEdge;
        using var flag = Curve.Parse(FormattableString.Invariant($"M{x - 2} {y}C{x - 14} {y - 6} {x - 24} {y + 6} {x - 40} {y}C{x - 36} {y + 8} {x - 36} {y + 14} {x - 40} {y + 22}C{x - 24} {y + 28} {x - 14} {y + 16} {x - 2} {y + 22}Z"));
        Paper.Cut(canvas, flag, color.Lift(0.2f), color.Sink(0.05f), rim: 1.2f, shadow: 4);
    }
}
