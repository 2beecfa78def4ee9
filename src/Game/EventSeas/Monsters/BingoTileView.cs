/*
 * Paints one tile from the state last handed over by SetTile or TurnAsync, and stays blank while
 * there is no tile or no icon for its reward.
 */
using Quellor.Art.Ui;
using Quellor.Engine.Motion;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.Player.Items;
using Quellor.Game.Save.Repositories;
using SkiaSharp;

namespace Quellor.Game.EventSeas.Monsters;

/// <summary>A tile of the board. It turns by narrowing to nothing and coming back with its other side.</summary>
sealed class BingoTileView(int order, SKColor water) : Painted
{
    const float HalfTurn = 0.12f;

    SaveUsBingoAreaDao? _tile;
    bool _peeks;

    public void SetTile(SaveUsBingoAreaDao tile, bool peeks)
    {
        Show(ref _peeks, peeks);
        Show(ref _tile, tile);
    }

    /// <summary>
    /// The new side is set between the two halves, when the width is 0 and the swap can't be seen.
    /// Peeking stays as it was.
    /// </summary>
    public async Task TurnAsync(SaveUsBingoAreaDao tile)
    {
        await Tweens.Run(HalfTurn, part => Scale = new(1 - part, 1 + 0.04f * part)).With(Easing.InQuad).Unscaled().On(this, "turn");
        SetTile(tile, _peeks);
        // Starts at the height of 1.04 on which the first half ended, so the tile doesn't jump.
        await Tweens.Run(HalfTurn, part => Scale = new(part, 1.04f - 0.04f * part)).With(Easing.OutQuad).Unscaled().On(this, "turn");
        await Tweens.Punch(this, 0.12f, 0.3f).Unscaled();
    }

    protected override void Paint(SKCanvas canvas, SKRect area)
    {
        if (_tile is not { } tile || ItemHelper.GetItemIconSprite(tile.TableData.RewardGlobalIndex) is not { } icon) return;
        BingoTile.Draw(canvas, area, icon, ((double)tile.TableData.RewardGlobalAmount).ToShortString(), tile.OpenCounts, _peeks, water, order);
    }
}
