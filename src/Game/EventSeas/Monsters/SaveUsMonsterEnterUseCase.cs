using Quellor.Game.App;
using Quellor.Game.Navigation;

namespace Quellor.Game.EventSeas.Monsters;

/// <summary>Sets sail for a monster: its stage is the one that is chosen on its page.</summary>
public sealed class SaveUsMonsterEnterUseCase(EventEnteringUseCase enter) : IUseCase
{
    const int Fee = 1;

    public async Task<bool> Execute(SaveUsBaseViewModel monster)
    {
        if (monster.HasExpired || !await enter.ExecuteAsync(monster.GameMode, monster.ChosenStage, null, monster.Ticket, Fee)) return false;
        await NavigationHelper.PushPageAsync(Page.SaveUsModePage);
        return true;
    }
}
