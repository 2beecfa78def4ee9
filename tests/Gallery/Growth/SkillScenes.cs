/*
 * Shows the skill panel with three skills owned, in two languages, and the moment a further one is
 * learnt. Prepare writes the owned skills straight into their data, while SkillLearntScene goes
 * through the view model once the panel is open.
 */
using Quellor.Engine.Loop;
using Quellor.Gallery.Lobby;
using Quellor.Game.Growth.Skills;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Items;

namespace Quellor.Gallery.Growth;

public class SkillsScene : GrowthScene
{
    protected override ContentType Content => ContentType.CharacterSkill;

    protected override void Prepare(LobbyGame game)
    {
        base.Prepare(game);
        var skills = game.Get<CharacterSkillViewModel>();
        // The pairs are index and level.
        foreach (var (index, level) in new[] { (1, 18), (2, 9), (5, 150) }) (skills.characterSkillDatas[index].IsGet, skills.characterSkillDatas[index].Level) = (true, level);
        game.Get<GetItemUseCase>().Execute([new ItemBase(3001, 8), new ItemBase(1001, 3), new ItemBase(2002, 2)]);
    }
}

public sealed class SkillsChineseScene : SkillsScene
{
    protected override string Language => "zh";
}

/// <summary>Its button has just joined the others.</summary>
public sealed class SkillLearntScene : SkillsScene
{
    public override double ShootAt => 2.6;

    protected override async Task ShowAsync(LobbyGame game, GameLoop loop)
    {
        await Frame.Delay(0.4);
        var skills = game.Get<CharacterSkillViewModel>();
        // Skill 3 isn't among those set in Prepare, so it is new here and its arrival can be seen.
        skills.ObtainCharacterSkill(skills.characterSkillDatas[3]);
    }
}
