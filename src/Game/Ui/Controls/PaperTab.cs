using Quellor.Art.Core;
using Quellor.Art.Icons;
using Quellor.Art.Market;
using Quellor.Art.Ui;
using Quellor.Engine.Ui;
using SkiaSharp;

namespace Quellor.Game.Ui.Controls;

public enum TabLook
{
    /// <summary>Names in one strip.</summary>
    Strip,
    /// <summary>Cards with an icon and a name.</summary>
    Pictures,
    /// <summary>A few short values of which one holds.</summary>
    Choice,
    /// <summary>Painted boards on ropes.</summary>
    Signs,
}

/// <summary>One of the tabs in <see cref="BrinefoldTabToggleContainer"/>.</summary>
public sealed class PaperTab(TabLook look, string text, Icon? icon = null) : KitToggle
{
    const float LockRoom = 26;

    string _text = text;

    public string Text { get => _text; set => Show(ref _text, value); }

    protected override bool HasPicture => true;

    protected override bool FadesWhenUnusable => true;

    protected override void Paint(SKCanvas canvas, SKRect area)
    {
        if (State == SelectableState.Highlighted && !isOn)
        {
            using var light = Curve.Round(area, 16);
            Paper.Fill(canvas, light, Theme.Cloud.Fade(0.35f));
        }
        // The lock stands beside the name, not on its last letters.
        var room = Interactable ? area : area with { Right = area.Right - LockRoom };
        switch (look)
        {
            case TabLook.Strip: Tabs.Cell(canvas, room, _text, isOn, ShowsDot); break;
            case TabLook.Pictures when icon is not null: PictureTabs.Cell(canvas, area, new(icon, _text, ShowsDot), isOn); break;
            case TabLook.Signs when icon is not null: MarketSign.Draw(canvas, area, icon, _text, isOn, ShowsDot); break;
            default: Choice.Cell(canvas, room, _text, isOn); break;
        }
        // Not while the whole row rests.
        if (!Interactable) Marks.Locked(canvas, area.Right - 22, area.MidY, 30);
        if (IsFocused) Button.Focus(canvas, area.Inset(4), 12);
    }

    protected override void PlayLook(bool instant) => Refresh();
}
