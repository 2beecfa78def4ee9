namespace Quellor.Game.Navigation;

/// <summary>The power-saving screen, which stands among the system views.</summary>
public interface ISavePowerScreen
{
    void EnableSavePowerMode(bool enabled);
}
