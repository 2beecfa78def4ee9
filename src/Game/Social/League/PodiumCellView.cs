/*
 * Draws the rows of a PodiumModel before a harbour that all cells of this class share. SetCellData
 * only keeps the model and asks for a repaint; Draw then turns the rows into Ranked values, with
 * the account as it is at that moment. The harbour is made when a podium is first painted, and
 * kept.
 */
using Quellor.Art.Core;
using Quellor.Art.Maps;
using Quellor.Art.Scene;
using Quellor.Art.Ui;
using Quellor.Engine.Injection;
using Quellor.Engine.Ui;
using Quellor.Game.Player;
using Quellor.Game.Ui;
using Quellor.Game.Ui.Cells;
using SkiaSharp;

namespace Quellor.Game.Social.League;

/// <summary>The first three of a board on their piers in the harbour.</summary>
public sealed class PodiumCellView : BrinefoldCellView
{
    public const string PictureName = "harbour";

    /// <summary>Painting the harbour takes half a second, so the game brings it as a picture.</summary>
    static readonly Lazy<Sprite> Harbour = new(() =>
    {
        using var picture = ContentPictures.Read(PictureName);
        // Without a stored picture the harbour is painted on the spot, at the cost of that first
        // paint.
        return picture is null ? Paint() : new Sprite(new SKRect(0, 0, picture.Width, picture.Height), 1, canvas => canvas.DrawImage(picture, 0, 0, new SKSamplingOptions(SKFilterMode.Linear)));
    });

    [Inject] readonly AccountViewModel _accountViewModel = null!;

    readonly Picture _picture;

    public PodiumCellView()
    {
        SizeDelta = new(1020, Podium.Height);
        Children = [_picture = new Picture(Draw) { Anchor = Anchor.Fill }];
    }

    public static Sprite Paint() => Waters.Postcard(SeaMaps.ContestHarbour);

    public override void SetCellData(CellModelBase model)
    {
        base.SetCellData(model);
        _picture.Refresh();
    }

    void Draw(SKCanvas canvas, SKRect area)
    {
        // First may hold fewer than three rows on a short board.
        if (CellModel is PodiumModel podium) Podium.Draw(canvas, area, [.. podium.First.Select(row => RankedRow.Of(row, _accountViewModel.AccountData))], Harbour.Value);
    }
}
