/*
 * Draws the burst of the last hit, the angler's gauge, the gauge of the fish on the line and the
 * floating numbers, in that order, so that later ones lie on top. Places are reckoned in world
 * units and turned into screen points by the camera. Only the two gauges are kept from frame to
 * frame, and they are disposed of here; the rest is read anew from the stage, the Moment and the
 * last blows.
 */
using Quellor.Art.Core;
using Quellor.Art.Monsters;
using Quellor.Art.Scene;
using Quellor.Art.Ui;
using Quellor.Engine.Loop;
using Quellor.Game.App.Settings;
using Quellor.Game.Fishing.Scene;
using Quellor.Game.Player.Combat;
using SkiaSharp;

namespace Quellor.Game.Fishing.Drawing;

/// <summary>Gauges over the fighters and the numbers that jump out of their blows. All of it keeps its size, however close the camera is.</summary>
sealed class FightOverlay(FishingStage stage, FishingShareData shareData) : IDisposable
{
    const float MonsterBreadth = 22, BelowStatusBar = 116;

    readonly Gauge _angler = new(), _fish = new();

    public void Draw(SKCanvas canvas, Camera camera, Moment now, LastBlows blows)
    {
        DrawBursts(canvas, camera, now, blows);
        var head = camera.ToScreen(6.6f + stage.Ship.Offset, 57);
        // Screen Y grows downwards, so the larger value is the lower place: a head at 80 puts the
        // gauge at 116.
        head.Y = MathF.Max(head.Y, BelowStatusBar);
        // The fish that flies in has the sky for itself.
        if (stage.Camera.CurrentState != CameraFlowState.Landing) Draw(canvas, _angler, stage.Character.HealthGage, head, "");
        // FishDirector leaves now.Fish empty while it shows a great monster, so that one gets no
        // gauge from here.
        if (now.Fish is { } fish && shareData.TargetFishController is { } target)
        {
            // Longer fish carry it higher: at height 20 and length 10 it stands at 20 + 3.2 + 1.6
            // = 24.8.
            var above = camera.ToScreen(fish.At.X, fish.At.Y + fish.Length * 0.32f + 1.6f);
            Draw(canvas, _fish, target.HealthGage, new(above.X, above.Y), target.FishData?.GetName ?? "");
        }
        if (ConfigHelper.ShowDamageFloatingAvailable) DrawNumbers(canvas, camera);
    }

    public void Dispose()
    {
        _angler.Dispose();
        _fish.Dispose();
    }

    static void Draw(SKCanvas canvas, Gauge gauge, HealthGageController health, SKPoint at, string name)
    {
        if (health.Alpha > 0) gauge.Draw(canvas, at, health.Main, health.Trail, health.Color, health.Text, name);
    }

    void DrawNumbers(SKCanvas canvas, Camera camera)
    {
        var floaters = stage.Floaters.Floaters;
        for (var i = 0; i < floaters.Count; i++)
        {
            var floater = floaters[i];
            var age = (float)Math.Min(9, GameLoop.Current.Clock.Time - floater.StartedAt);
            // A negative age belongs to a number whose start is still to come; it is passed over
            // but stays in the list.
            if (age is < 0 or > FightingEffectValueFloaterController.Duration) continue;
            var at = floater.WorldPosition;
            DamageNumber.Draw(canvas, floater.Data.EffectText, camera.ToScreen(at.X, at.Y), age, BlowOf(floater.Data.EffectType));
        }
    }

    static void DrawBursts(SKCanvas canvas, Camera camera, Moment now, LastBlows blows)
    {
        // Here blows.Fish is the time since the fish was hit, not a strength.
        if (blows.Fish > HitBurst.Life) return;
        SKPoint middle;
        float length;
        if (now.Monster is { } monster)
        {
            // The heart's Y counts downwards from the surface, hence the minus.
            var heart = monster[MonsterPoint.Heart];
            (middle, length) = (new(Monster.HomeX + heart.X, Sea.Surface - heart.Y), MonsterBreadth);
        }
        else if (now.Fish is { } fish) (middle, length) = (new(fish.At.X, fish.At.Y), fish.Length);
        else return;
        // Each blow lands on another part of it.
        var spot = MathF.Floor((now.Time - blows.Fish) * 7);
        // Time less the blow's age is the moment of the blow, so the spot holds still while the
        // burst lasts. A blow at 10.1 gives spot 70, one at 10.3 gives 72. The sine and cosine
        // keep it within 0.2 of the length sideways and 0.08 up or down.
        var at = camera.ToScreen(middle.X + 0.2f * length * MathF.Sin(spot * 2.4f), middle.Y + 0.08f * length * MathF.Cos(spot * 1.7f));
        HitBurst.Draw(canvas, at, blows.Fish, camera.Scale * (0.55f + 0.6f * blows.Strength), Theme.Honey);
    }

    /// <summary>
    /// Types that are not listed are drawn as a Word.
    /// </summary>
    static Blow BlowOf(EffectValueType type) => type switch
    {
        EffectValueType.PlayerDamage => Blow.Hurt,
        EffectValueType.PlayerHeal or EffectValueType.DeepBreath => Blow.Heal,
        EffectValueType.FishDamage => Blow.Normal,
        EffectValueType.CriticalDamage => Blow.Critical,
        EffectValueType.TransCriticalDamage or EffectValueType.SkillFishTransCriticalDamage => Blow.Super,
        EffectValueType.TransCriticalX2Damage or EffectValueType.SkillTransCriticalX2Damage => Blow.Double,
        EffectValueType.TransCriticalX3Damage or EffectValueType.SkillTransCriticalX3Damage => Blow.Triple,
        EffectValueType.SkillFishDamage or EffectValueType.SkillFishCriticalDamage => Blow.Skill,
        _ => Blow.Word,
    };
}
