using Quellor.Engine.Input;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.Lobby.Developer;

namespace Quellor.Gallery.App;

public sealed class DeveloperConsoleScene : GalleryScene
{
    public override void Build(UiObject root, GameLoop loop)
    {
        root.AddChild(new DeveloperConsole());
        loop.Keys.Press(Key.BackQuote);
    }
}
