/*
 * Places a panel under a currency slot and tells there what that currency is for. Show does all
 * the measuring and keeps the slot's type and bounds in fields; Paint only reads those, so it
 * relies on a Show that got past its Active check.
 */
using Quellor.Art.Ui;
using Quellor.Engine.Ui;
using Quellor.Game.App;
using Quellor.Game.Growth.Items;
using Quellor.Game.MasterData;
using SkiaSharp;

namespace Quellor.Game.Lobby.StatusBar;

/// <summary>Tells what a currency is for while the pointer rests on it.</summary>
public sealed class CurrencyTooltip : Painted
{
    const float Wide = 480, High = 320;

    CurrencyType _type;
    SKRect _slot;
    float _left;

    public CurrencyTooltip() => (Anchor, SizeDelta, Active) = (Anchor.TopLeft, new(Wide, High), false);

    public void Show(CurrencySlot slot, bool visible)
    {
        Active = visible && slot.Type != CurrencyType.None && Parent is UiObject;
        if (!Active) return;
        var screen = (UiObject)Parent!;
        var from = screen.FromScreen(slot.ToScreenPoint(default));
        (_type, _slot) = (slot.Type, SKRect.Create(from.X, from.Y, slot.Width, slot.Height));
        // Centres the panel under the slot but keeps it inside the parent: a slot centred at 100
        // would give -140 and is moved to 0. The Max gives a parent narrower than the panel the
        // range 0 to 0, since Clamp throws when its upper limit is below its lower one.
        _left = Math.Clamp(_slot.MidX - Wide / 2, 0, MathF.Max(0, screen.Width - Wide));
        AnchoredPosition = new(_left, -_slot.Bottom);
        Refresh();
    }

    protected override void Paint(SKCanvas canvas, SKRect area)
    {
        var row = TableExtension.GetCurrencyByCurrencyType(_type);
        // _slot is in the parent's coordinates, so the panel's own offset is taken back before
        // drawing.
        canvas.Translate(-_left, -_slot.Bottom);
        Tooltip.Draw(canvas, _slot, LocalizeHelper.FromName(row.NameIndex), LocalizeHelper.FromDescription(row.TooltipIndex), ItemHelper.GetCurrencySprite(row));
    }
}
