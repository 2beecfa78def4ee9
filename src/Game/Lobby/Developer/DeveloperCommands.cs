using System.Globalization;
using Quellor.Engine;
using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Game.App.Settings;
using Quellor.Game.Aquarium;
using Quellor.Game.Aquarium.Cabin;
using Quellor.Game.Aquarium.Grand;
using Quellor.Game.EventSeas.Monsters;
using Quellor.Game.Fishing.Catch;
using Quellor.Game.Fishing.Progress;
using Quellor.Game.Foundation;
using Quellor.Game.Growth.Character;
using Quellor.Game.Lobby.Contents;
using Quellor.Game.Lobby.Missions;
using Quellor.Game.MasterData;
using Quellor.Game.Player;
using Quellor.Game.Player.Items;
using Quellor.Game.Player.Views.Confirm;
using Quellor.Game.Save;
using Quellor.Game.Shop;
using Quellor.Game.Shop.Cards;
using Quellor.Game.Social.Chat;
using Quellor.Game.Social.Rooms;
using Quellor.Wire;

namespace Quellor.Game.Lobby.Developer;

/// <summary>Short cuts for whoever works on the game: a word and its number.</summary>
public sealed class DeveloperCommands(AccountViewModel accountViewModel, ItemViewModel itemViewModel, ProgressViewModel progressViewModel, ViewContentManager contents, Container container)
{
    public static IReadOnlyList<string> Words { get; } =
    [
        "Exp", "Currency", "MapToLastStage", "GameAccelerate", "OpenContents", "WearDown", "MaxNormalAbilityLevelUp", "Item", "UnlockFish", "NextDay", "AquariumHours", "UnlockChat", "FakeOrder", "Offline", "SavingPot", "UnlockNewActivity",
        .. GameCommands.Words, .. ShopCommands.Words, .. TaskCommands.Words,
    ];

    public void Execute(string line)
    {
        var words = line.Split(' ');
        switch (words[0])
        {
            case "Exp" when TryRead(words, out var amount):
                accountViewModel.IncreaseExp(Math.Truncate(amount));
                break;
            case "Currency" when TryRead(words, out var amount):
                foreach (var currency in itemViewModel.Currencies.Keys) itemViewModel.VariateCurrency(currency, amount);
                break;
            case "Item" when TryRead(words, out var globalIndex):
                var item = new ItemBase((int)globalIndex, new CommandLine(line).Number(2, 1));
                container.Resolve<GetItemUseCase>().Execute(item);
                ConfirmPopupController.Open(new(ConfirmType.ReceiveItems, new ReceiveItemsParameter(item)));
                break;
            case "AquariumHours" when TryRead(words, out var hours):
                foreach (var aquarium in (AquariumViewModelBase[])[container.Resolve<AquariumViewModel>(), container.Resolve<NewAquariumViewModel>()]) aquarium.PassTime(hours * 3600);
                break;
            case "MapToLastStage":
                var map = Map.Manager.GetItemByIndex(new CommandLine(line).Number(1, progressViewModel.HighestMap));
                progressViewModel.GotoNormalModeSpecificStage(map.Index, map.StageAmount, 1);
                break;
            case "MaxNormalAbilityLevelUp":
                container.Resolve<CharacterViewModel>().RaiseAllToMaxLevel();
                break;
            case "UnlockFish":
                if (int.TryParse(words.ElementAtOrDefault(1), CultureInfo.InvariantCulture, out var kinds)) container.Resolve<FishViewModel>().GMUnlockFishes(kinds);
                else Log.Error(nameof(DeveloperCommands), "Unable to parse the input as an integer.");
                break;
            case "NextDay":
                container.Resolve<TimeManager>().Refresh(RefreshDurationType.Daily);
                break;
            case "WearDown":
                // One more blow, and each great monster gives in.
                foreach (var stage in SaveUsStartup.MonstersOf(container).SelectMany(monster => monster.Stages)) stage.TotalDamage = stage.MaxHealth - 1;
                break;
            case "GameAccelerate":
                ConfigHelper.GameAccelerate = !ConfigHelper.GameAccelerate;
                Util.Accelerate(ConfigHelper.GameAccelerate);
                break;
            case "UnlockNewActivity":
                GMSettings.gmNewActivity = true;
                container.Resolve<AchievementViewModel>().StateHasChanged(true);
                break;
            case "SavingPot" when TryRead(words, out var coins):
                container.Resolve<SavingPotAndVIPController>().UpLoadSaveInfo((int)coins);
                break;
            case "Offline":
                container.TryResolve<NotificationController>()?.SendMessageAsync(words[0]).Forget();
                break;
            case "UnlockChat":
                container.Resolve<ChatViewModel>().IsAboard.Value = true;
                break;
            case "FakeOrder" when words.Length > 1:
                FakeOrderAsync(words[1]).Forget();
                break;
            case "OpenContents":
                foreach (var content in Enum.GetValues<ContentType>()) contents.SetOpenState(content, true);
                break;
            case var word when GameCommands.Words.Contains(word):
                container.Instantiate<GameCommands>().Execute(new(line));
                break;
            case var word when ShopCommands.Words.Contains(word):
                container.Instantiate<ShopCommands>().Execute(new(line));
                break;
            case var word when TaskCommands.Words.Contains(word):
                container.Instantiate<TaskCommands>().Execute(new(line));
                break;
        }
    }

    async Task FakeOrderAsync(string productId)
    {
        var answer = await container.Resolve<IOrderService>().FakeOrder(accountViewModel.AccountData.AccountID, productId);
        if (answer.StatusCode != ServiceStatusCode.Ok) Log.Error(nameof(DeveloperCommands), $"FakeOrder Failed {productId}: {answer.StatusCode}");
        await container.Resolve<ShopViewModel>().CheckOrdersAsync();
    }

    static bool TryRead(string[] words, out double number)
    {
        number = 0;
        if (words.Length < 2) return false;
        if (double.TryParse(words[1], CultureInfo.InvariantCulture, out number) && double.IsFinite(number)) return true;
        Log.Error(nameof(DeveloperCommands), "invalid GM command!");
        return false;
    }
}
