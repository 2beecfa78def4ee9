/*
 * Sets four PaperButtons over a sea view to compare their looks: the default kind, Buy, Calm and
 * one that cannot be pressed. No click action is attached, so the scene is only for looking.
 */
using Quellor.Art.Gear;
using Quellor.Art.Maps;
using Quellor.Art.Ui;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.Ui.Controls;

namespace Quellor.Gallery.Ui;

public sealed class ButtonsScene : GalleryScene
{
    public override void Build(UiObject root, GameLoop loop)
    {
        root.AddChild(new SeaView(SeaMaps.Amber, AnglerKit.Of("R")));
        // Four buttons of 80 with gaps of 20 take up 380 of the 420 units in height.
        root.AddChild(new UiObject
        {
            Anchor = Anchor.Center, SizeDelta = new(420, 420),
            Children =
            [
                new PaperButton { Area = new(0, 0, 420, 80), Text = "Cast off" },
                new PaperButton { Area = new(0, 100, 420, 180), Text = "4,820", Kind = ButtonKind.Buy },
                new PaperButton { Area = new(0, 200, 420, 280), Text = "稍后再说", Kind = ButtonKind.Calm },
                new PaperButton { Area = new(0, 300, 420, 380), Text = "Not yet", Interactable = false },
            ],
        });
    }
}
