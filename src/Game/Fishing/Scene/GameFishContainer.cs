using System.Numerics;
using Quellor.Engine.Objects;
using Quellor.Game.Foundation;

namespace Quellor.Game.Fishing.Scene;

/// <summary>Holds the fish that only pass by, and knows where the others appear.</summary>
public class GameFishContainer : SceneObject
{
    public Vector2 GetRandomSpawnPoint() => new(Util.RandomRange(-50, 40), Util.RandomRange(24, 32));
}
