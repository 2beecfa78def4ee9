namespace Quellor.Game.Growth.Buffs;

/// <summary>A widget that shows how a buff goes.</summary>
public interface IBuffActivator
{
    void OnBuffStateChanged(BuffState state);

    void DoOnBuffDuration(double secondsLeft)
    {
    }
}
