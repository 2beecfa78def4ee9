/*
 * Shows the two sheet frames, the full page and the side sheet, with simple content. Each scene
 * returns a small controller of its own whose Build hands the sheet to the navigator that
 * PopupScene sets up.
 */
using Quellor.Art.Icons;
using Quellor.Engine.Ui;
using Quellor.Game.Navigation;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Frames;

namespace Quellor.Gallery.Popups;

public sealed class PageFrameScene : PopupScene
{
    protected override ViewController View() => new Sample();

    /// <summary>
    /// Derives from PageController, while the side sheet's sample derives from PopupController;
    /// each sheet takes its controller as constructor argument.
    /// </summary>
    sealed class Sample : PageController
    {
        protected override IReadOnlyList<UiObject> Build() =>
        [
            new PageSheet(this)
            {
                // The tray fills the whole content area, so the picture shows where the sheet's
                // edges leave room.
                Title = "The harbour master's book of fish", Icon = MenuIcons.FishBook,
                Content = [new Picture((canvas, area) => Art.Ui.Tray.Draw(canvas, area)) { Anchor = Anchor.Fill }],
            },
        ];
    }
}

public sealed class SideFrameScene : PopupScene
{
    protected override ViewController View() => new Sample();

    sealed class Sample : PopupController
    {
        protected override IReadOnlyList<UiObject> Build() =>
        [
            new SideSheet(this)
            {
                // Wraps lets the sentence break into lines within the narrow sheet.
                Title = "Growth", Icon = MenuIcons.Growth,
                Content = [new Label("Everything that makes the captain stronger.") { Anchor = Anchor.Fill, Wraps = true }],
            },
        ];
    }
}
