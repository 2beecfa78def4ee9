/*
 * Gives SaveUsBaseModeManager what sets a Hydra trip apart: its mode, model, music and skills.
 */
using Quellor.Engine.Injection;
using Quellor.Game.App.Sounds;
using Quellor.Game.MasterData;

namespace Quellor.Game.EventSeas.Monsters;

public sealed class SaveUsHydraModeManager : SaveUsBaseModeManager
{
    [Inject] readonly SaveUsHydraViewModel _saveUsMonsterVm = null!;

    public override GameMode Mode => GameMode.SaveUsHydra;
    protected override SaveUsBaseViewModel MonsterViewModel => _saveUsMonsterVm;
    protected override Bgm Music => Bgm.BGM_MAP_1003_HYDRA;

    /// <summary>
    /// Skills change in bands of five stages: stage 5 still has the first list, stage 6 the second,
    /// and 11 and above the third.
    /// </summary>
    protected override IReadOnlyList<int> GetSkillListByStage(int stage) => stage switch
    {
        <= 5 => [8021, 8041, 8044, 8047, 8050],
        <= 10 => [8021, 8042, 8045, 8048, 8051],
        _ => [8021, 8043, 8046, 8049, 8052],
    };
}
