/*
 * Paints one door from the state that its base class keeps. OnRenamed measures the label into
 * _width, and PreferredSize reports that width to the layout.
 */
using System.Numerics;
using Quellor.Art.Core;
using Quellor.Art.Icons;
using Quellor.Art.Ui;
using Quellor.Engine.Ui;
using Quellor.Game.Lobby.Contents;
using Quellor.Game.MasterData;
using SkiaSharp;

namespace Quellor.Game.Lobby.Deck;

/// <summary>A door on the strip of paper at the lower edge, as wide as its name.</summary>
public sealed class DockDoor(ContentType contentType, Icon icon) : ContentButtonModule(contentType, icon, 22)
{
    const float DoorHeight = 112, Narrowest = 96, FontSize = 20;

    float _width = Narrowest;

    public override Vector2 PreferredSize => new(_width, DoorHeight);

    /// <summary>
    /// The label plus 18, but no less than 96: a label of 60 gives 96, one of 100 gives 118.
    /// </summary>
    protected override void OnRenamed() => _width = Math.Max(Narrowest, Lettering.Measure(Label, FontSize) + 18);

    protected override void Paint(SKCanvas canvas, SKRect area)
    {
        Hud.Door(canvas, area, Icon, Label, IsChosen, State is SelectableState.Highlighted or SelectableState.Pressed, IsLocked);
        if (ShowsDot) Badge.Dot(canvas, area.MidX + 32, area.Top + 18);
    }
}
