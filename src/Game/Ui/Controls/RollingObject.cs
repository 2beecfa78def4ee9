using Quellor.Engine.Ui;
using SkiaSharp;

namespace Quellor.Game.Ui.Controls;

/// <summary>One of the things in a <see cref="RollingUIController"/>. It has a look for the front and one for the other places.</summary>
public sealed class RollingObject : KitButton
{
    readonly UiObject _onGroup = null!, _offGroup = null!;

    public required UiObject OnGroup { get => _onGroup; init => AddChild(_onGroup = value); }
    public required UiObject OffGroup { get => _offGroup; init => AddChild(_offGroup = value); }

    public void Set(bool isActive) => (_onGroup.Alpha, _offGroup.Alpha) = isActive ? (1, 0) : (0, 1);

    protected override bool HasPicture => false;

    protected override void Paint(SKCanvas canvas, SKRect area) { }
}
