using Quellor.Engine.Ui;

namespace Quellor.Game.Growth.Artifacts;

/// <summary>The shop's offers to dive for more relics.</summary>
public interface IDrawButtons
{
    UiObject Make();
}
