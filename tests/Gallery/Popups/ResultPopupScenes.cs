/*
 * Shows the reward popup with varying numbers of items, the result popup with a title, text and
 * three items, and the tournament popup. The derived scenes change only the language or the item
 * count; controllers and parameters come from their base scenes.
 */
using Quellor.Game.App.Texts;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Items;
using Quellor.Game.Player.Views;
using Quellor.Game.Social.League;

namespace Quellor.Gallery.Popups;

public class RewardPopupScene : PopupScene
{
    protected override ViewController View() => new RewardPopupController();

    /// <summary>
    /// Item ids run on from 5000 and the amounts grow as 7i² + 1: four items give 1, 8, 29 and 64,
    /// and the last of fourteen gives 1184. Ids past the item table's end would have no entry, so
    /// keep Count small.
    /// </summary>
    protected override Parameters Parameters() => NavigationHelper.SpawnParam(
        RewardPopupController.RewardPopupParameterKey, new RewardPopupController.RewardPopupParamData([.. Enumerable.Range(0, Count).Select(i => new ItemBase(5000 + i, 7 * i * i + 1))]));

    protected virtual int Count => 4;
}

public sealed class RewardPopupOneChineseScene : RewardPopupScene
{
    protected override string Language => "zh";
    protected override int Count => 1;
}

public sealed class RewardPopupManyScene : RewardPopupScene
{
    protected override int Count => 14;
}

public class ResultPopupScene : PopupScene
{
    protected override ViewController View() => new ResultPopupController();

    /// <summary>
    /// Texts are looked up by key when Build asks for the parameters, after the language has been
    /// set, so the Chinese scene needs no parameters of its own. The 3 fills the description's
    /// placeholder.
    /// </summary>
    protected override Parameters Parameters() => ResultPopupController.With(
        LocalizeHelper.FromName("NAME_EVENT_SKIP_BACK"), LocalizeHelper.FromDescription("DESC_EVENT_SKIP_BACK", 3), new ItemBase(5001, 48_000), new ItemBase(5002, 12), new ItemBase(5007, 3));
}

public sealed class ResultPopupChineseScene : ResultPopupScene
{
    protected override string Language => "zh";
}

public class TournamentPopupScene : PopupScene
{
    protected override ViewController View() => new TournamentPopupController();
}

public sealed class TournamentPopupChineseScene : TournamentPopupScene
{
    protected override string Language => "zh";
}
