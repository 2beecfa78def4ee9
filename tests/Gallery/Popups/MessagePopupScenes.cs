/*
 * Shows the message popup with no settings, with all its buttons, and with long text in two
 * languages. Each scene supplies only a Message; the base class fixes the controller and passes
 * the message under the name of its type.
 */
using Quellor.Game.Navigation;
using Quellor.Game.Ui.Popups;

namespace Quellor.Gallery.Popups;

public abstract class MessagePopupScene : PopupScene
{
    protected abstract MessagePopupParameter Message { get; }
    protected sealed override ViewController View() => new MessagePopupController();
    /// <summary>
    /// The key must be the parameter type's name; TrialScene passes its messages under the same
    /// one.
    /// </summary>
    protected sealed override Parameters Parameters() => new() { [nameof(MessagePopupParameter)] = Message };
}

public sealed class EmptyMessageScene : MessagePopupScene
{
    /// <summary>
    /// Sets nothing, so the popup shows what the parameter's own defaults give.
    /// </summary>
    protected override MessagePopupParameter Message => new();
}

public sealed class FullMessageScene : MessagePopupScene
{
    protected override MessagePopupParameter Message => new()
    {
        Explain = "The harbour does not answer. Your progress is safe on this device.",
        CancelButton = new() { Visible = true }, OtherButton = new() { Visible = true },
    };
}

public sealed class LongMessageScene : MessagePopupScene
{
    /// <summary>
    /// Nine sentences with centring turned off, to show how a long text wraps.
    /// </summary>
    protected override MessagePopupParameter Message => new()
    {
        Explain = string.Join(" ", Enumerable.Repeat("The harbour does not answer, and the gulls have taken the last of the biscuits.", 9)),
        ExplainCenterAlignment = false, CancelButton = new() { Visible = true },
    };
}

public sealed class LongChineseMessageScene : MessagePopupScene
{
    protected override string Language => "zh";
    /// <summary>
    /// Joined without spaces, so the text has no blanks at which a line could break. The close
    /// button is hidden, which leaves the two buttons below.
    /// </summary>
    protected override MessagePopupParameter Message => new()
    {
        Explain = string.Concat(Enumerable.Repeat("港口没有回应，海鸥叼走了最后一块饼干。", 9)),
        CancelButton = new() { Visible = true }, OtherButton = new() { Visible = true }, VisibleCloseButton = false,
    };
}
