namespace Quellor.Art.Tanks;

/// <summary>Something in a tank.</summary>
/// <param name="depth">0 at the back wall, 1 at the glass.</param>
public abstract class TankThing(float depth) : IDisposable
{
    public float Depth => depth;
    public abstract void Draw(SKCanvas canvas, TankSpace space, float time);
    public abstract void Dispose();
}
