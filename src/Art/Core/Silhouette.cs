namespace Quellor.Art.Core;

/// <summary>
/// How far a picture reaches in each of its stripes. A mesh that keeps to that leaves out what is empty, which without a graphics card
/// takes as long as the rest.
/// </summary>
static class Silhouette
{
    /// <summary>How far colours reach when the picture is shown smaller.</summary>
    const int Margin = 3;

    /// <returns>For each edge between upright stripes, and for both ends: the first and last pixel down from the top.</returns>
    public static (float From, float To)[] OfColumns(SKImage image, int stripes) => Of(image, stripes, image.Width, image.Height, isUpright: true);

    /// <returns>For each edge between level stripes, and for both ends: the first and last pixel from the left.</returns>
    public static (float From, float To)[] OfRows(SKImage image, int stripes) => Of(image, stripes, image.Height, image.Width, isUpright: false);

    static (float, float)[] Of(SKImage image, int stripes, int along, int across, bool isUpright)
    {
        var reach = new (int From, int To)[stripes];
        Array.Fill(reach, (across, 0));
        using var pixels = image.PeekPixels();
        if (pixels is null) Array.Fill(reach, (0, across));
        else
            for (var y = 0; y < image.Height; y++)
            {
                var row = pixels.GetPixelSpan<uint>().Slice(y * pixels.RowBytes / sizeof(uint), image.Width);
                for (var x = 0; x < row.Length; x++)
                {
                    if (row[x] == 0) continue;
                    var (at, far) = isUpright ? (x, y) : (y, x);
                    ref var stripe = ref reach[at * stripes / along];
                    stripe = (Math.Min(stripe.From, far), Math.Max(stripe.To, far + 1));
                }
            }
        var edges = new (float, float)[stripes + 1];
        for (var i = 0; i <= stripes; i++)
        {
            // An edge belongs to both its neighbours.
            var (a, b) = (reach[Math.Max(0, i - 1)], reach[Math.Min(stripes - 1, i)]);
            var (from, to) = (Math.Max(0, Math.Min(a.From, b.From) - Margin), Math.Min(across, Math.Max(a.To, b.To) + Margin));
            edges[i] = from < to ? (from, to) : (across / 2f, across / 2f);
        }
        return edges;
    }
}
