/*
 * Runs one saving game through the same round of play without end: trips to a monster, or filling
 * and emptying an aquarium tank. Play picks a preparation by name, which sets the game up once and
 * returns the round as a closure over the objects it fetched. Begun goes to the console only after
 * that, so a reader of the output can tell set-up from rounds. Both rounds draw random moments, so
 * a stop from outside can fall at many points.
 */
using Quellor.Engine;
using Quellor.Engine.Loop;
using Quellor.Game.Aquarium.Grand;
using Quellor.Game.EventSeas;
using Quellor.Game.EventSeas.Monsters;
using Quellor.Game.Fishing.Catch;
using Quellor.Game.Foundation;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Abilities;
using Quellor.Game.Player.Items;

namespace Quellor.Simulation;

/// <summary>A visit that never ends by itself. <see cref="PowerCuts"/> ends it, and reads the save.</summary>
static class DarkVisit
{
    public const string Word = "dark", Begun = "begun", Monster = "monster", Tanks = "tanks";
    public const int Tickets = 1_000_000;

    /// <summary>Nobody but these visits brings them into the tanks: as many of one as of the other.</summary>
    public const CurrencyType Marked = CurrencyType.VictorPoint, Counter = CurrencyType.NewCharacterPoint;

    /// <summary>
    /// Game seconds that each wait of the monster round may take, the ways out and home included.
    /// Until gives up silently after that.
    /// </summary>
    const double LongestTrip = 120;

    public static void Play(string place, string folder, int seed, double start)
    {
        // LoneVisit.In compares its folder with this root to choose between the default
        // preferences and a copy of its own, so the root has to be set before a visit is made.
        DataFolder.Root = folder;
        var game = new SimulatedGame(seed, folder: folder, start: start, saves: true);
        Action round = place switch
        {
            Monster => PrepareForMonster(game),
            Tanks => PrepareTanks(game),
            _ => throw new ArgumentException($"There is no power in \"{place}\" that could be cut."),
        };
        Console.WriteLine(Begun);
        while (true) round();
    }

    static Action PrepareForMonster(SimulatedGame game)
    {
        var monster = SaveUsStartup.MonstersOf(game.Scene).First(monster => monster.ContentType == ContentType.SaveUsKraken);
        // Tops up only when fewer than half are left, so a save that is opened again mostly keeps
        // its count: 400,000 becomes 1,000,000, while 600,000 stays.
        if (monster.Tickets < Tickets / 2) game.Get<ICurrencyManageable>().VariateCurrency(monster.Ticket, Tickets - monster.Tickets);
        game.StartFishing();
        game.Run(5);
        return () =>
        {
            monster.ChooseStage(1);
            var abilities = game.Get<ICharacterAbilityManager>().GetAbilities();
            abilities.SetStaticAbilityValue(AbilityType.Health, AbilityAllocator.EnemyBase, 1_000_000_000, AbilityRefType.Number);
            // Taken from the stage chosen above, so it has to follow ChooseStage.
            abilities.SetStaticAbilityValue(AbilityType.AttackDamage, AbilityAllocator.EnemyBase, new(monster.GetCurrentStageModel().MaxHealth / 60), AbilityRefType.Number);
            var entry = game.Get<EventEnteringUseCase>().ExecuteAsync(monster.GameMode, 1, null, monster.Ticket, 1);
            Until(() => entry.IsCompleted);
            var trip = (EventModeManagerBase)game.Manager.CurrentMode;
            // Each look, half a second apart, has a chance of one in 200 to break the trip off
            // before its end.
            Until(() => trip.IsOver || Util.RandomRange(0, 200) == 0);
            trip.MissFish();
            game.Manager.ReturnToNormalModeAsync().Forget();
            Until(() => game.Manager.CurrentMode.Mode == GameMode.Normal);
        };

        // Slowly: between two kills lie few trips, so that one that is lost can't hide behind what they round off.
        void Until(Func<bool> isReached)
        {
            for (var left = LongestTrip; left > 0 && !isReached(); left -= 0.5)
            {
                game.Run(0.5);
                Thread.Sleep(15);
            }
        }
    }

    static Action PrepareTanks(SimulatedGame game)
    {
        var (grand, repository, purse) = (game.Get<NewAquariumViewModel>(), game.Get<NewAquariumRepository>(), game.Get<ICurrencyManageable>());
        var (tank, book) = (grand.Aquariums[0], game.Get<FishViewModel>());
        // Only a save whose tank is still closed needs this. Later visits to the same folder find
        // it open.
        if (!tank.IsOpen)
        {
            purse.VariateCurrency(CurrencyType.EnergyOfLife, 1e9);
            game.Get<NewAquariumUnlockUseCase>().Execute(tank);
            foreach (var row in Fish.Manager.Take(6))
            {
                book.CatchFish(new IngameFishData(book.GetFish(row.Index)!, 1));
                grand.AssignFishInAquarium(tank.Index, row.Index);
            }
        }
        return () =>
        {
            var place = Util.RandomRange(0, tank.Fishes.Count);
            if (tank.PlaceOf(place).itemAmount <= 0) Bring(amount => repository.Update(new NewAquariumProduceFishRewardDto(tank.Index, place, (int)Marked, amount)));
            if (!tank.IsPileFull) Bring(amount => repository.Update(new NewAquariumProduceObjectRewardDto(tank.Index, (int)Marked, amount)));
            game.Run(Util.RandomRange(0f, 3f));
            // One place is collected each round, but the pile in only about one round of three, so
            // it can grow over several rounds.
            game.Get<NewAquariumObtainFishRewardUseCase>().Execute(tank, Util.RandomRange(0, tank.Fishes.Count));
            if (Util.RandomRange(0, 3) == 0) game.Get<NewAquariumObtainMainObjectRewardUseCase>().Execute(tank);
            game.Run(Util.RandomRange(0f, 3f));
        };

        // Puts a random amount from 1 to 9 into the tank and adds the same to Counter, with no
        // game step between the two. If 7 Marked go in, Counter grows by 7.
        void Bring(Action<int> bring)
        {
            var amount = Util.RandomRange(1, 10);
            bring(amount);
            purse.VariateCurrency(Counter, amount);
        }
    }
}
