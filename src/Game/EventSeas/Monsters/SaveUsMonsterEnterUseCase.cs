/*
 * Starts a trip for one ticket: shows a card with the monster's sea and stage, lets
 * EventEnteringUseCase enter, and then opens the trip's page or reports the failure.
 */
using Quellor.Art.Core;
using Quellor.Game.App;
using Quellor.Game.App.Texts;
using Quellor.Game.Navigation;

namespace Quellor.Game.EventSeas.Monsters;

/// <summary>Sets sail for a monster: its stage is the one that is chosen on its page.</summary>
public sealed class SaveUsMonsterEnterUseCase(EventEnteringUseCase enter) : IUseCase
{
    const int Fee = 1;

    public async Task Execute(SaveUsBaseViewModel monster)
    {
        var look = MonsterLook.Of(monster);
        // Shown before the wait below, so the player has something to see while entering goes on.
        TicketView.Show(
            SeaCards.Of(monster.GameMode), look.Sign, look.Water.Lift(0.25f), LocalizeHelper.FromName(EventWaters.MapOf(monster.GameMode).NameIndex), LocalizeHelper.FromDescription("DESC_PHASE", monster.ChosenStage));
        // The page is pushed only after entering succeeded, because it finds its monster by the
        // mode that is running.
        if (await enter.ExecuteAsync(monster.GameMode, monster.ChosenStage, null, monster.Ticket, Fee)) await NavigationHelper.PushPageAsync(Page.SaveUsModePage);
        else NavigationHelper.PushToastMessage(LocalizeHelper.FromDescription("DESC_EVENT_ENTER_FAILED"));
    }
}
