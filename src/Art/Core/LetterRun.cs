namespace Quellor.Art.Core;

/// <summary>Letters of one font.</summary>
/// <param name="Foreign">A font of the computer, whose letters may change with their neighbours.</param>
public readonly record struct LetterRun(string Text, SKFont Font, SKTypeface? Foreign = null)
{
    public float Width => Foreign is null ? Font.MeasureText(Text) : ForeignLetters.Shape(Text, Font, Foreign).Width;

    /// <summary>Null where there is nothing to be seen.</summary>
    public SKTextBlob? CreateGlyphs()
    {
        if (Foreign is null) return SKTextBlob.Create(Text, Font);
        var shaped = ForeignLetters.Shape(Text, Font, Foreign);
        using var builder = new SKTextBlobBuilder();
        builder.AddPositionedRun([.. shaped.Codepoints.Select(glyph => (ushort)glyph)], Font, shaped.Points);
        return builder.Build();
    }

    public void Draw(SKCanvas canvas, float x, float y, SKPaint paint)
    {
        if (Foreign is null) canvas.DrawText(Text, x, y, SKTextAlign.Left, Font, paint);
        else
        {
            using var glyphs = CreateGlyphs();
            if (glyphs is not null) canvas.DrawText(glyphs, x, y, paint);
        }
    }
}
