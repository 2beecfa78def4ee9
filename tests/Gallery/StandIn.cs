/*
 * Makes an empty page or popup, with a title and a note, for a view that a scene lacks.
 */
using Quellor.Art.Icons;
using Quellor.Engine.Ui;
using Quellor.Game.Navigation;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Frames;

namespace Quellor.Gallery;

/// <summary>Opens where a scene's button leads to a view that the scene doesn't have.</summary>
public static class StandIn
{
    /// <summary>
    /// A name that Page knows, in the same case of letters, becomes a page; any other becomes a
    /// popup, even one that no enum holds.
    /// </summary>
    public static ViewController For(string name) => Enum.TryParse<Page>(name, out _) ? new BlankPage(name) : new BlankPopup(name);

    /// <summary>
    /// A new label at each call, so that no two views share one.
    /// </summary>
    static Label Note => new("This view isn't part of the scene.") { Anchor = Anchor.Fill, Align = Alignment.MiddleCenter };

    sealed class BlankPage(string name) : PageController
    {
        protected override IReadOnlyList<UiObject> Build() => [new PageSheet(this) { Title = name, Icon = SystemIcons.Info, Content = [Note] }];
    }

    sealed class BlankPopup(string name) : PopupController
    {
        protected override IReadOnlyList<UiObject> Build() => [new SideSheet(this) { Title = name, Icon = SystemIcons.Info, Content = [Note] }];
    }
}
