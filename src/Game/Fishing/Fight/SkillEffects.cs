/*
 * Answers each skill message with a flash on the fish, a particle effect and a sound. The particle
 * pools are gathered by name once, at construction, so a pool registered later isn't found. Show
 * picks the fighter to anchor to, Spawn moves the effect to a bone or to the angler where the
 * skill asks for it, and the sound comes last.
 */
using Quellor.Engine;
using Quellor.Engine.Injection;
using Quellor.Engine.Objects;
using Quellor.Game.App.Settings;
using Quellor.Game.App.Sounds;
using Quellor.Game.Fishing.Scene;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Combat;

namespace Quellor.Game.Fishing.Fight;

/// <summary>Shows and sounds what skills do, each in its own place.</summary>
public sealed class SkillEffects(Container container, FishingShareData shareData, GameCharacterController gameCharacter)
{
    public const string NormalHit = "NormalHitVfxTemplate";
    public const string CriticalHit = "CriticalHitVfxTemplate";
    public const string TransCriticalHit = "TransCriticalHitVfxTemplate";

    // Skills whose effects have a place or a way of their own.
    const int Companion = 8004, Beam = 8009, Aura = 8011, Fan = 8013, MegalodonRoar = 8031;
    const int FirstMonsterAura = 8034, SecondMonsterAura = 8037;
    const float FanAngle = 20;

    readonly Dictionary<string, EffectParticlePool> _pools = CollectPools(container);
    /// <summary>
    /// Lives on from message to message, because the parts of one fan arrive separately.
    /// </summary>
    int _fanCount;

    public void Show(SkillVfxMessage message)
    {
        var fish = shareData.TargetFishController;
        // Comes before the settings check, so the fish flashes even with effects switched off.
        if (message.Target == UnitType.Fish && message.Flash) fish?.PlayFlashAnimation();
        if (!ConfigHelper.ShowEffectAvailable) return;

        if (!string.IsNullOrEmpty(message.TemplateIndex))
        {
            var anchor = message.Target == UnitType.Player ? gameCharacter.CenterPoint : fish?.CenterPoint;
            // With no fish there is no place for the effect, and the sound is dropped too. A
            // message without a template skips this and is still heard.
            if (anchor is null) return;
            if (_pools.TryGetValue(message.TemplateIndex, out var pool)) Spawn(pool, message, anchor);
            else Log.Error(nameof(FightingLogic), $"스킬 프리팹이 없다: {message.TemplateIndex}");
        }
        PlaySound(message.SkillGlobalIndex);
    }

    void Spawn(EffectParticlePool pool, SkillVfxMessage message, SceneObject anchor)
    {
        var target = anchor;
        // The bone is searched from the anchor's parent, not from the anchor. If it isn't found,
        // the effect stays at the centre point.
        if (!string.IsNullOrEmpty(message.AttachBoneName) && anchor.Parent?.Search(message.AttachBoneName) is { } bone) target = bone;
        // Comes after the bone and overrules it.
        if (StartsAtAngler(message)) target = gameCharacter.CenterPoint;
        if (message.SkillGlobalIndex != Fan)
        {
            pool.Spawn(target);
            return;
        }
        // The first in the middle, the next ones by turns to its left and right.
        if (message.IsPersist) _fanCount = 0;
        // Whole-number division pairs the steps: counts 0, 1, 2, 3, 4 give 0, 20, -20, 40, -40.
        // Only a persist message starts again from the middle.
        pool.Spawn(target, (_fanCount + 1) / 2 * FanAngle * (_fanCount % 2 == 1 ? 1 : -1));
        _fanCount++;
    }

    /// <summary>
    /// For some skills only one of the two effects starts at the angler: the persist one for the
    /// companion and the monster auras, the other one for the aura.
    /// </summary>
    static bool StartsAtAngler(SkillVfxMessage message) => message.SkillGlobalIndex switch
    {
        Companion or FirstMonsterAura or SecondMonsterAura => message.IsPersist,
        Aura => !message.IsPersist,
        Beam => true,
        _ => false,
    };

    static void PlaySound(int skillGlobalIndex)
    {
        // A skill without a row or a sound name stays silent. That goes for the roar too, though
        // its sound isn't taken from the row.
        if (CharacterSkill.Manager.GetItemByGlobalIndex(skillGlobalIndex) is not { SoundIndex: { Length: > 0 } sound }) return;
        switch (skillGlobalIndex)
        {
            case MegalodonRoar:
                AudioHelper.PlayAtSea(Fx.EFFECT_MEGALODON_ROAR_01);
                break;
            case Companion:
                // This skill's sound is in two pieces, started together under the row's name with
                // an ending.
                AudioHelper.Play_SkillEffect(sound + "_1");
                AudioHelper.Play_SkillEffect(sound + "_2");
                break;
            default:
                AudioHelper.Play_SkillEffect(sound);
                break;
        }
    }

    /// <summary>All effects that can be asked for.</summary>
    public static IEnumerable<string> Names => CharacterSkill.Manager.SelectMany(row => (string[])[row.EffectParticleIndex, row.PersistParticleIndex])
        .Where(name => name.Length > 0).Concat([NormalHit, CriticalHit, TransCriticalHit]).Distinct();

    static Dictionary<string, EffectParticlePool> CollectPools(Container container)
    {
        var pools = new Dictionary<string, EffectParticlePool>();
        // A name without a pool is left out quietly here; the error is logged when a message asks
        // for it.
        foreach (var name in Names)
            if (container.TryResolve<EffectParticlePool>(name) is { } pool) pools[name] = pool;
        return pools;
    }
}
