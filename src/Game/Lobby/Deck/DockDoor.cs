using Quellor.Art.Icons;
using Quellor.Art.Ui;
using Quellor.Engine.Ui;
using Quellor.Game.Lobby.Contents;
using Quellor.Game.MasterData;
using SkiaSharp;

namespace Quellor.Game.Lobby.Deck;

/// <summary>A door on the strip of paper at the lower edge.</summary>
public sealed class DockDoor : ContentButtonModule
{
    public DockDoor(ContentType contentType, Icon icon) : base(contentType, icon) => SizeDelta = new(118, 112);

    protected override void Paint(SKCanvas canvas, SKRect area)
    {
        Hud.Door(canvas, area, Icon, Label, IsChosen, State is SelectableState.Highlighted or SelectableState.Pressed, IsLocked);
        if (HasNotice) Badge.Dot(canvas, area.MidX + 32, area.Top + 18);
    }
}
