/*
 * Walks the first season pass through levels, late purchase and a new visit, and counts what is
 * ready at each point. Reach raises the account's level, which opens steps; the static unlock
 * state in ConfigHelper opens the premium side. What was received is kept with the visit, so it
 * must hold even while the pass isn't known to be bought.
 */
using Quellor.Game.App.Settings;
using Quellor.Game.MasterData;
using Quellor.Game.Player;
using Quellor.Game.Save.Records;
using Quellor.Game.Shop.Passes;
using Quellor.Game.Tests.Lobby;

namespace Quellor.Game.Tests.Shop;

public sealed class SeasonPassTests : IDisposable
{
    readonly Visit _visit = new();

    SeasonPassViewModel Passes => _visit.Get<SeasonPassViewModel>();
    SeasonPass First => Passes.Passes[0];

    public void Dispose()
    {
        ConfigHelper.ResetGameSystemUnlockState();
        _visit.Dispose();
    }

    [Fact]
    public void Each_reward_comes_once_also_to_those_who_buy_late_and_whose_pass_is_forgotten_for_a_while()
    {
        Assert.Equal(0, Passes.CountReady(First));
        Reach(20);
        Assert.Equal(2, Passes.CountReady(First));
        Assert.Empty(Passes.Receive(First.Steps[0], isPremium: true));
        Assert.Single(Passes.Receive(First.Steps[0], isPremium: false));

        ConfigHelper.SetUnlockStateGameSystem(GameSystem.SeasonPass1, true);
        // One of the two free rewards is taken, and both premium ones have opened: 1 + 2 = 3.
        Assert.Equal(3, Passes.CountReady(First));
        Assert.NotEmpty(Passes.ReceiveAll(First));

        // A visit begins without knowing what was bought.
        ConfigHelper.ResetGameSystemUnlockState();
        _visit.ComeBack();
        // Received must win over locked, or the reward could come again once the pass is known.
        Assert.Equal(RewardReceiveState.Received, Passes.StateOf(First.Steps[0], isPremium: true));
        ConfigHelper.SetUnlockStateGameSystem(GameSystem.SeasonPass1, true);
        Assert.Empty(Passes.ReceiveAll(First));
        Assert.Equal(0, Passes.CountReady(First));
    }

    void Reach(int level)
    {
        // Feeds the account just what the present level still asks for, read anew each round,
        // until the level is reached.
        var account = _visit.Get<AccountViewModel>();
        while (account.AccountData.Level < level) account.IncreaseExp(account.RequireExp);
    }
}
