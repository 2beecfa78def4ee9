/*
 * Holds the switches that music and effects ask before they start, and stops or mutes what plays.
 * HasBgm and HasFx join the overall switch with that of their kind. Stops and mutes go to Audio
 * whatever the switches say, and do nothing while it is null. _lastPlayedBgm is shared with the
 * starting side, where Play skips music equal to it.
 */
namespace Quellor.Game.App.Sounds;

// What stops and mutes. Of what is switched off nothing starts.
public static partial class AudioHelper
{
    static bool _isActive = true, _isBgmActive = true, _isFxActive = true;

    static bool HasBgm => _isActive && _isBgmActive;
    static bool HasFx => _isActive && _isFxActive;

    /// <summary>All sound.</summary>
    public static bool IsActive
    {
        get => _isActive;
        set
        {
            _isActive = value;
            if (value) Play_Button();
            else Audio?.StopAll();
        }
    }

    /// <summary>Switched on again, the music that was playing starts anew.</summary>
    public static bool IsBgmActive
    {
        get => _isBgmActive;
        set
        {
            // Set before Start, which returns early while HasBgm is false. Start is called
            // directly because Play would ignore a request for _lastPlayedBgm.
            _isBgmActive = value;
            if (value) Start(_lastPlayedBgm, 0);
            else Audio?.StopBus(nameof(Bus.bgm));
        }
    }

    public static bool IsFxActive
    {
        get => _isFxActive;
        set
        {
            _isFxActive = value;
            if (value) Play_Button();
            else Audio?.StopBus(nameof(Bus.fx));
        }
    }

    public static bool IsPlayingSound(string name) => Audio?.IsPlaying(name) == true;

    /// <summary>The next request for it does nothing, as if it played already.</summary>
    public static void SetLastPlayedBgm(Bgm bgm) => _lastPlayedBgm = bgm;

    public static void Stop(Bgm bgm) => Audio?.Stop(bgm.ToString());

    public static void Stop(Fx fx) => StopToStringCombine(fx.ToString());

    public static void StopToStringCombine(string name) => Audio?.Stop(name);

    public static void StopBus(Bus bus)
    {
        // Forgotten, so that a later Play of the same music starts it. The IsBgmActive switch
        // stops the bus without this and so can bring the music back.
        if (bus == Bus.bgm) _lastPlayedBgm = Bgm.None;
        Audio?.StopBus(bus.ToString());
    }

    public static void StopBusAll()
    {
        StopBus(Bus.bgm);
        StopBus(Bus.fx);
    }

    public static void Mute(Bgm bgm, bool mute = true) => Audio?.Mute(bgm.ToString(), mute);

    public static void Mute(Fx fx, bool mute = true) => Audio?.Mute(fx.ToString(), mute);

    public static void MuteBus(Bus bus, bool mute = true) => Audio?.Mute(bus.ToString(), mute);

    public static void MuteAll() => MuteBoth(true);

    public static void UnmuteAll() => MuteBoth(false);

    static void MuteBoth(bool mute)
    {
        MuteBus(Bus.bgm, mute);
        MuteBus(Bus.fx, mute);
    }
}
