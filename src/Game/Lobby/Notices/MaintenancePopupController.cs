using Quellor.Engine.Ui;
using Quellor.Game.Ui.Popups;

namespace Quellor.Game.Lobby.Notices;

public sealed class MaintenancePopupParameter : MessagePopupParameter;

/// <summary>Shows what the server's keepers have to say. They themselves get past it: by the corner of the screen, pressed often enough.</summary>
public sealed class MaintenancePopupController : MessagePopupController
{
    const int EnoughPresses = 21;

    int _devButtonClickCount;

    protected override string ParameterKey => nameof(MaintenancePopupParameter);

    protected override IReadOnlyList<UiObject> Build() => [.. base.Build(), new HiddenButton
    {
        Anchor = Anchor.TopLeft, SizeDelta = new(96, 96),
        Click = DevButton_Click,
    }];

    void DevButton_Click()
    {
        if (++_devButtonClickCount >= EnoughPresses) ShowOk();
    }

    sealed class HiddenButton : Selectable
    {
        protected override void Paint(SkiaSharp.SKCanvas canvas, SkiaSharp.SKRect area)
        {
        }
    }
}
