using Quellor.Art.Icons;
using Quellor.Art.Ui;
using Quellor.Engine.Loop;
using SkiaSharp;

namespace Quellor.Game.Ui.Frames;

/// <summary>
/// The sheet that popups and panels lie on. Its shadows and waves take long to paint, so the last few sizes are kept, and only the
/// title is new each time.
/// </summary>
static class TitledPaper
{
    const int Kept = 5;

    static readonly LinkedList<((float Width, float Height, float Density) Size, SKImage Image)> Sheets = [];

    public static void Draw(SKCanvas canvas, SKRect area, string title, Icon? icon)
    {
        var place = canvas.TotalMatrix;
        var sheet = Take(area, place.ScaleX);
        canvas.ResetMatrix();
        canvas.DrawImage(sheet, MathF.Round(place.TransX - Panel.ShadowRoom * place.ScaleX), MathF.Round(place.TransY - Panel.ShadowRoom * place.ScaleX), SKSamplingOptions.Default);
        canvas.SetMatrix(place);
        Panel.Title(canvas, icon is null ? area : area with { Right = area.Right - PopupArt.IconRoom }, title);
        PopupArt.TitleIcon(canvas, area, title, icon);
    }

    /// <summary>Makes the sheet of a size ahead of its first use.</summary>
    public static void Prepare(SKRect area) => Take(SKRect.Create(area.Width, area.Height), GameLoop.Current.Screen.Scale);

    static SKImage Take(SKRect area, float density)
    {
        var size = (area.Width, area.Height, density);
        for (var sheet = Sheets.First; sheet is not null; sheet = sheet.Next)
        {
            if (sheet.Value.Size != size) continue;
            Sheets.Remove(sheet);
            Sheets.AddFirst(sheet);
            return sheet.Value.Image;
        }
        using var surface = SKSurface.Create(new SKImageInfo(
            (int)MathF.Ceiling((area.Width + Panel.ShadowRoom * 2) * density), (int)MathF.Ceiling((area.Height + Panel.ShadowRoom * 2) * density), SKImageInfo.PlatformColorType, SKAlphaType.Premul));
        surface.Canvas.Scale(density);
        surface.Canvas.Translate(Panel.ShadowRoom, Panel.ShadowRoom);
        Panel.Titled(surface.Canvas, SKRect.Create(area.Width, area.Height), "", close: false);
        Sheets.AddFirst((size, surface.Snapshot()));
        if (Sheets.Count > Kept)
        {
            Sheets.Last!.Value.Image.Dispose();
            Sheets.RemoveLast();
        }
        return Sheets.First!.Value.Image;
    }
}
