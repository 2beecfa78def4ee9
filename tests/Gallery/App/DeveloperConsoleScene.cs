using Quellor.Game.Lobby.Developer;
using Quellor.Engine.Input;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;

namespace Quellor.Gallery.App;

public sealed class DeveloperConsoleScene : GalleryScene
{
    public override void Build(UiObject root, GameLoop loop)
    {
        root.AddChild(new DeveloperConsole());
        loop.Keys.Press(Key.BackQuote);
    }
}
