/*
 * Shows up to five fused pieces in a row on a card for four seconds. Show picks the pieces, notes
 * the start time and makes the control active; OnUpdate hides it when the time is up, and a click
 * does so earlier. Fading and popping are both worked out from the time since Show, so no
 * animation state is kept. Paint draws the card and the names, while Draw adds the moving cells on
 * top.
 */
using Quellor.Art.Core;
using Quellor.Art.Ui;
using Quellor.Engine.Loop;
using Quellor.Game.App.Texts;
using Quellor.Game.Player.Items;
using Quellor.Game.Ui.Controls;
using SkiaSharp;

namespace Quellor.Game.Growth.Gear;

/// <summary>What a great fusing has made pops up over the card, one piece after the other. It goes by itself or when pressed.</summary>
public sealed class FusionResult : KitControl
{
    const int Most = 5;
    const float Cell = 112, WidestStep = 184, Edge = 8, CellTop = 58, StepSeconds = 0.12f, Seconds = 4, FadeSeconds = 0.25f;

    IReadOnlyList<FusedPiece> _pieces = [];
    double _since;

    public FusionResult()
    {
        Active = false;
        Clicked += () => Active = false;
    }

    /// <summary>
    /// Pieces share the width between the edges, but stand no further apart than WidestStep. At a
    /// width of 616, five pieces get (616 - 16) / 5 = 120 each, while two would get 300 and are
    /// held at 184.
    /// </summary>
    float Step => MathF.Min(WidestStep, (Width - Edge * 2) / _pieces.Count);
    float Elapsed => (float)(GameLoop.Current.Clock.UnscaledTime - _since);

    /// <summary>The best ones are shown when there are too many.</summary>
    public void Show(IEnumerable<FusedPiece> pieces)
    {
        // Taking from the best downwards keeps the highest grades; reversing then lets the weakest
        // pop up first and the best last, at the right.
        _pieces = [.. pieces.OrderByDescending(made => made.Piece.EquipmentTableData.ItemGrade).Take(Most).Reverse()];
        (_since, Active) = (GameLoop.Current.Clock.UnscaledTime, _pieces.Count > 0);
        Refresh();
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (Elapsed > Seconds) Active = false;
    }

    protected override void Draw(SKCanvas canvas, float alpha)
    {
        // Fades in during the first 0.25 seconds and out from 3.75 to 4.
        alpha *= Ease.Between(Elapsed, 0, FadeSeconds) * (1 - Ease.Between(Elapsed, Seconds - FadeSeconds, Seconds));
        base.Draw(canvas, alpha);
        if (_pieces.Count == 0) return;
        for (var i = 0; i < _pieces.Count; i++)
        {
            // Each piece starts 0.12 seconds after the one before: the first grows from 0.1 to 0.4
            // seconds, the fifth from 0.58 to 0.88.
            var size = Ease.Pop(Ease.Between(Elapsed, 0.1f + i * StepSeconds, 0.4f + i * StepSeconds));
            // ItemCell.Draw is given no alpha, so cells appear and vanish at once when the card is
            // half faded.
            if (size <= 0 || alpha < 0.5f) continue;
            canvas.Save();
            // The origin moves to the middle of the cell, so that it grows from its centre and not
            // from a corner.
            canvas.Translate(Place(i), CellTop + Cell / 2);
            canvas.Scale(size);
            var (piece, count) = _pieces[i];
            ItemCell.Draw(canvas, -Cell / 2, -Cell / 2, Cell, piece.GetSprite!, (int)piece.EquipmentTableData.ItemGrade, $"×{count.ToShortString()}");
            canvas.Restore();
        }
    }

    protected override void Paint(SKCanvas canvas, SKRect area)
    {
        Panel.Card(canvas, area, Theme.Honey.Lift(0.65f));
        Words.Draw(canvas, LocalizeHelper.FromName("NAME_FUSED"), area with { Top = 10, Bottom = 50 }, 28, Theme.Ink, Weight.Heavy, SKTextAlign.Center);
        for (var i = 0; i < _pieces.Count; i++)
            Words.Draw(canvas, ItemHelper.NameOf(_pieces[i].Piece.EquipmentTableData),
                new(Place(i) - Step / 2 + 3, CellTop + Cell + 4, Place(i) + Step / 2 - 3, area.Bottom - 6), 22, Theme.InkSoft, align: SKTextAlign.Center);
    }

    /// <summary>
    /// Centres the row: three pieces stand at -1, 0 and 1 steps from the middle, two at -0.5 and
    /// 0.5.
    /// </summary>
    float Place(int i) => Width / 2 + Step * (i - (_pieces.Count - 1) / 2f);
}
