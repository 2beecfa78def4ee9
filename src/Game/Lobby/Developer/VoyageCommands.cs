/*
 * Maps command words to jumps in experience, currencies, items, aquarium time, maps, fish and
 * monsters. Commands that begin with an amount go through WithAmount, which runs them only with a
 * finite number. Items pass on to Give, which hands them over and then shows them. Bad amounts are
 * logged, whereas a bad later argument throws from CommandLine.
 */
using System.Globalization;
using Quellor.Engine;
using Quellor.Engine.Injection;
using Quellor.Game.App.Settings;
using Quellor.Game.Aquarium;
using Quellor.Game.Aquarium.Cabin;
using Quellor.Game.Aquarium.Grand;
using Quellor.Game.EventSeas.Monsters;
using Quellor.Game.Fishing.Catch;
using Quellor.Game.Fishing.Progress;
using Quellor.Game.Foundation;
using Quellor.Game.Growth.Character;
using Quellor.Game.MasterData;
using Quellor.Game.Player;
using Quellor.Game.Player.Items;
using Quellor.Game.Player.Views.Confirm;
using Quellor.Game.Save;

namespace Quellor.Game.Lobby.Developer;

/// <summary>What a player would sail a long time for.</summary>
sealed class VoyageCommands(AccountViewModel account, ItemViewModel items, ProgressViewModel progress, FishViewModel fishes, Container container)
{
    /// <summary>
    /// Item cuts its index to a whole number, and its count is 1 if left out. The count is read
    /// before Give is called, so a malformed one gives nothing.
    /// </summary>
    public Dictionary<string, Action<CommandLine>> All => new()
    {
        ["Exp"] = line => WithAmount(line, amount => account.IncreaseExp(Math.Truncate(amount))),
        ["Currency"] = line => WithAmount(line, amount =>
        {
            foreach (var currency in items.Currencies.Keys) items.VariateCurrency(currency, amount);
        }),
        ["Item"] = line => WithAmount(line, globalIndex => Give(new ItemBase((int)globalIndex, line.Number(2, 1)))),
        ["AquariumHours"] = line => WithAmount(line, hours =>
        {
            // Hours become seconds: 1.5 passes 5400 in both aquariums.
            foreach (var aquarium in (AquariumViewModelBase[])[container.Resolve<AquariumViewModel>(), container.Resolve<NewAquariumViewModel>()]) aquarium.PassTime(hours * 3600);
        }),
        ["MapToLastStage"] = line =>
        {
            // Without an argument it is the highest map reached. The stage is that map's
            // StageAmount.
            var map = Map.Manager.GetItemByIndex(line.Number(1, progress.HighestMap));
            progress.GotoNormalModeSpecificStage(map.Index, map.StageAmount, 1);
        },
        ["MaxNormalAbilityLevelUp"] = _ => container.Resolve<CharacterViewModel>().RaiseAllToMaxLevel(),
        ["UnlockFish"] = line =>
        {
            // A missing argument and one that isn't a whole number end in the same log entry;
            // neither throws.
            if (line.Has(1) && int.TryParse(line.Text(1), CultureInfo.InvariantCulture, out var kinds)) fishes.GMUnlockFishes(kinds);
            else Log.Error(nameof(DeveloperCommands), "Unable to parse the input as an integer.");
        },
        ["NextDay"] = _ => container.Resolve<TimeManager>().Refresh(RefreshDurationType.Daily),
        // One more blow, and each great monster gives in.
        ["WearDown"] = _ =>
        {
            // Sets the damage and doesn't add to it: with a MaxHealth of 500 it becomes 499,
            // whatever it was before.
            foreach (var stage in SaveUsStartup.MonstersOf(container).SelectMany(monster => monster.Stages)) stage.TotalDamage = stage.MaxHealth - 1;
        },
        ["GameAccelerate"] = _ =>
        {
            // Each call switches to the other state. The setting is turned first, because the next
            // line passes on its new value.
            ConfigHelper.GameAccelerate = !ConfigHelper.GameAccelerate;
            Util.Accelerate(ConfigHelper.GameAccelerate);
        },
    };

    void Give(ItemBase item)
    {
        container.Resolve<GetItemUseCase>().Execute(item);
        ConfirmPopupController.Open(new(ConfirmType.ReceiveItems, new ReceiveItemsParameter(item)));
    }

    static void WithAmount(CommandLine line, Action<double> run)
    {
        // A word without an amount does nothing and logs nothing.
        if (!line.Has(1)) return;
        // TryParse also accepts "NaN" and "Infinity", which would spoil every sum they enter;
        // IsFinite sends them to the error. The decimal sign is a point in any language of the
        // system.
        if (double.TryParse(line.Text(1), CultureInfo.InvariantCulture, out var amount) && double.IsFinite(amount)) run(amount);
        else Log.Error(nameof(DeveloperCommands), "invalid GM command!");
    }
}
