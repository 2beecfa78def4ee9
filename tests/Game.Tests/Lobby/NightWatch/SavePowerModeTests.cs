/*
 * Puts a SavePowerModeController among the system views and checks what starts and ends the watch
 * and how its battery signs read. NavigationHelper starts it, and Escape or a newly pushed popup
 * ends it. The state is read from ConfigHelper and from the pace that AppHelper announces, both
 * static.
 */
using Quellor.Engine.Input;
using Quellor.Game.App;
using Quellor.Game.App.Settings;
using Quellor.Game.Lobby.NightWatch;
using Quellor.Game.Navigation;
using Quellor.Game.Tests.Navigation;

namespace Quellor.Game.Tests.Lobby.NightWatch;

public sealed class SavePowerModeTests : IDisposable
{
    readonly NavigatorRig _rig = new();
    readonly SavePowerModeController _watch = new();
    /// <summary>
    /// The last pace heard: 3 during the watch, 1 after it and until anything is announced.
    /// </summary>
    int _drawEvery = 1;

    public SavePowerModeTests()
    {
        AppHelper.DrawingPaced += NotePace;
        _rig.Navigation.SystemViewGroup.AddChild(_watch);
    }

    public void Dispose()
    {
        // The event is static and would otherwise go on calling this instance during later tests.
        AppHelper.DrawingPaced -= NotePace;
        _rig.Dispose();
        // Runs after each test, so none hands a running watch on to the next.
        Assert.False(ConfigHelper.OnSavePower);
    }

    [Fact]
    public async Task Escape_ends_the_watch_and_leaves_the_view_behind_alone()
    {
        await _rig.Push("LobbyPage");
        await _rig.Push("ShopPopup");
        NavigationHelper.VisibleSavePower(true);
        _rig.Loop.Run(1);
        Assert.Equal((true, 3), (ConfigHelper.OnSavePower, _drawEvery));

        _rig.Loop.Keys.Press(Key.Escape, false, false);
        _rig.Loop.Run(1);
        Assert.Equal((false, 1, false), (ConfigHelper.OnSavePower, _drawEvery, _watch.Active));
        Assert.Equal("ShopPopup", _rig.Navigation.GetTopViewName());
    }

    [Fact]
    public async Task A_question_ends_the_watch()
    {
        await _rig.Push("LobbyPage");
        NavigationHelper.VisibleSavePower(true);
        _rig.Loop.Run(1);
        await _rig.Push("ConnectionPopup");
        Assert.False(ConfigHelper.OnSavePower);
    }

    /// <summary>
    /// 12.5 becomes 12 and 99.5 becomes 100, which fits rounding to the nearest with halves going
    /// to the even number, but not cutting off. The charging sign is dropped at 100, and a level of
    /// -1 stays -1 without the sign.
    /// </summary>
    [Theory]
    [InlineData(0.125f, true, 12, true)]
    [InlineData(0.995f, true, 100, false)]
    [InlineData(0.5f, false, 50, false)]
    [InlineData(-1, true, -1, false)]
    public void The_battery_is_told_in_whole_parts(float level, bool isCharging, int percent, bool showsCharging)
    {
        _watch.Signs.Battery = () => (level, isCharging);
        _watch.Signs.Look();
        Assert.Equal((percent, showsCharging), (_watch.Signs.Percent, _watch.Signs.IsCharging));
    }

    void NotePace(int frames) => _drawEvery = frames;
}
