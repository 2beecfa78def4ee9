/*
 * Drives ship, angler, fish and camera through a scripted trip, using a container of its own in
 * place of the game's. Build wires the stage and starts FishAsync, which plays the arrival and
 * then repeats cast, bite, fight and landing. FightAsync deals the scripted blows and returns when
 * they are spent. Both write to one FishingShareData, which the view was given too. Delays take
 * the stage's Life token, so the script ends with the stage.
 */
using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.Fishing;
using Quellor.Game.Fishing.Catch;
using Quellor.Game.Fishing.Drawing;
using Quellor.Game.Fishing.Fight;
using Quellor.Game.Fishing.Scene;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Abilities;
using Quellor.Game.Player.Combat;
using AbilityManager = Quellor.Game.Player.Abilities.AbilityManager;

namespace Quellor.Gallery.Fishing;

/// <summary>
/// The sea's actors at work without the game behind them: arrival, cast, bite, fight, landing, and so on. Arrival ends at 2.6 s, the
/// cast at 4.1, the bite at about 5, the hook is set at 6; the fight lasts until 12, then the fish is landed and the next cast follows.
/// </summary>
public class FightScene : GalleryScene
{
    public override double ShootAt => 9;

    protected virtual int MapIndex => 1;
    protected virtual int FishIndex => 121;
    protected virtual bool FishWins => false;

    public override void Build(UiObject root, GameLoop loop)
    {
        // The tables are static and shared between scenes, so they are loaded only by the first
        // one that needs them. Fish.Manager is asked for a fish later on.
        if (!TsvTableData.IsLoaded) TsvTableData.Load();
        var container = new Container();
        var stage = new FishingStage();
        stage.BindTo(container);
        var shareData = new FishingShareData();
        // The shared data and settings have to be in the container before the stage is injected
        // from it.
        container.BindInstance(shareData).BindInstance(new FishSetting());
        container.Inject(stage);
        loop.Stage.Add(stage);
        root.AddChild(new FishingView(stage, shareData));
        stage.Environment.Initialize(MapIndex, MapIndex);
        FishAsync(stage, shareData).Forget();
    }

    async Task FishAsync(FishingStage stage, FishingShareData shareData)
    {
        var (character, camera) = (stage.Character, stage.Camera);
        await stage.Environment.StartAsync();
        shareData.CharacterData = new FightingCharacterData(9360, new AbilityManager(AbilityOwner.MainCharacter1));
        camera.SetCamera(CameraFlowState.Arrival);
        character.SetupShipArrival();
        // PlayAnimation returns the length of the animation, which makes the wait fit it without a
        // number of its own.
        await Frame.Delay(stage.Ship.PlayAnimation(ShipAnimatorState.Arrival), stage.Life);
        // Goes on to the next fish until Life is cancelled; only a won fight for the fish leaves
        // it by the return. The flag marks the first cast, which is set up differently and is 0.1
        // s shorter.
        for (var isFirst = true; ; isFirst = false)
        {
            var fish = await stage.Environment.CreateGameFishController(new FishData(Fish.Manager.GetItemByIndex(FishIndex)));
            fish.WorldPosition = new(-5, 27);
            // Shared before the fish moves, so that whoever reads the shared data finds the new
            // fish and not the last one.
            shareData.TargetFishController = fish;
            fish.SetFirstMove();
            character.SetupCasting(isFirst);
            camera.SetCamera(CameraFlowState.Casting);
            await Frame.Delay(isFirst ? 1.5 : 1.6, stage.Life);
            camera.SetCamera(CameraFlowState.WaitForHooking);
            await fish.PathMoveToAsync(character.FishTargetPoint.WorldPosition, stage.Life);

            // Stops what runs only during the fight. It is cancelled by hand after the last blow,
            // or through Life if the stage goes away first.
            using var fight = CancellationTokenSource.CreateLinkedTokenSource(stage.Life);
            camera.SetCamera(CameraFlowState.Hooking);
            character.SetupHook();
            shareData.GameSea.PlaySeaFaceFountain(character.RodEndPoint, fish);
            // Runs alongside the script, as does the angler's animation below; both hold the
            // fight's token, since neither is awaited.
            fish.FightingMoveAsync(character.LurePoint.WorldPosition, fight.Token).Forget();
            await Frame.Delay(0.8, stage.Life);
            camera.SetCamera(CameraFlowState.Fighting);
            character.SetupFighting();
            character.PlayFightingAnimationAsync(fight.Token).Forget();
            await FightAsync(stage, shareData, fish);
            // Must come before the outcome is played, or the fish's fighting moves and the
            // angler's animation would go on into the landing or the escape.
            fight.Cancel();

            shareData.GameSea.StopSeaFaceFountain();
            if (FishWins)
            {
                character.Finish();
                character.SetupFailure();
                camera.SetCamera(CameraFlowState.Failure);
                fish.SetupRunaway();
                await Frame.Delay(2, stage.Life);
                // The fish has had two seconds to swim off before it is removed; the ship leaves
                // after that.
                stage.Environment.DespawnFish();
                camera.SetCamera(CameraFlowState.Departure);
                await Frame.Delay(stage.Ship.PlayAnimation(ShipAnimatorState.Departure), stage.Life);
                return;
            }
            fish.SetupLanding();
            character.SetupLandingAndCasting();
            camera.SetCamera(CameraFlowState.Landing);
            // The next cast waits for the landing to finish, so two fish are not handled at once.
            await fish.SetupBeforeSuccessAsync(1, stage.Life);
            character.Finish();
        }
    }

    /// <summary>
    /// Needs four names that stage.Effects knows, one for each skill of the fight; a name may be
    /// repeated.
    /// </summary>
    protected virtual string[] Skills => ["Wide Net", "Thunder Cast", "Anchor Drop", "Falling Star"];
    protected virtual bool SkillsHelpTheAngler => false;

    async Task FightAsync(FishingStage stage, FishingShareData shareData, GameFishController fish)
    {
        var health = new HealthSet(12_500);
        var data = new FightingFishData(12_500, new AbilityManager(AbilityOwner.Enemy), FishType.UniqueBoss);
        shareData.TargetFishFightingData = data;
        fish.TargetHealthGage.Initialize(1, false, false);
        fish.ShowHealthGauge(true);
        // Twelve blows, half a second apart, take six seconds. Four are skills at 2,100 and eight
        // are plain at 480, in all 12,240 of the fish's 12,500 health, so 260 are left and the
        // outcome is decided by FishWins, not by health.
        for (var i = 0; i < 12; i++)
        {
            var isSkill = i % 3 == 2;
            if (isSkill)
            {
                var target = SkillsHelpTheAngler ? stage.Character.CenterPoint : fish.CenterPoint;
                // Skills fall on i = 2, 5, 8 and 11, and the division by three turns these into
                // places 0 to 3.
                stage.Effects[Skills[i / 3]].Spawn(target);
                stage.CameraShake.Shake();
                fish.PlayFlashAnimation();
            }
            data.HealthSet.DecreaseNowHealth(isSkill ? 2100 : 480);
            fish.TargetHealthGage.SetGage(data.HealthSet);
            // The skill test comes first, so i = 5 stays a skill although it also fits the
            // critical rule; critical blows are i = 1 and 9. Only the look of the number changes,
            // not the damage.
            var type = isSkill ? EffectValueType.SkillFishDamage : i % 4 == 1 ? EffectValueType.CriticalDamage : EffectValueType.FishDamage;
            stage.Floaters.Spawn(fish.FloaterPoint.WorldPosition, new FightingEffectData(isSkill ? "2,100" : "480", type, false));
            if (i == 4) data.StateManager.Add(UnitStateType.Stun, 2, 0);
            // The fish strikes back at i = 3 and 8, taking 4,600 of the angler's 9,360 in the
            // first fight. The angler is created once before the loop, so the loss carries over to
            // the next fish.
            if (i % 5 == 3)
            {
                shareData.CharacterData!.HealthSet.DecreaseNowHealth(2300);
                stage.Character.HealthGage.SetGage(shareData.CharacterData.HealthSet);
                stage.Floaters.Spawn(stage.Character.FloaterPoint.WorldPosition, new FightingEffectData("2.3K", EffectValueType.PlayerDamage, false));
            }
            await Frame.Delay(0.5, stage.Life);
        }
    }
}

public sealed class LossScene : FightScene
{
    protected override int MapIndex => 2005;
    protected override bool FishWins => true;
    /// <summary>
    /// The fight ends at about 12 s and the fish flees for two seconds after it, so this catches
    /// the escape before the fish is removed.
    /// </summary>
    public override double ShootAt => 12.6;
}

public sealed class HelpScene : FightScene
{
    protected override string[] Skills => ["Deep Hug", "Ship's Bell", "Shoal Rush", "Deep Hug"];
    /// <summary>
    /// Moves the effects to the angler's centre; the damage to the fish stays the same.
    /// </summary>
    protected override bool SkillsHelpTheAngler => true;
}
