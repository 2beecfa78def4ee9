/*
 * Lets the player spend several tickets at once on the current stage of one monster. Open hands
 * the view model over as a navigation parameter, OnPrepareAsync takes it out, and the base popup
 * then works through the overrides here. The preview comes from the use case's static RewardsOf,
 * while Skip runs the use case itself and returns what it gave.
 */
using Quellor.Art.Ui;
using Quellor.Engine.Injection;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Items;
using Quellor.Game.Ui.Views;

namespace Quellor.Game.EventSeas.Monsters;

/// <summary>Each ticket wins the chosen stage once more.</summary>
public sealed class SaveUsSkipPopupController : SkipPopupController
{
    const string MonsterParamKey = "monster";

    [Inject] readonly SaveUsMonsterSkipUseCase _skip = null!;

    SaveUsBaseViewModel _monster = null!;

    protected override StatusBarOption StatusBarOption => StatusBarOption.CurrenciesOnly(_monster.Token, CurrencyType.VeskoCoin);
    protected override string ExplainTerm => "DESC_MONSTER_SKIP";
    protected override CurrencyType Ticket => _monster.Ticket;
    protected override int Most => _monster.Tickets;

    public static void Open(SaveUsBaseViewModel monster) =>
        NavigationHelper.PushPopup("SaveUsSkipPopup", NavigationHelper.SpawnParam(MonsterParamKey, monster));

    protected override Task OnPrepareAsync(Parameters parameters)
    {
        // Has to come before Choose and the base call, since the ticket, the limit and the status
        // bar are read from _monster. Without the parameter the popup refuses to open.
        _monster = parameters.GetValue<SaveUsBaseViewModel>(MonsterParamKey) ?? throw new NavigationException("Which monster?");
        Choose(1);
        return base.OnPrepareAsync(parameters);
    }

    protected override IReadOnlyList<Reward> RewardsOf(int count) => TrayRewards.Of(SaveUsMonsterSkipUseCase.RewardsOf(_monster.GetCurrentStageModel(), count), "A");

    protected override IReadOnlyList<ItemBase> Skip(int count) => _skip.Execute(_monster, count);
}
