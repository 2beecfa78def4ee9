using Quellor.Engine.Sound;
using Quellor.Game.App.Settings;
using Quellor.Game.MasterData;

namespace Quellor.Game.App.Sounds;

/// <summary>Music and effects by name. While the power-saving screen is up nothing starts.</summary>
public static partial class AudioHelper
{
    /// <summary>A whole tone.</summary>
    const double HurriedPace = 1.1225;

    static readonly string[] Indoors =
    [
        nameof(Bgm.BGM_STORE), nameof(Bgm.BGM_STORE_QUAY),
        nameof(Bgm.BGM_AQUARIUM), nameof(Bgm.BGM_AQUARIUM_CORAL), nameof(Bgm.BGM_AQUARIUM_WRECK), nameof(Bgm.BGM_AQUARIUM_SHELL),
    ];

    static Bgm _lastPlayedBgm;
    static Bgm _lastPlayedMapBgm;
    static Bgm _missedBgm;

    static AudioManager? Audio => AudioManager.Current;

    public static void Play(Fx fx, float delay = 0) => PlayToStringName(fx.ToString(), delay);

    /// <summary>Off where the player rests: the fight below goes on unheard.</summary>
    public static bool HearsSea { get; set; } = true;

    /// <summary>The noises of fishing.</summary>
    public static void PlayAtSea(Fx fx)
    {
        if (HearsSea) Play(fx);
    }

    public static void Play_Button() => Play(Fx.EFFECT_BUTTON_CLICK);

    /// <summary>The cue that a skill's row names.</summary>
    public static void Play_SkillEffect(string name)
    {
        if (HearsSea) PlayToStringName(name);
    }

    public static void PlayToStringName(string name, float delay = 0)
    {
        if (!ConfigHelper.OnSavePower && HasFx) Audio?.Play(name, delay: delay);
    }

    /// <summary>Changes the music. Asking for the one that was started last does nothing.</summary>
    public static void Play(Bgm bgm, float delay = 0)
    {
        if (ConfigHelper.OnSavePower) _missedBgm = bgm;
        if (bgm != _lastPlayedBgm) Start(bgm, delay);
    }

    static void Start(Bgm bgm, float delay)
    {
        if (ConfigHelper.OnSavePower || Audio is null || bgm == Bgm.None || !HasBgm) return;

        Stop(_lastPlayedBgm);
        if (Audio.Play(bgm.ToString(), delay: delay)) _lastPlayedBgm = bgm;
    }

    /// <summary>The shop and the aquarium keep their music while the map behind them changes.</summary>
    public static void Play_Map_Bgm(int map)
    {
        // Whoever leaves them hears the new map.
        _lastPlayedMapBgm = Bgm.BGM_MAP_0001 + (map % Map.HardMaps - 1);
        if (!Array.Exists(Indoors, static bgm => IsPlayingSound(bgm))) Play(_lastPlayedMapBgm);
    }

    public static void PlayLastMapBgm() => Play(_lastPlayedMapBgm);

    public static Bgm LastPlayed => _lastPlayedBgm;

    /// <summary>For whoever leaves a room for the one they came from, which may be the sea.</summary>
    /// <param name="before">What was played when they came; at sea the map may be another one by now.</param>
    public static void PlayAgain(Bgm before) => Play(Array.IndexOf(Indoors, $"{before}") >= 0 ? before : _lastPlayedMapBgm);

    /// <summary>What was asked for last while the power-saving screen was up.</summary>
    public static void PlayMissedBgm()
    {
        Play(_missedBgm);
        _missedBgm = Bgm.None;
    }

    /// <summary>The music hurries while time runs out.</summary>
    public static void HurryMusic(bool hurries)
    {
        if (Audio is { } audio) audio.MusicPace = hurries ? HurriedPace : 1;
    }

    public static void SetBgmVolume(float volume) => Audio?.SetVolume(nameof(Bus.bgm), volume);

    public static void SetFxVolume(float volume) => Audio?.SetVolume(nameof(Bus.fx), volume);
}
