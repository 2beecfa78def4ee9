/*
 * Lays a blur over a sea view and shows it from the start.
 */
using Quellor.Art.Gear;
using Quellor.Art.Maps;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Effects;

namespace Quellor.Gallery.Ui;

/// <summary>The sea as it looks to somebody who thinks of something else.</summary>
public sealed class BlurScene : GalleryScene
{
    public override void Build(UiObject root, GameLoop loop)
    {
        var blur = new BlurEffector();
        root.AddChild(new SeaView(SeaMaps.Amber, AnglerKit.Of("R")));
        root.AddChild(blur);
        // The button is added after the blur, so it is not among what lies beneath. Each press
        // asks for the opposite of the blur's present state.
        root.AddChild(new PaperButton { Anchor = Anchor.Center, SizeDelta = new(340, 90), Text = "Blink", Click = () => blur.Activate(!blur.IsShown) });
        blur.Show();
    }
}
