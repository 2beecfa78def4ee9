/*
 * Draws the cat with its speech sheet, and picks the place where the two cover least of what is
 * spoken of. Prepare must come first: it renders the words into a sprite once, and Draw then
 * reuses that in each frame. The owner calls Prepare again when the words change, and Dispose at
 * the end.
 */
using Quellor.Art.Core;
using Quellor.Art.Scene;
using Quellor.Art.Ui;
using Quellor.Engine.Loop;
using SkiaSharp;

namespace Quellor.Game.Tutorial.Guide;

/// <summary>The cat behind its sheet, in a place where they hide nothing that they speak of.</summary>
sealed class SpeechPicture : IDisposable
{
    const float FontSize = 34, SecondsPerLetter = 0.03f;

    /// <summary>The sheet, and the cat over its edge.</summary>
    static readonly SKRect[] Parts = [SKRect.Inflate(SpeechSheet.Area, 10, 10), new(350, 430, 775, SpeechSheet.Area.Top)];
    /// <summary>
    /// Shifts from the usual place, in order of preference, as the first of equally good ones wins.
    /// </summary>
    static readonly SKPoint[] Places = [new(0, 0), new(0, -230), new(-306, 0), new(-306, -230), new(306, 0), new(306, -230), new(0, -420)];

    readonly ShipsCat _cat = new(72);
    readonly SKPaint _veil = new();
    Sprite? _sheet;
    /// <summary>
    /// How long the mouth moves: 100 letters make 3 seconds.
    /// </summary>
    float _speaks;

    public string Term { get; private set; } = "";
    public CatMood Mood { get; private set; }

    public void Prepare(string text, string name, CatMood mood, string term)
    {
        (Term, Mood, _speaks) = (term, mood, text.Length * SecondsPerLetter);
        // Each call makes a new sprite, so the last one has to be released here.
        _sheet?.Dispose();
        _sheet = new Sprite(SKRect.Inflate(SpeechSheet.Area, 60, 60), GameLoop.Current.Screen.Scale, canvas =>
        {
            SpeechSheet.Ground(canvas, name);
            var room = SpeechSheet.Text;
            // Centres the block by height: one that is 100 high starts 50 above the middle of the
            // room.
            Words.Block(canvas, text, room with { Top = room.MidY - Words.BlockHeight(text, FontSize, room.Width, Weight.Bold) / 2 }, FontSize, Theme.Ink, Weight.Bold);
        });
    }

    /// <param name="lit">Stays in sight.</param>
    /// <param name="panel">Beside the game; in sight as well as that can be.</param>
    /// <param name="shown">0 to 1 while it comes.</param>
    public void Draw(SKCanvas canvas, SKRect view, SKRect lit, SKRect panel, float since, float shown)
    {
        if (_sheet is null) return;
        // A window of another shape has more room, in the middle or above.
        var (x, y) = ((view.Width - 1920) / 2, view.Height - 1080);
        // Both come in the view's measure, while Parts and Places are laid out for 1920 by 1080.
        // In a view of 2400 by 1200, x is 240 and y is 120, and both are taken off here and added
        // again in Translate.
        lit.Offset(-x, -y);
        panel.Offset(-x, -y);
        var place = PlaceBeside(SKRect.Inflate(lit, 20, 20), panel);
        var saves = canvas.SaveCount;
        _veil.Color = SKColors.White.Fade(shown);
        // The layer fades cat and sheet as one picture, so that neither shows through the other;
        // once fully shown, a plain Save will do.
        if (shown < 1) canvas.SaveLayer(_veil);
        else canvas.Save();
        canvas.Translate(x + place.X, y + place.Y + 24 * (1 - Ease.Out(shown)));
        var pose = CatPose.Of(Mood, since);
        canvas.Save();
        canvas.Translate(SpeechSheet.Seat.X, SpeechSheet.Seat.Y);
        canvas.Scale(SpeechSheet.CatSize);
        _cat.Draw(canvas, pose, CatPose.Face(Mood, since, since < _speaks), since);
        canvas.Restore();
        // Drawn between the cat and its paws: the sheet hides the body, and the paws lie over its
        // upper edge.
        _sheet.Draw(canvas);
        canvas.Save();
        canvas.Translate(SpeechSheet.Seat.X, SpeechSheet.Area.Top);
        canvas.Scale(SpeechSheet.CatSize);
        _cat.DrawPaws(canvas, pose);
        canvas.Restore();
        SpeechSheet.Next(canvas, since, since - 0.25f);
        canvas.RestoreToCount(saves);
    }

    static SKPoint PlaceBeside(SKRect lit, SKRect panel)
    {
        // Covering 10 square units of the lit control weighs as much as 500 of the panel.
        const float litCounts = 50;
        var (best, least) = (Places[0], float.MaxValue);
        foreach (var place in Places)
        {
            var covered = 0f;
            foreach (var part in Parts)
            {
                var here = part;
                here.Offset(place);
                covered += AreaOf(SKRect.Intersect(here, lit)) * litCounts + AreaOf(SKRect.Intersect(here, panel));
            }
            // Strictly less, so a tie keeps the earlier place, and with nothing covered anywhere
            // the cat stays at the first.
            if (covered < least) (best, least) = (place, covered);
        }
        return best;
    }

    static float AreaOf(SKRect rect) => rect.Width * rect.Height;

    public void Dispose()
    {
        _cat.Dispose();
        _sheet?.Dispose();
        _veil.Dispose();
    }
}
