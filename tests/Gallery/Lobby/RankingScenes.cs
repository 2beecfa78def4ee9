/*
 * Opens the ranking popup in a lobby whose boards are answered by Scoreboard. Build makes the
 * game, lets Prepare adjust the scoreboard and then starts ShowAsync, so the adjustments are in
 * place before the popup can ask for rows.
 */
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.Navigation;
using Quellor.Game.Social.League;

namespace Quellor.Gallery.Lobby;

public class RankingScene : GalleryScene
{
    public override double ShootAt => 2;

    protected virtual string Language => "en";
    protected virtual int Board => 3;

    public override void Build(UiObject root, GameLoop loop)
    {
        var game = new LobbyGame(loop, Language);
        Prepare(game.League);
        ShowAsync().Forget();
    }

    protected virtual void Prepare(Scoreboard league) { }

    async Task ShowAsync()
    {
        var popup = await NavigationHelper.PushPopupAsync("RankingPopup");
        var kinds = new List<LeaderboardTypeCellView>();
        popup!.GetInChildren<LeaderboardSelectSubView>()!.GetAllInChildren(kinds);
        // Board is a zero-based position among the cells found in the popup, not a leaderboard
        // type; one past the last cell throws.
        kinds[Board].ToSelectableCellModel!.ValueChange();
    }
}

public sealed class RankingChineseScene : RankingScene
{
    protected override string Language => "zh";
    protected override int Board => 0;

    /// <summary>
    /// Zero makes Scoreboard send no score of the player's own.
    /// </summary>
    protected override void Prepare(Scoreboard league) => league.OwnPlace = 0;
}

/// <summary>The player is among those shown.</summary>
public sealed class RankingOwnPlaceScene : RankingScene
{
    protected override int Board => 1;

    /// <summary>
    /// Within the default 100 rows, so the player's row stands in the list as well; the default
    /// place, 214, lies beyond it.
    /// </summary>
    protected override void Prepare(Scoreboard league) => league.OwnPlace = 50;
}

public sealed class RankingEmptyScene : RankingScene
{
    protected override void Prepare(Scoreboard league) => (league.Rows, league.OwnPlace) = (0, 0);
}

public sealed class RankingLostScene : RankingScene
{
    public override bool HoldsFaults => true;

    /// <summary>
    /// Board requests now end in an RpcException, which is why this scene overrides HoldsFaults.
    /// </summary>
    protected override void Prepare(Scoreboard league) => league.IsLost = true;
}
