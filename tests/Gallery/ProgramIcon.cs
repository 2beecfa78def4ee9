/*
 * Paints one picture with Skia and writes it as icon.png, Quellor.ico and Quellor.icns. Keep asks
 * Paint for each size; Paint scales a canvas so that Draw can work in a square of 512 units
 * whatever the size in pixels. Draw lays sky, sun, waves and fish over each other from back to
 * front, calling Wave by number. ForWindows and ForMac paint their sizes anew instead of shrinking
 * one picture, and wrap the PNG bytes in the header of their format.
 */
using System.Buffers.Binary;
using System.Text;
using Quellor.Art.Core;
using Quellor.Art.Fish;
using Quellor.Art.Ui;
using SkiaSharp;

namespace Quellor.Gallery;

/// <summary>What the desktop shows for the game: a jester leaping out of three paper waves, before the low sun.</summary>
static class ProgramIcon
{
    const float Side = 512;

    /// <summary>
    /// From back to front: Wave's number is the index here, and the fish is drawn between 0 and 1.
    /// Height is the middle of the crest line, and y grows downwards, so nearer waves lie lower.
    /// </summary>
    static readonly (float Height, string Top, string Bottom)[] Waves = [(322, "#7CCFC0", "#3F9FA4"), (374, "#3F9AA0", "#2A757F"), (430, "#2A6F80", "#1F4E70")];

    /// <summary>Writes it once as a picture for the window, and packed in sizes as Windows and macOS read it.</summary>
    public static void Keep(string pictures, string program)
    {
        File.WriteAllBytes(Path.Combine(pictures, "icon.png"), Paint(256));
        File.WriteAllBytes(Path.Combine(program, "Quellor.ico"), ForWindows([16, 24, 32, 48, 64, 256]));
        File.WriteAllBytes(Path.Combine(program, "Quellor.icns"), ForMac(("icp5", 32), ("ic07", 128), ("ic08", 256), ("ic09", 512)));
    }

    /// <summary>
    /// Side is a float, so the scale keeps its fraction: for 16 pixels it is 16 / 512 = 0.03125.
    /// </summary>
    static byte[] Paint(int size)
    {
        using var surface = SKSurface.Create(new SKImageInfo(size, size, SKColorType.Rgba8888, SKAlphaType.Premul));
        surface.Canvas.Scale(size / Side);
        Draw(surface.Canvas);
        using var picture = surface.Snapshot();
        using var data = picture.Encode(SKEncodedImageFormat.Png, 100);
        return data.ToArray();
    }

    /// <summary>
    /// The order makes the depth: wave 0 lies behind the fish, waves 1 and 2 hide its lower part.
    /// The clip cuts the waves to the rounded sheet, as they run far past its sides; it is lifted
    /// before the edge is drawn.
    /// </summary>
    static void Draw(SKCanvas canvas)
    {
        using var sheet = Curve.Round(new SKRect(24, 20, 488, 484), 112);
        Paper.Shadow(canvas, sheet, 16, 0.35f);
        using (var sky = Paper.Vertical(20, 340, Tint.Hex("#FFE3A1"), Tint.Hex("#FFB765"), Tint.Hex("#F58A6A"))) Paper.Fill(canvas, sheet, sky);
        canvas.Save();
        canvas.ClipPath(sheet, SKClipOperation.Intersect, true);
        Paper.GlowAt(canvas, 196, 190, 260, Paper.Glow.Fade(0.9f));
        using (var sun = Curve.Circle(196, 196, 128)) Paper.Cut(canvas, sun, Tint.Hex("#FFF8DC"), Tint.Hex("#FFE08A"), shadow: 10);
        Wave(canvas, 0);
        FishPicture.Draw(canvas, FishCatalog.All.First(fish => fish.Name == "Coral Jester"), 268, 240, 460, 400, 24);
        Wave(canvas, 1);
        Wave(canvas, 2);
        canvas.Restore();
        Paper.Edge(canvas, sheet, Paper.Glow.Fade(0.8f), Paper.Sun.X * 7, Paper.Sun.Y * 7, 0);
    }

    static void Wave(SKCanvas canvas, int number)
    {
        var (height, top, bottom) = Waves[number];
        // Eight points, i from -1 to 6, in turn 17 below and 17 above the height. For wave 0 they
        // run from x = -136 to 536 at y = 339 and 305; each further wave is shifted by 40, so that
        // crests don't line up. The two last corners close the shape outside the sheet.
        var crests = Enumerable.Range(-1, 8).Select(i => new SKPoint(i * 96 + number * 40 - 40, height + (i % 2 == 0 ? -17 : 17)));
        using var wave = Curve.Closed([.. crests, new(760, 640), new(-240, 640)]);
        Paper.Cut(canvas, wave, Tint.Hex(top), Tint.Hex(bottom), rim: 5, shadow: 12);
    }

    /// <summary>A list of sizes, then the pictures themselves.</summary>
    static byte[] ForWindows(int[] sizes)
    {
        using var stream = new MemoryStream();
        using var writer = new BinaryWriter(stream);
        var pictures = sizes.Select(Paint).ToArray();
        writer.Write([0, 0, 1, 0]);
        writer.Write((ushort)sizes.Length);
        // Where the first picture starts: 6 bytes of head and 16 for each entry, so 102 for six
        // sizes. It then grows by each picture's length, so the pictures must follow in the order
        // of their entries.
        var at = 6 + 16 * sizes.Length;
        foreach (var (size, picture) in sizes.Zip(pictures))
        {
            writer.Write([(byte)size, (byte)size, 0, 0, 1, 0, 32, 0]); // 256 is written as 0
            writer.Write(picture.Length);
            writer.Write(at);
            at += picture.Length;
        }
        foreach (var picture in pictures) writer.Write(picture);
        return stream.ToArray();
    }

    /// <summary>Pictures one after the other, each behind the name of its size and its length.</summary>
    static byte[] ForMac(params (string Name, int Size)[] sizes)
    {
        var parts = sizes.Select(size => Part(size.Name, Paint(size.Size))).ToArray();
        return Part("icns", [.. parts.SelectMany(part => part)]);

        static byte[] Part(string name, byte[] contents)
        {
            var length = new byte[4];
            // The length counts its own four bytes and the four of the name: contents of 1000
            // bytes give 1008. The whole file has the same shape as its parts, so Part wraps them
            // once more.
            BinaryPrimitives.WriteInt32BigEndian(length, contents.Length + 8);
            return [.. Encoding.ASCII.GetBytes(name), .. length, .. contents];
        }
    }
}
