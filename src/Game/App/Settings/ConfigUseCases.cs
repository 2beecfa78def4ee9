/*
 * Puts a volume or a push permission into the preference that the enum value selects. Neither
 * class calls Save, so the caller must do so for the change to reach the disk. A value without a
 * branch throws before anything is stored; a new enum member therefore needs its own branch here.
 */
namespace Quellor.Game.App.Settings;

public enum SoundType
{
    Bgm, Sfx,
}

public enum PushSettingType
{
    All, Night,
}

/// <summary>Keeps a volume; setting it on the bus is the caller's part.</summary>
public sealed class ChangeVolumeConfigUseCase(GamePreferenceRepository preferences)
{
    public void Execute(SoundType soundType, float value)
    {
        if (soundType == SoundType.Bgm) preferences.BgmVolume = value;
        else if (soundType == SoundType.Sfx) preferences.SfxVolume = value;
        else throw new ArgumentOutOfRangeException(nameof(soundType), soundType, null);
    }
}

public sealed class ChangePushConfigUseCase(GamePreferenceRepository preferences)
{
    public void Execute(PushSettingType pushType, bool value)
    {
        if (pushType == PushSettingType.All) preferences.AllowPushNotification = value;
        else if (pushType == PushSettingType.Night) preferences.AllowNightPushNotification = value;
        else throw new ArgumentOutOfRangeException(nameof(pushType), pushType, null);
    }
}
