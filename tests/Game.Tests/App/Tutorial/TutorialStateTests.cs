/*
 * Checks which tutorial sign is shown while signs are locked and unlocked, and which sign belongs
 * to a goal. TutorialState is static, so the constructor and Dispose both put it back to an
 * unlocked state without a sign. Between them a subscription writes the shown signs into _shown,
 * in order, and the tests compare that list.
 */
using Quellor.Game.App.Tutorial;
using Quellor.Game.MasterData;
using R3;
using static Quellor.Game.App.Tutorial.TutorialState;
using Sign = Quellor.Game.App.Tutorial.TutorialIndicatorType;

namespace Quellor.Game.Tests.App.Tutorial;

public sealed class TutorialStateTests : IDisposable
{
    readonly List<Sign> _shown = [];
    readonly IDisposable _watch;

    public TutorialStateTests()
    {
        // The lock is lifted first, because a sign may be held back while it is on.
        SetAllowIndicatorChange(true);
        SetTutorialIndicatorType(Sign.None, true);
        // Subscribing delivers the current value at once; Skip(1) drops it, so _shown starts
        // empty.
        _watch = ActivatedIndicatorType.Skip(1).Subscribe(_shown.Add);
    }

    public void Dispose()
    {
        SetAllowIndicatorChange(true);
        SetTutorialIndicatorType(Sign.None, true);
        _watch.Dispose();
    }

    [Fact]
    public void A_locked_sign_stays_until_it_is_let_go_and_then_shows_what_was_asked_for_last()
    {
        SetTutorialIndicatorType(Sign.Mail, false);
        SetAllowIndicatorChange(false);
        SetTutorialIndicatorType(Sign.Gacha, true);
        SetTutorialIndicatorType(Sign.Aquarium, false);
        SetTutorialIndicatorType(Sign.SecretSea, false);
        // The call with true passes the lock and shows Gacha. The two with false wait, and
        // SecretSea replaces Aquarium as the waiting one.
        Assert.Equal((Sign.Gacha, Sign.SecretSea), (ActivatedIndicatorType.CurrentValue, CachedIndicatorTypeWhileLock));
        SetAllowIndicatorChange(true);
        Assert.Equal([Sign.Mail, Sign.Gacha, Sign.SecretSea], _shown);
        Assert.Equal(Sign.None, CachedIndicatorTypeWhileLock);
    }

    [Fact]
    public void A_sign_locked_without_a_new_wish_comes_back_and_the_same_wish_is_heard_twice()
    {
        SetTutorialIndicatorType(Sign.Mail, false);
        SetTutorialIndicatorType(Sign.Mail, false);
        SetAllowIndicatorChange(false);
        SetTutorialIndicatorType(Sign.Gacha, true);
        SetAllowIndicatorChange(true);
        // The last Mail is the sign that was showing when the lock came on; Gacha, shown during
        // the lock, gives way to it.
        Assert.Equal([Sign.Mail, Sign.Mail, Sign.Gacha, Sign.Mail], _shown);
    }

    /// <summary>
    /// Unknown identifiers give None, and case matters: "Artifact" leads to Equipment, but
    /// "artifact" falls back to Gacha.
    /// </summary>
    [Theory]
    [InlineData(TrackingType.OpenUi, "23", Sign.Aquarium)]
    [InlineData(TrackingType.OpenUi, "15", Sign.Acheivement)]
    [InlineData(TrackingType.OpenUi, "99", Sign.None)]
    [InlineData(TrackingType.NormalAbilityUpgrade, "4", Sign.NormalAbility_CriticalDmg)]
    [InlineData(TrackingType.NormalAbilityUpgrade, "7", Sign.None)]
    [InlineData(TrackingType.Gacha, "Artifact", Sign.Equipment)]
    [InlineData(TrackingType.Gacha, "artifact", Sign.Gacha)]
    [InlineData(TrackingType.ProskillUpgrade, "3", Sign.Character)]
    [InlineData(TrackingType.ClearEntryTypeContent, "Normal", Sign.SecretSea)]
    [InlineData(TrackingType.CatchFishCount, "All", Sign.None)]
    public void Each_goal_knows_the_button_that_serves_it(TrackingType tracking, string identifier, Sign sign) =>
        Assert.Equal(sign, TutorialHelper.ConvertToTutorialIndicatorType(tracking, identifier));

    [Fact]
    public void Growth_stands_for_all_its_abilities() => Assert.Equal(65662, (int)Sign.NormalAbility);
}
