/*
 * Checks how AudioHelper's switches for music, effects and all sound act on what is playing and on
 * what is asked for meanwhile. AudioHelper and AudioManager.Current are static, so each test gets
 * a new manager fed with empty streams, and Dispose turns the switches on again and removes the
 * manager.
 */
using Quellor.Engine.Loop;
using Quellor.Engine.Sound;
using Quellor.Engine.Templates;
using Quellor.Game.App.Sounds;

namespace Quellor.Game.Tests.App;

public sealed class AudioSwitchTests : IDisposable
{
    readonly GameLoop _loop = new();

    public AudioSwitchTests()
    {
        AudioManager.Current = new AudioManager(Path.Combine(Resources.Folder, "sounds"), _ => new MemoryStream());
        // The last music played is remembered statically, and a title left over from another test
        // would keep the same one from starting.
        AudioHelper.SetLastPlayedBgm(Bgm.None);
    }

    public void Dispose()
    {
        (AudioHelper.IsActive, AudioHelper.IsBgmActive, AudioHelper.IsFxActive) = (true, true, true);
        AudioHelper.StopBusAll();
        AudioManager.Current!.Dispose();
        _loop.Dispose();
        AudioManager.Current = null;
    }

    [Fact]
    public void Music_that_is_switched_on_again_goes_on_with_what_was_playing()
    {
        AudioHelper.Play(Bgm.BGM_TITLE);
        AudioHelper.IsBgmActive = false;
        // Asked for while music is off, this neither sounds nor replaces the title music, which is
        // what comes back below.
        AudioHelper.Play(Bgm.BGM_STORE);
        Assert.Equal((false, false), (Plays(Bgm.BGM_TITLE), Plays(Bgm.BGM_STORE)));
        _loop.Step(0.1);
        AudioHelper.IsBgmActive = true;
        Assert.Equal((true, false), (Plays(Bgm.BGM_TITLE), Plays(Bgm.BGM_STORE)));

        // Stopped by name it counts as played, stopped with its bus it doesn't.
        AudioHelper.Stop(Bgm.BGM_TITLE);
        AudioHelper.Play(Bgm.BGM_TITLE);
        Assert.False(Plays(Bgm.BGM_TITLE));
        AudioHelper.StopBus(Bus.bgm);
        _loop.Step(0.1);
        AudioHelper.Play(Bgm.BGM_TITLE);
        Assert.True(Plays(Bgm.BGM_TITLE));
    }

    [Fact]
    public void Effects_have_a_switch_of_their_own()
    {
        AudioHelper.IsFxActive = false;
        AudioHelper.Play(Fx.EFFECT_BUTTON_ERROR);
        Assert.False(AudioHelper.IsPlayingSound(nameof(Fx.EFFECT_BUTTON_ERROR)));
        AudioHelper.IsFxActive = true;
        AudioHelper.Play(Fx.EFFECT_BUTTON_ERROR);
        Assert.True(AudioHelper.IsPlayingSound(nameof(Fx.EFFECT_BUTTON_ERROR)));
        // The general switch also silences an effect that is already playing, although the
        // effects' own switch is still on.
        AudioHelper.IsActive = false;
        Assert.False(AudioHelper.IsPlayingSound(nameof(Fx.EFFECT_BUTTON_ERROR)));
    }

    static bool Plays(Bgm bgm) => AudioHelper.IsPlayingSound($"{bgm}");
}
