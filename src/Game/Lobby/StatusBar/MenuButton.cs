using Quellor.Art.Core;
using Quellor.Art.Icons;
using Quellor.Art.Ui;
using Quellor.Engine.Ui;
using Quellor.Game.Ui.Controls;
using SkiaSharp;

namespace Quellor.Game.Lobby.StatusBar;

/// <summary>Three waves at the upper right corner: they unfold the menu.</summary>
public sealed class MenuButton : Selectable
{
    bool _showsDot;

    public MenuButton() => SizeDelta = new(68, 68);

    public bool HasNotice { get; set; }

    protected override void Draw(SKCanvas canvas, float alpha)
    {
        Show(ref _showsDot, HasNotice && RedDots.MayShow(this, DotRank.Door));
        base.Draw(canvas, alpha);
    }

    protected override void Paint(SKCanvas canvas, SKRect area)
    {
        Panel.Plate(canvas, area.Inset(State == SelectableState.Pressed ? 4 : 2), 32, State == SelectableState.Highlighted ? 0.9f : 0.72f);
        MenuIcons.Menu.At(canvas, area.MidX, area.MidY, 41.6f);
        if (_showsDot) Badge.Dot(canvas, area.Right - 10, area.Top + 10);
    }
}
