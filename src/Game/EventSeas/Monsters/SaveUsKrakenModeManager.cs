/*
 * Gives SaveUsBaseModeManager the Kraken's mode, model, music and skills, and logs each trip as it
 * begins.
 */
using Quellor.Engine.Injection;
using Quellor.Game.App.Sounds;
using Quellor.Game.MasterData;
using Quellor.Game.Services.Analytics;

namespace Quellor.Game.EventSeas.Monsters;

public sealed class SaveUsKrakenModeManager : SaveUsBaseModeManager
{
    [Inject] readonly SaveUsKrakenViewModel _saveUsMonsterVm = null!;

    public override GameMode Mode => GameMode.SaveUsKraken;
    protected override SaveUsBaseViewModel MonsterViewModel => _saveUsMonsterVm;
    protected override Bgm Music => Bgm.BGM_MAP_1003_KRAKEN;

    protected override void Begin()
    {
        // The base goes first, so a trip that fails to begin isn't logged.
        base.Begin();
        AnalyticsHelper.Log(AppEventType.Contents_Kraken_Enter);
    }

    /// <summary>
    /// One more skill with each stage up to the fourth; later stages keep all four.
    /// </summary>
    protected override IReadOnlyList<int> GetSkillListByStage(int stage) => stage switch
    {
        1 => [8021],
        2 => [8021, 8032],
        3 => [8021, 8032, 8033],
        _ => [8021, 8032, 8033, 8034],
    };
}
