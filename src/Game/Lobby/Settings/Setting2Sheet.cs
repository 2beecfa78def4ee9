/*
 * Builds the options sheet, where each control starts from the current setting and passes a change
 * on as soon as it is made. Plain settings are written straight to ConfigHelper, the screen or
 * LanguageConfig, while volumes and reminders go through a use case first and then to AudioHelper
 * or PushHelper. Pair, Choice and Switch make the rows and controls that the constructor puts
 * together. OnUpdate works the other way round and brings the full screen switch in line with the
 * screen.
 */
using Quellor.Art.Core;
using Quellor.Art.Icons;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Engine.Window;
using Quellor.Game.App;
using Quellor.Game.App.Settings;
using Quellor.Game.App.Sounds;
using Quellor.Game.App.Texts;
using Quellor.Game.Services.Reminders;
using Quellor.Game.Ui;
using Quellor.Game.Ui.Controls;

namespace Quellor.Game.Lobby.Settings;

/// <summary>How the game sounds, looks and speaks. Every change holds at once.</summary>
public sealed class Setting2Sheet : UiObject
{
    readonly ChangeVolumeConfigUseCase _changeVolumeConfigUseCase;
    readonly ChangePushConfigUseCase _changePushConfigUseCase;
    readonly SettingLine _fullScreenLine;
    readonly PaperSwitch _fullScreen;
    readonly Label _version;

    public Setting2Sheet(ChangeVolumeConfigUseCase changeVolumeConfigUseCase, ChangePushConfigUseCase changePushConfigUseCase)
    {
        (_changeVolumeConfigUseCase, _changePushConfigUseCase) = (changeVolumeConfigUseCase, changePushConfigUseCase);
        Anchor = Anchor.Fill;
        // Kept aside because the row can only be hidden once the tree below has made it.
        Row reminders;
        // Choices work with positions. For the weight, "kg" and "lb" must stand in the order of
        // WeightUnitType's values, because the position is cast straight to that enum and back;
        // swapping the names alone would set the wrong unit.
        Children =
        [
            new Column
            {
                Anchor = Anchor.Fill, Stretches = true, Spacing = 12,
                Children =
                [
                    new SettingLine(SystemIcons.Music, "NAME_SETTING_MUSIC", new VolumeControl(ConfigHelper.BgmVolume, ChangeMusic)) { Grows = 1 },
                    new SettingLine(SystemIcons.Sound, "NAME_SETTING_SOUND", new VolumeControl(ConfigHelper.SfxVolume, ChangeSounds)) { Grows = 1 },
                    _fullScreenLine = new SettingLine(
                        SystemIcons.FullScreen, "NAME_SETTING_FULL_SCREEN",
                        _fullScreen = Switch(GameLoop.Current.Screen.IsFull, on => GameLoop.Current.Screen.IsFull = on)) { Grows = 1 },
                    Pair(
                        new SettingLine(StatIcons.Speed, "NAME_SETTING_FPS", Choice(190, ConfigHelper.SupportFrameRates.Select(rate => $"{rate}"),
                            ConfigHelper.SupportFrameRates.ToList().IndexOf(ConfigHelper.FPS), index => ConfigHelper.FPS = ConfigHelper.SupportFrameRates[index])),
                        new SettingLine(MenuIcons.Globe, "NAME_SETTING_LANGUAGE", Choice(268, LanguageConfig.LanguageCodes.Select(NameOf),
                            LanguageConfig.LanguageIndex, LanguageConfig.ChangeLanguage))),
                    Pair(
                        new SettingLine(StatIcons.CritDamage, "NAME_SETTING_DAMAGE", Switch(ConfigHelper.ShowDamageFloatingToggleValue, on => ConfigHelper.ShowDamageFloatingToggleValue = on)),
                        new SettingLine(SkillIcons.Tide, "NAME_SETTING_EFFECTS", Switch(ConfigHelper.ShowEffectToggleValue, on => ConfigHelper.ShowEffectToggleValue = on))),
                    Pair(
                        new SettingLine(SystemIcons.Clip, "NAME_SETTING_FREE_VIEW", Switch(ConfigHelper.AllowUICoverUpStateValue, on => ConfigHelper.AllowUICoverUpStateValue = on)),
                        new SettingLine(SystemIcons.Trophy, "NAME_SETTING_WEIGHT", Choice(190, ["kg", "lb"],
                            (int)ConfigHelper.WeightUnitType, index => ConfigHelper.WeightUnitType = (WeightUnitType)index))),
                    reminders = Pair(
                        new SettingLine(SystemIcons.News, "NAME_SETTING_PUSH", Switch(ConfigHelper.AllPush, on => ChangePush(PushSettingType.All, on))),
                        new SettingLine(SystemIcons.Hourglass, "NAME_SETTING_PUSH_NIGHT", Switch(ConfigHelper.NightPush, on => ChangePush(PushSettingType.Night, on)))),
                    _version = new Label { SizeDelta = new(0, 40), Size = 22, Color = Theme.InkSoft, Align = Alignment.MiddleCenter },
                ],
            },
        ];
        // Both reminder switches sit in this row, so they vanish together where the host can't
        // notify.
        reminders.Active = HostSystem.CanNotify;
        Add(new FollowsLanguage(() =>
        {
            _fullScreenLine.Note = LocalizeHelper.FromDescription("DESC_SETTING_FULL_SCREEN");
            _version.Text = LocalizeHelper.FromDescription("DESC_VERSION", AppHelper.GetDisplayBuildVersion());
        }));
    }

    /// <summary>The keys change it too.</summary>
    protected override void OnUpdate()
    {
        // Set without notifying, or the switch would call its handler and write to the screen the
        // state it was just read from.
        if (_fullScreen.isOn != GameLoop.Current.Screen.IsFull) _fullScreen.SetIsOnWithoutNotify(GameLoop.Current.Screen.IsFull);
    }

    /// <summary>
    /// The language is handed over explicitly, so a name doesn't hang on the language in use and
    /// the choices needn't be rebuilt when that changes.
    /// </summary>
    static string NameOf(string language) => LocalizeHelper.Texts.Find("LANGUAGE_NAME", language);

    /// <summary>
    /// Sets Grows on both halves, so callers leave it out; lines that stand alone in the column
    /// have to set it themselves.
    /// </summary>
    static Row Pair(SettingLine left, SettingLine right)
    {
        (left.Grows, right.Grows) = (1, 1);
        return new Row { Grows = 1, Spacing = 12, Stretches = true, Children = [left, right] };
    }

    /// <summary>
    /// Both chosen and the argument of changed are positions in names, and the caller turns them
    /// into values. Were the frame rates 30 and 60, an FPS of 60 would give 1, and picking 0 would
    /// write 30. A rate that isn't in the list gives -1.
    /// </summary>
    static BrinefoldTabToggleContainer Choice(float width, IEnumerable<string> names, int chosen, Action<int> changed) =>
        new(TabLook.Choice, [.. names]) { SizeDelta = new(width, 52), Chosen = chosen, Changed = changed };

    static PaperSwitch Switch(bool isOn, Action<bool> changed)
    {
        var control = new PaperSwitch { onValueChanged = changed };
        // The handler is already in place here, so the starting state must go in silently;
        // building the sheet is no change of a setting.
        control.SetIsOnWithoutNotify(isOn);
        return control;
    }

    /// <summary>
    /// The same volume goes to the use case, which deals with the setting, and to AudioHelper,
    /// which deals with the sound itself. ChangeSounds does likewise for effects.
    /// </summary>
    void ChangeMusic(float volume)
    {
        _changeVolumeConfigUseCase.Execute(SoundType.Bgm, volume);
        AudioHelper.SetBgmVolume(volume);
    }

    void ChangeSounds(float volume)
    {
        _changeVolumeConfigUseCase.Execute(SoundType.Sfx, volume);
        AudioHelper.SetFxVolume(volume);
    }

    void ChangePush(PushSettingType type, bool on)
    {
        _changePushConfigUseCase.Execute(type, on);
        // It takes no arguments and has to find the switches as they now are, so the use case must
        // run first.
        PushHelper.ApplySwitches();
    }
}
