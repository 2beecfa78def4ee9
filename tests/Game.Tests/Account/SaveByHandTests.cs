/*
 * Checks when the next save by hand is allowed, after uploads at various times and with or without
 * a social login.
 */
using Quellor.Engine;
using Quellor.Game.Account;
using Quellor.Game.App.Clocks;
using Quellor.Game.App.Settings;
using Quellor.Game.Server;
using Quellor.Wire;

namespace Quellor.Game.Tests.Account;

public sealed class SaveByHandTests : IDisposable
{
    /// <summary>
    /// The preferences are static and shared, so they are emptied after each case.
    /// </summary>
    public void Dispose() => PrefsFacade.Default.DeleteAll();

    [Theory]
    [InlineData(SocialCredentialType.TapTap, null, 0)]
    [InlineData(SocialCredentialType.TapTap, -5, 15)]
    [InlineData(SocialCredentialType.TapTap, -21, 0)]
    [InlineData(SocialCredentialType.TapTap, 600, 0)] // the clock was wrong then
    [InlineData(SocialCredentialType.None, -5, 0)]
    public void Only_a_save_by_hand_makes_the_next_one_wait(SocialCredentialType login, int? asked, double rest)
    {
        var account = new AuthenticationRepository(PrefsFacade.Default, AuthenticationTokenStorage.Current) { SocialCredentialType = login };
        ConfigHelper.Preferences.SaveDataTime = TimeHelper.UtcNow; // uploads by themselves
        // A save asked for 5 minutes ago leaves 15 to wait, so the pause is 20; after 21 it is
        // over. A time in the future is ignored.
        ConfigHelper.Preferences.SaveAskedTime = asked is { } minutes ? TimeHelper.UtcNow.AddMinutes(minutes) : null;
        var next = new SaveDataToStorageUseCase(account).NextSave;
        // No next time counts as 0. The tolerance of 0.2 minutes covers the time that passes
        // during the test.
        Assert.Equal(rest, next is { } time ? (time - TimeHelper.Now).TotalMinutes : 0, 0.2);
    }
}
