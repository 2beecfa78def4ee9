using Quellor.Engine.Objects;

namespace Quellor.Game.Fishing.Scene;

/// <summary>Shakes the picture under heavy blows.</summary>
public class GameCameraShakeController : Component
{
    public void Shake()
    {
    }
}
