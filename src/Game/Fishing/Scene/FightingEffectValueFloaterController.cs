using System.Numerics;
using Quellor.Engine.Objects;
using Quellor.Game.Fishing.Fight;

namespace Quellor.Game.Fishing.Scene;

/// <summary>A number or word that floats up over a fighter.</summary>
public class FightingEffectValueFloaterController : SceneObject
{
    public class Pool
    {
        public virtual void Spawn(Vector2 position, FightingEffectData effectData)
        {
        }
    }
}
