/*
 * Shows the text input popup with an English title and hint, and with a long Chinese title.
 */
using Quellor.Game.Navigation;
using Quellor.Game.Ui.Popups;

namespace Quellor.Gallery.Popups;

public class InputPopupScene : PopupScene
{
    protected override ViewController View() => new CommonInputPopupController();
    protected override Parameters Parameters() => new() { ["title"] = "Name your boat", ["place_holder"] = "Something the gulls can spell" };
}

public sealed class InputPopupChineseScene : InputPopupScene
{
    protected override string Language => "zh";
    /// <summary>
    /// Replaces the base parameters instead of adding to them, so the popup gets no place_holder
    /// here.
    /// </summary>
    protected override Parameters Parameters() => new() { ["title"] = "为你的船取一个海鸥也会拼写的名字，越长越好" };
}
