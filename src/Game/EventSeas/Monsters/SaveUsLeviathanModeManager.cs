/*
 * Gives SaveUsBaseModeManager the Leviathan's mode, model, music and skills, and logs each trip as
 * it begins.
 */
using Quellor.Engine.Injection;
using Quellor.Game.App.Sounds;
using Quellor.Game.MasterData;
using Quellor.Game.Services.Analytics;

namespace Quellor.Game.EventSeas.Monsters;

public sealed class SaveUsLeviathanModeManager : SaveUsBaseModeManager
{
    [Inject] readonly SaveUsLeviathanViewModel _saveUsMonsterVm = null!;

    public override GameMode Mode => GameMode.SaveUsLeviathan;
    protected override SaveUsBaseViewModel MonsterViewModel => _saveUsMonsterVm;
    protected override Bgm Music => Bgm.BGM_MAP_1003_LEVIATHAN;

    protected override void Begin()
    {
        // The base goes first, so a trip that fails to begin isn't logged.
        base.Begin();
        AnalyticsHelper.Log(AppEventType.Contents_Leviathan_Enter);
    }

    /// <summary>
    /// The stage is ignored: the skills are the same from the first on.
    /// </summary>
    protected override IReadOnlyList<int> GetSkillListByStage(int stage) => [8021, 8038, 8039, 8040];
}
