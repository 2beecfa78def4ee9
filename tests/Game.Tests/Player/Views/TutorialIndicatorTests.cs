/*
 * Checks when tutorial signs show themselves as the wanted sign changes. The tests put a listener
 * on the stage of a GameLoop, ask for a sign through the static TutorialState, and let the loop
 * run before reading IsShown. The constructor opens the tutorial and allows changes; Dispose
 * clears the wanted sign and ends the tutorial, because that state outlives a test.
 */
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.App.Tutorial;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Views.Indicators;
using Quellor.Simulation;
using Sign = Quellor.Game.App.Tutorial.TutorialIndicatorType;

namespace Quellor.Game.Tests.Player.Views;

public sealed class TutorialIndicatorTests : IDisposable
{
    readonly GameLoop _loop = new();

    public TutorialIndicatorTests()
    {
        TutorialState.InTutorial = true;
        TutorialState.SetAllowIndicatorChange(true);
        TutorialState.SetTutorialIndicatorType(Sign.None, true);
    }

    public void Dispose()
    {
        TutorialState.SetTutorialIndicatorType(Sign.None, true);
        TutorialState.InTutorial = false;
        _loop.Dispose();
    }

    [Fact]
    public void A_plain_sign_answers_to_its_own_name_alone_until_the_tutorial_ends()
    {
        var sign = new TutorialIndicatorListener(8, Sign.Mail);
        _loop.Stage.Add(new UiObject { Components = [sign] });
        Assert.True(Shows(sign, Sign.Mail));
        Assert.False(Shows(sign, Sign.Aquarium));
        // Two signs in one value are not a match, even though Mail is one of them.
        Assert.False(Shows(sign, Sign.Mail | Sign.Gacha));
        Assert.True(Shows(sign, Sign.Mail));

        sign.Activate(Sign.Gacha);
        // A new name hides the sign until that name is asked for.
        Assert.False(sign.IsShown);
        Assert.True(Shows(sign, Sign.Gacha));

        TutorialState.InTutorial = false;
        TutorialState.EndTutorialMsg.OnNext(default);
        Assert.False(sign.IsShown);
        // Once the tutorial has ended, activating brings nothing back.
        sign.Activate();
        Assert.False(sign.IsShown);
    }

    [Fact]
    public void A_door_is_lit_for_all_that_lies_behind_it_while_nothing_lies_over_the_lobby()
    {
        // Blank serves for the pages pushed here, so the test needs no real views.
        Screens.Add(_loop, static _ => new Blank());
        _loop.Step(0);
        NavigationHelper.PushPage(Page.LobbyPage);
        _loop.Run(1);
        var sign = new AdvancedTutorialIndicatorListener(8, Sign.NormalAbility);
        _loop.Stage.Add(new UiObject { Components = [sign] });
        Assert.True(Shows(sign, Sign.NormalAbility_Health));
        Assert.True(Shows(sign, Sign.Character));
        Assert.False(Shows(sign, Sign.ObtainSkill));
        Assert.False(Shows(sign, Sign.None));

        // The last call asked for None, so the sign is lit again before the lobby gets covered.
        Assert.True(Shows(sign, Sign.NormalAbility_Health));
        NavigationHelper.PushPage(ContentType.Shop);
        _loop.Run(1);
        Assert.False(sign.IsShown);
        NavigationHelper.Pop();
        _loop.Run(1);
        // Nothing new has been asked for; uncovering the lobby is enough.
        Assert.True(sign.IsShown);

        TutorialState.InTutorial = false;
        // This listener goes dark on the flag itself, without EndTutorialMsg.
        _loop.Run(0.1);
        Assert.False(sign.IsShown);
    }

    bool Shows(TutorialIndicatorBase sign, Sign wanted)
    {
        TutorialState.SetTutorialIndicatorType(wanted, false);
        _loop.Run(0.1);
        return sign.IsShown;
    }

    sealed class Blank : PageController;
}
