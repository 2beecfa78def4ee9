namespace Quellor.Game.MasterData;

/// <summary>Fixed numbers of the fight on the line.</summary>
public static class Defines
{
    public const float LANDING_ABLE_DISTANCE = 0;
    public const float TENSION_MAX_VALUE = 1000;
    public const int HOOKING_COUNTDOWN = 3;
}
