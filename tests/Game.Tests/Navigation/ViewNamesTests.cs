/*
 * Registers the game's views, looks up the names by which views are opened, and fails on a
 * concrete PopupController in the game's assembly whose type was not found that way.
 */
using Quellor.Engine.Templates;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Start;

namespace Quellor.Game.Tests.Navigation;

public class ViewNamesTests
{
    /// <summary>A view under any other name is one that nobody can open.</summary>
    [Fact]
    public void Every_popup_stands_under_a_name_by_which_it_is_opened()
    {
        GameStart.RegisterViews();
        var names = Enum.GetNames<Popup>().Concat(Enum.GetNames<ContentType>().SelectMany(content => new[] { $"{content}Popup", $"{content}SidePopup" })).Concat(["SaveUsSkipPopup", "RewardPopup"]);
        // A name without a view gives null, which OfType drops.
        var opened = names.Select(name => Resources.Find($"View/{name}")?.Copy().GetType()).OfType<Type>();
        var views = typeof(GameStart).Assembly.GetTypes().Where(type => type is { IsAbstract: false } && type.IsAssignableTo(typeof(PopupController)));
        Assert.Empty(views.Except(opened));
    }
}
