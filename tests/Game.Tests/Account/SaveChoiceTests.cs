using Quellor.Game.Account.Title;
using Quellor.Game.Save;
using static Quellor.Game.Account.Title.SaveChoice;
using static Quellor.Game.Save.CloudCopyState;

namespace Quellor.Game.Tests.Account;

public sealed class SaveChoiceTests
{
    static readonly DateTime Day = new(2026, 3, 1, 12, 0, 0, DateTimeKind.Utc);

    // Of the local save: f all files, o the account's own, p progress not behind. "at": days from the last upload to the
    // copy's time, none when nothing was uploaded yet.
    [Theory]
    [InlineData(Unknown, "fop", 0, false, AskAgain)]
    [InlineData(Unknown, "", null, false, AskAgain)]
    [InlineData(None, "fop", null, false, KeepLocal)]
    [InlineData(None, "", null, false, KeepLocal)]
    [InlineData(Unreadable, "fo", null, false, OfferLocal)]
    [InlineData(Unreadable, "fp", 0, false, Stuck)]
    [InlineData(Unreadable, "op", 0, false, Stuck)]
    [InlineData(Good, "fp", 0, true, TakeCopy)] // further, but another player's
    [InlineData(Good, "fop", null, true, KeepLocalAsUploaded)]
    [InlineData(Good, "fop", 1, true, KeepLocalAsUploaded)]
    [InlineData(Good, "fop", 0, false, KeepLocal)]
    [InlineData(Good, "fop", -1, false, KeepLocal)]
    [InlineData(Good, "fop", 1, false, OfferCopy)]
    [InlineData(Good, "fop", null, false, TakeCopy)]
    [InlineData(Good, "fo", 0, true, TakeCopy)]
    [InlineData(Good, "op", 0, true, TakeCopy)]
    public void The_first_rule_that_fits_decides(CloudCopyState copy, string local, int? at, bool isOurs, SaveChoice expected)
    {
        var save = new LocalSave(local.Contains('f'), local.Contains('o'), local.Contains('p'), at is null ? null : Day);
        Assert.Equal(expected, save.Against(copy, Day.AddDays(at ?? 0), isOurs));
    }
}
