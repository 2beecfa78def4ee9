namespace Quellor.Game.App;

public static class GameDefines
{
    public const int NormalModeFirstStageWave = 5;
    public const int NormalModeMaxWave = 6;

    /// <summary>Seconds between two skills that wait for each other.</summary>
    public const float SkillGlobalCoolTime = 0.5f;
    public const int MAX_VIEW_RANKING = 100;
}
