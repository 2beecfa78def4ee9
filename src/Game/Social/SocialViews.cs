/*
 * Adds the popups for rankings, tournaments, other users and blocked chat users to the view
 * templates in one call.
 */
using Quellor.Game.Navigation;
using Quellor.Game.Social.Chat;
using Quellor.Game.Social.League;

namespace Quellor.Game.Social;

public static class SocialViews
{
    public static void Register()
    {
        ViewTemplates.Add<RankingPopup>();
        ViewTemplates.Add<TournamentPopupController>();
        ViewTemplates.Add<OtherUserPopupController>();
        ViewTemplates.Add<ChatBlockedUserListPopupController>();
    }
}
