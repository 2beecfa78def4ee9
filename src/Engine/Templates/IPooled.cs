namespace Quellor.Engine.Templates;

/// <summary>Told when its object leaves the pool and when it goes back.</summary>
public interface IPooled
{
    void OnSpawned();
    void OnDespawned();
}
