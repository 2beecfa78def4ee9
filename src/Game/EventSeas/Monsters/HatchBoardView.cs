/*
 * Shows the bingo board as hatches over a painted outfit, with prizes that pop out. PrepareAsync
 * has a worker paint the outfit, the prizes and the hatches once, and until they are there Draw
 * shows nothing. After that each frame is worked out from the board last read and from the time at
 * which each hatch was opened. Tiles, prizes and opening times share one index, so their order
 * must stay the same. Whoever turns a tile has to save it first and then call Open, which reads
 * the board again and starts the animation.
 */
using Quellor.Art.Core;
using Quellor.Art.Maps;
using Quellor.Art.Market;
using Quellor.Art.Outfits;
using Quellor.Art.Scene;
using Quellor.Art.Ui;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.Foundation;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Items;
using SkiaSharp;

namespace Quellor.Game.EventSeas.Monsters;

/// <summary>Nine hatches over the outfit that all of them give. What a hatch holds pops out when it opens.</summary>
sealed class HatchBoardView(SaveUsBaseViewModel monster) : UiObject
{
    /// <summary>Seconds for which a prize is seen.</summary>
    public const float PrizeSeconds = 2.4f;

    /// <summary>
    /// LongAgo stands for an opening that lies far enough back to have nothing left to animate.
    /// </summary>
    const float LongAgo = 99, IconSize = 92, Side = 700;

    /// <summary>
    /// By hatch, in unscaled seconds; 0 means not opened while this view was there. Draw indexes it
    /// by tile, so the board may have no more than HatchBoard.Count tiles.
    /// </summary>
    readonly double[] _openedAt = new double[HatchBoard.Count];
    HatchBoard? _hatches;
    Sprite? _picture;
    Sprite[] _prizes = [];
    SaveUsBingo _board = monster.ReadBingo();
    int _latest = -1;

    /// <summary>What closed hatches hold is written on them.</summary>
    public bool ShowsPrizes { get; set; }

    static double Now => GameLoop.Current.Clock.UnscaledTime;

    public void Refresh() => _board = monster.ReadBingo();

    public void Open(int hatch)
    {
        // Only one hatch is the latest: opening another ends the show of the prize before it.
        Refresh();
        (_latest, _openedAt[hatch]) = (hatch, Now);
    }

    protected override void OnCreated() => PrepareAsync().Forget();

    protected override void OnDestroyed()
    {
        _hatches?.Dispose();
        _picture?.Dispose();
        foreach (var prize in _prizes) prize.Dispose();
    }

    protected override void Draw(SKCanvas canvas, float alpha)
    {
        // The hatches are assigned after picture and prizes, so once they are there the rest is
        // too.
        if (_hatches is not { } hatches || alpha <= 0) return;
        hatches.DrawFrame(canvas);
        for (var i = 0; i < _board.Tiles.Count; i++)
        {
            // Subtracted as doubles and only then narrowed, so that short spans stay exact however
            // long the game has run.
            var since = _openedAt[i] > 0 ? (float)(Now - _openedAt[i]) : LongAgo;
            var isOpen = _board.Tiles[i].OpenCounts > 0;
            // A closed hatch gets -1. One that was open before this view came, or has been opened
            // more than once, gets LongAgo and doesn't swing open again. The clock wraps at 1000
            // seconds to keep the float fine enough for smooth motion.
            hatches.DrawHatch(canvas, i, !isOpen ? -1 : _board.Tiles[i].OpenCounts > 1 ? LongAgo : since, (float)(Now % 1000));
            // Closed hatches show their prize, and on a whole board the open ones do too, except
            // the latest.
            if (ShowsPrizes && (!isOpen || _board.IsWhole && i != _latest)) DrawPrize(canvas, i, 1, 0, 1);
        }
        if (_latest >= 0) DrawLatest(canvas, (float)(Now - _openedAt[_latest]));
    }

    /// <summary>Over its neighbours.</summary>
    void DrawLatest(SKCanvas canvas, float since)
    {
        if (since >= PrizeSeconds) return;
        var come = Ease.Pop(Ease.Between(since, 0.2f, 0.6f));
        // The prize fades over the last 0.3 seconds, from 2.1 to 2.4.
        var go = Ease.Between(since, PrizeSeconds - 0.3f, PrizeSeconds);
        if (come > 0) DrawPrize(canvas, _latest, 1.35f * come, -26 * Ease.Out(Ease.Between(since, 0.2f, PrizeSeconds)), 1 - go);
    }

    void DrawPrize(SKCanvas canvas, int hatch, float size, float rise, float alpha)
    {
        var place = _hatches!.Place(hatch);
        Brush.Put(canvas, _prizes[hatch], place.MidX, place.MidY + rise, size, 0, alpha);
    }

    static Sprite PaintPrize(MorayBingo tile) => new(new SKRect(-90, -80, 90, 80), 1.5f, canvas =>
    {
        ItemHelper.GetItemIconSprite(tile.RewardGlobalIndex)?.At(canvas, 0, -12, IconSize);
        Lettering.DrawOver(canvas, tile.RewardGlobalAmount.ToShortString(), 0, 52, 27, Theme.Cloud, Theme.Ink, 3);
    });

    /// <summary>Painting angler and sea takes longer than a frame.</summary>
    async Task PrepareAsync()
    {
        var outfit = Outfit.Named(_board.Avatar?.ObjectNameIndex) ?? Outfit.All[0];
        var sea = MonsterLook.SeaOf(monster);
        var area = new SKRect(22, 22, SizeDelta.X - 22, SizeDelta.Y - 22);
        // Taken out beforehand, so the worker doesn't touch _board, which Refresh may replace
        // meanwhile.
        var tiles = _board.Tiles.Select(tile => tile.TableData).ToArray();
        var made = await Worker.RunAsync(() =>
        {
            var picture = new Sprite(new SKRect(0, 0, Side, Side), 1, canvas => PaintOutfit(canvas, outfit, sea));
            return (Picture: picture, Prizes: tiles.Select(PaintPrize).ToArray(), Hatches: new HatchBoard(area, picture));
        });
        (_picture, _prizes, _hatches) = made;
        // If the view went while the worker painted, OnDestroyed has already run and found nothing
        // to free. It runs again after the assignment, so that the new sprites are freed.
        if (!IsAlive) OnDestroyed();
    }

    static void PaintOutfit(SKCanvas canvas, Outfit outfit, SeaMap sea)
    {
        using (var card = Waters.Postcard(sea)) MapCard.Window(canvas, new(0, 0, Side, Side), card);
        using (var floor = Curve.Parse("M0 610C200 590 500 590 700 612L700 700L0 700Z")) Paper.Cut(canvas, floor, Tint.Hex("#F2CFA0"), Tint.Hex("#D9A878"), rim: 3, shadow: 10);
        using var angler = new Angler(Hours.Golden, new Rod(12, 12), outfit, 64);
        canvas.Translate(360, 640);
        canvas.Scale(47);
        angler.Draw(canvas, AnglerPose.Idle with { Rod = 250 }, AnglerFace.Laugh, 1);
    }
}
