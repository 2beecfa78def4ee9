/*
 * Checks that the coins of a letter reach the save exactly once, even when answers get lost or the
 * game dies before saving. A use case asks the mailbox for the items, and LetterOpener pays them
 * through Purse and notes the letter in the CouponBundle, next to the coins. Once that note is
 * saved, PutAwayAsync tells the server to drop the letter and the note is cleared. Until then the
 * server hands the items out again on request, so the note is what prevents a second payment.
 */
using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Game.Lobby.Mail;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Items;
using Quellor.Game.Save;
using Quellor.Game.Save.Records;
using Quellor.Game.Server.Clients;
using Quellor.Game.Storage;
using Quellor.Game.Tests.Save;
using Quellor.Game.Tests.Server;
using Quellor.Wire;

namespace Quellor.Game.Tests.Lobby.Mail;

/// <summary>Letters of a real server, opened into a real save, with the game dying at the worst moments.</summary>
public sealed class LettersTests
{
    const double WelcomeCoins = 100;

    [Fact]
    public void A_letter_is_paid_once_whatever_is_lost_on_the_way() => FrameLoop.Run(async () =>
    {
        await using var device = new TestDevice();
        using var game = new SavedGame();
        await device.EnterAsync("Marlin");
        var box = new MailboxServiceClient(device.Client.CreateSignedInPipe());
        var welcome = (await box.SearchValid(0, 100)).Data!.Single(letter => letter.Group == (int)MailGroup.Common);
        Assert.Null(welcome.ExpiryTime);
        Assert.Equal(welcome.Id, (await box.Search("", new() { Keyword = welcome.Subject })).Data!.Single().Id);

        // The server has handed it out, but nobody heard the answer.
        await box.TakeItems(welcome.Id!);
        // The next answer arrives, and the game dies before it has saved.
        Assert.Single(await OpenAsync(box, device, welcome));
        // The server had handed this letter out before, and does so again because it hasn't been
        // told to put it away.
        Assert.Equal(WelcomeCoins, Coins(game));
        Die(game);
        Assert.Equal(0, Coins(game));
        // Coins and note were lost together, so the letter has to be there still for another try.
        Assert.Contains((await box.SearchValid(0, 100)).Data!, letter => letter.Id == welcome.Id);

        // Now it is saved, but the server isn't told: it still has the letter.
        Assert.Single(await OpenAsync(box, device, welcome));
        game.Restart();
        // A restart without Die keeps the coins, and with them the note of the opened letter.
        Assert.Equal(WelcomeCoins, Coins(game));
        Assert.Contains((await box.SearchValid(0, 100)).Data!, letter => letter.Id == welcome.Id);
        // The server would give the items again, but the saved note makes the opener pay nothing.
        Assert.Empty(await OpenAsync(box, device, welcome));
        Assert.Equal(WelcomeCoins, Coins(game));

        BundleHelper.Initialize();
        // This opener is new and knows the letter only from the save, as after a real start of the
        // game.
        await Opener(box).PutAwayAsync();
        Assert.DoesNotContain((await box.SearchValid(0, 100)).Data!, letter => letter.Id == welcome.Id);
        Assert.Empty(game.Bundle<CouponBundle>().openedLetters);
        // The server has dropped the letter for good, which is why the note of it may go too.
        Assert.Equal(ServiceStatusCode.NotFound, (await box.TakeItems(welcome.Id!)).StatusCode);
    });

    [Fact]
    public void All_letters_of_a_tab_are_taken_also_ones_that_came_after_the_last_look() => FrameLoop.Run(async () =>
    {
        await using var device = new TestDevice();
        using var game = new SavedGame();
        await device.EnterAsync("Marlin");
        var box = new MailboxServiceClient(device.Client.CreateSignedInPipe());
        var takeAll = new MailTakeAllItemsUseCase(box, Opener(box), device.Notices);

        var (success, items) = await takeAll.Execute(MailGroup.Common, held: []);
        Assert.True(success);
        Assert.Equal([(int)CurrencyType.VeskoCoin], items.Select(item => item.ItemGlobalIndex));
        // Nothing is left to take the second time, which counts as an empty result and not as a
        // second payment.
        Assert.Empty((await takeAll.Execute(MailGroup.Common, held: [])).Items);

        Assert.Equal(WelcomeCoins, Coins(game));
        // Taking all covers just the group asked for, so the purchase letter stays untaken.
        Assert.Single((await box.SearchValid(0, 100)).Data!, letter => letter.TakeTime is null && letter.Group == (int)MailGroup.Purchase);
    });

    [Fact]
    public void An_answer_that_comes_after_the_letter_was_put_away_pays_nothing() => FrameLoop.Run(async () =>
    {
        await using var device = new TestDevice();
        using var game = new SavedGame();
        await device.EnterAsync("Marlin");
        var box = new MailboxServiceClient(device.Client.CreateSignedInPipe());
        BundleHelper.Initialize();
        var opener = Opener(box);
        // This answer is fetched first but used last, as if it had been held up on the way.
        var late = await box.TakeAllItems((int)MailGroup.Common, 0);
        var letter = late.Items!.Single().Type!;

        // The letter is paid and noted here. The loop below then waits until the note is gone,
        // which means that the letter was put away.
        Assert.Single(opener.Accept([letter], (await box.TakeItems(letter)).Items, _ => letter));
        while (game.Bundle<CouponBundle>().openedLetters.Count > 0) await Frame.Next();

        // The note can't stop this payment any more, so the opener must know in another way that
        // the letter is done.
        Assert.Empty(opener.Accept([letter], late.Items, item => item.Type!));
        Assert.Equal(WelcomeCoins, Coins(game));
    });

    [Fact]
    public void Letters_of_a_server_that_names_tables_arrive_each_time_and_unknown_items_stay_out() => FrameLoop.Run(async () =>
    {
        await using var device = new TestDevice();
        using var game = new SavedGame();
        var box = Scripted<IMailboxService>.With(new()
        {
            ["TakeAllItems"] = _ => Task.FromResult(new TakeItemsResponse
            {
                Items = [new() { Type = "Currency", Index = 5100, Amount = 3 }, new() { Type = "Currency", Index = (int)CurrencyType.VeskoCoin, Amount = 100 }],
            }),
        });
        // These items carry a table name as their type and no letter id, so the opener has to go
        // by the held ids.
        var takeAll = new MailTakeAllItemsUseCase(box, Opener(box), device.Notices);
        for (var times = 1; times <= 2; times++)
        {
            // Each round holds a letter with another id, so the second isn't taken for the first,
            // and the coins grow from 100 to 200. Index 5100 is no known currency and is left out
            // of the result.
            var (success, items) = await takeAll.Execute(MailGroup.Common, held: [$"letter {times}"]);
            Assert.True(success);
            Assert.Equal([(int)CurrencyType.VeskoCoin], items.Select(item => item.ItemGlobalIndex));
            Assert.Equal(times * 100, Coins(game));
        }
    });

    /// <summary>
    /// The first part names a pattern, and the parts after each bar fill its places. A plus joins
    /// two terms, so {0} becomes "Big fish today · Amber Shallows" and {1} becomes 12. With too few
    /// parts the pattern stays unfilled, and a foreign term or null gives an empty text.
    /// </summary>
    [Theory]
    [InlineData("NAME_MAIL_WELCOME", "Welcome to the harbour")]
    [InlineData("NAME_MAIL_RANK_PRIZE|NAME_RANKING_TYPE_0003+NAME_MAP_0001|12", "Place 12: Big fish today · Amber Shallows")]
    [InlineData("NAME_MAIL_RANK_PRIZE|too few", "Place {1}: {0}")]
    [InlineData("OTHER_TERM", "")]
    [InlineData(null, "")]
    public void A_letter_says_it_in_the_players_language(string? written, string text) => Assert.Equal(text, LetterText.Of(written));

    static async Task<ItemBase[]> OpenAsync(IMailboxService box, TestDevice device, MailDto letter) =>
        (await new MailTakeItemUseCase(box, Opener(box), device.Notices).Execute(letter.Id!)).Items;

    /// <summary>
    /// Each call builds a new opener that reads the opened letters from the current save, so call
    /// it after a restart and not before.
    /// </summary>
    static LetterOpener Opener(IMailboxService box)
    {
        var opened = new OpenedLetterRepository();
        opened.Initialize();
        return new LetterOpener(opened, new GetItemUseCase(new Container().BindInstance<IItemManageable>(new Purse())), box);
    }

    static double Coins(SavedGame game) => game.Bundle<CurrencyBundle>().Load(CurrencyType.VeskoCoin)!.amountValue;

    /// <summary>What wasn't saved is gone.</summary>
    static void Die(SavedGame game)
    {
        // Clearing comes first, because a restart alone would keep the unsaved changes.
        ManagedBundleSystem.Default.Clear();
        game.Restart();
    }

    sealed class Purse : IItemManageable
    {
        public TableName GetTableName() => TableName.Currency;

        /// <summary>
        /// Adds straight to the bundle that Coins reads, and needs the currency to have an entry
        /// there already.
        /// </summary>
        public void VariateItem(ItemBase item) =>
            ManagedBundleSystem.Default.GetBundle<CurrencyBundle>()!.Load((CurrencyType)item.ItemGlobalIndex)!.amountValue += item.ItemAmount;
    }
}
