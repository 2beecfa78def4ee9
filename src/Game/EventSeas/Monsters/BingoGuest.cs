/*
 * Paints a card for the board's avatar: icon, name, a line of text and a bar of opened tiles, all
 * read anew at each painting, so a change on the board shows only once the monster's state signal
 * has called for a refresh.
 */
using Quellor.Art.Core;
using Quellor.Art.Ui;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.Player.Items;
using R3;
using SkiaSharp;

namespace Quellor.Game.EventSeas.Monsters;

/// <summary>The outfit for the whole board, and how far it is.</summary>
sealed class BingoGuest(SaveUsBaseViewModel monster) : Painted
{
    /// <summary>
    /// Holds the link to the monster. Without its disposal in OnDestroyed the monster's signal
    /// would go on refreshing a view that is gone.
    /// </summary>
    readonly CompositeDisposable _subscriptions = [];

    protected override void OnCreated()
    {
        base.OnCreated();
        Bleed = Panel.ShadowRoom;
        monster.StateChangedAsObservable().Subscribe(_ => Refresh()).AddTo(_subscriptions);
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        _subscriptions.Dispose();
    }

    protected override void Paint(SKCanvas canvas, SKRect area)
    {
        var board = monster.ReadBingo();
        // A board without an avatar leaves the whole card unpainted, sheet included.
        if (board.Avatar is not { } avatar) return;
        Panel.Sheet(canvas, area, 26);
        Pictures.Find(avatar.IconName)?.At(canvas, area.Left + 78, area.MidY - 8, 150);
        var words = area with { Left = area.Left + 168, Right = area.Right - 24 };
        Words.Draw(canvas, LocalizeHelper.FromName(avatar.NameIndex), words with { Top = area.Top + 14, Bottom = area.Top + 48 }, 27, Theme.Ink, Weight.Heavy);
        Words.Block(
            canvas, LocalizeHelper.FromDescription(board.HasObtainAvatar ? "DESC_BINGO_DONE" : "DESC_BINGO_ALL"),
            words with { Top = area.Top + 50, Bottom = area.Bottom - 50 }, 20, Theme.InkSoft);
        // The cast binds before the division, so the fraction survives: 3 open tiles of 9 fill a
        // third of the bar.
        Bar.Draw(canvas, new SKRect(words.Left, area.Bottom - 44, words.Right, area.Bottom - 16), (float)board.OpenTiles / board.Tiles.Count, Theme.Leaf,
            text: LocalizeHelper.FromDescription("DESC_MONSTER_BINGO_PROGRESS", board.OpenTiles, board.Tiles.Count), dark: false);
    }
}
