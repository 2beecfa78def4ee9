/*
 * Shows the player's position and the switches for meeting bosses and repeating a map. The
 * constructor lays out all children once, before there is a view model, so its callbacks allow for
 * null; Initialize has to come before ShowStageInfo, which doesn't. Both habits live in
 * ConfigHelper and are tied together: repetition can be switched on only while bosses are met, and
 * OnAutoTry and OnProceedIndefinitely each guard one side of that rule. OnUpdate picks up changes
 * to the repetition that were made elsewhere.
 */
using Quellor.Art.Core;
using Quellor.Art.Icons;
using Quellor.Art.Ui;
using Quellor.Engine.Ui;
using Quellor.Game.App.Settings;
using Quellor.Game.App.Texts;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Ui;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Tips;
using SkiaSharp;

namespace Quellor.Game.Fishing.Progress.Strip;

/// <summary>Where the angler is on the normal and hard maps, with the way to the chart and the two habits: meeting bosses, and staying.</summary>
public sealed class NormalModeProgressInfoArea : ProgressInfoAreaBase
{
    readonly MapNameButton _mapNameButton;
    readonly PaperSwitch _autoTryAtBossWaveToggle;
    readonly Picture _onIndefinitelyProceed;
    readonly IconPicture _proceedTipArea;
    readonly Picture _stagesLost;
    /// <summary>
    /// The setting as last shown. OnUpdate compares it with ConfigHelper, so the picture is touched
    /// only after a change.
    /// </summary>
    bool _proceeds;

    public NormalModeProgressInfoArea()
    {
        (Anchor, AnchoredPosition, SizeDelta) = (Anchor.TopLeft, new(392, -88), new(820, 64));
        // Declared ahead because the language callback below fills it.
        Label auto;
        (WaveWindow.Anchor, WaveWindow.AnchoredPosition, WaveWindow.SizeDelta) = (Anchor.Left, new(312, 0), new(WindowWidth, 64));
        Children =
        [
            new Picture((canvas, area) => Panel.Plate(canvas, area, area.Height / 2)) { Anchor = Anchor.Fill },
            _mapNameButton = new MapNameButton
            {
                HasNews = () => ProgressViewModel?.IsSeaWaiting == true,
                Area = new(6, 6, 308, 58),
                Click = () => NavigationHelper.PushPopup(Popup.MapInfoPopup),
                Components = [new HasTip(() => Explain("NAME_SEA_CHART", "DESC_SEA_CHART"))],
            },
            // Hangs from the card, for whoever comes back to the screen after a row of losses.
            _stagesLost = new Picture(PaintStagesLost)
            {
                Area = new(196, 58, 306, 88),
                Active = false, TakesTouches = true,
                Components = [new HasTip(ExplainStagesLost)],
            },
            WaveWindow,
            auto = new Label
            {
                Area = new(566, 8, 646, 56),
                Size = 22, Align = Alignment.MiddleCenter, Color = Theme.Cloud, TakesTouches = true,
                Components = [new HasTip(ExplainAuto)],
            },
            _autoTryAtBossWaveToggle = new PaperSwitch { Area = new(648, 8, 734, 56), onValueChanged = OnAutoTry, Components = [new HasTip(ExplainAuto)] },
            new RoundButton
            {
                Area = new(758, 8, 806, 56),
                Icon = MenuIcons.Repeat,
                Click = OnProceedIndefinitely,
                Components = [new HasTip(() => Explain("NAME_MAP_REPEAT", "DESC_MAP_REPEAT"))],
            },
            _onIndefinitelyProceed = new Picture(PaintRepeating) { Area = new(750, 0, 814, 64) },
            // Until then it waits for the last stage.
            _proceedTipArea = new IconPicture(SystemIcons.Hourglass) { Area = new(792, 36, 820, 64) },
        ];
        // Texts are set here so that they change with the language. Before Initialize there is no
        // view model, and only the label is filled.
        Components = [new FollowsLanguage(() =>
        {
            auto.Text = LocalizeHelper.FromName("NAME_AUTO");
            if (ProgressViewModel is { } progress) ShowStageInfo(progress.CurrentProgressData);
        })];
    }

    public override void Initialize(ProgressViewModel progressViewModel)
    {
        base.Initialize(progressViewModel);
        // Without notice, as showing the saved setting must not run OnAutoTry.
        _autoTryAtBossWaveToggle.SetIsOnWithoutNotify(ConfigHelper.AutoTryAtBossWave);
        ShowProceeding();
    }

    public override void ShowStageInfo(ProgressData progressData)
    {
        _mapNameButton.Show(LocalizeHelper.FromName(Map.Manager.GetItemByIndex(progressData.Map).NameIndex), StageName(progressData));
        // Only a sign, not a lock: repetition can be switched on earlier, and NextWave turns back
        // to stage 1 only from the last stage on.
        _proceedTipArea.Active = !CanRepeat(progressData);
        // A single lost stage isn't shown; the badge appears from two on.
        _stagesLost.Active = ProgressViewModel!.StagesLost > 1;
        // The number is part of the painting, so going from 2 to 3 needs a repaint although Active
        // stays true.
        _stagesLost.Refresh();
    }

    internal void Construct(ProgressViewModel progressViewModel) => Initialize(progressViewModel);

    protected override void OnUpdate()
    {
        // Sailing to another map ends the repetition.
        if (_proceeds != ConfigHelper.ProceedIndefinitely) ShowProceeding();
    }

    void ShowProceeding()
    {
        _proceeds = ConfigHelper.ProceedIndefinitely;
        _onIndefinitelyProceed.Active = _proceeds;
    }

    /// <summary>A map can start again at its first stage once its last one has been passed.</summary>
    bool CanRepeat(ProgressData progressData)
    {
        var map = progressData.Map;
        // The furthest stage reached, saved on arrival. On a normal map it therefore can't tell by
        // itself whether the last boss was beaten.
        var stage = ProgressViewModel!.GetClearStageAmount(map);
        var last = Map.Manager.GetItemByIndex(map).StageAmount;
        // With 10 stages, a stored 10 is enough on a hard map.
        if (map > Map.HardMaps) return stage >= last;
        // The last normal map goes on beyond its number, so with 10 stages only a stored 11 proves
        // that the tenth was passed. On earlier maps the stage stops at 10, and the proof is that
        // a later map is open. Comparing with the count relies on normal maps being numbered from
        // 1 without gaps.
        return map == Map.Manager.GetNormalMaps().Count() ? stage > last : map < ProgressViewModel.HighestMap;
    }

    void OnAutoTry(bool isOn)
    {
        // Switching on is allowed at any time, switching off only while nothing repeats.
        if (isOn || !ConfigHelper.ProceedIndefinitely)
        {
            ConfigHelper.AutoTryAtBossWave = isOn;
            return;
        }
        // The setting is still on, so only the switch is put back, without calling this handler
        // again.
        _autoTryAtBossWaveToggle.SetIsOnWithoutNotify(true);
        NavigationHelper.PushToastMessage(LocalizeHelper.FromDescription("DESC_MAP_REPEAT_NOTICE_003"));
    }

    void OnProceedIndefinitely()
    {
        // With the switch off, NextWave keeps the player on the wave before the boss, and the map
        // would never come round to its first stage.
        if (!ConfigHelper.AutoTryAtBossWave)
        {
            NavigationHelper.PushToastMessage(LocalizeHelper.FromDescription("DESC_BOSS_AUTO_NOTICE"));
            return;
        }
        ConfigHelper.ProceedIndefinitely = !ConfigHelper.ProceedIndefinitely;
        // Has to come before the test below, as it brings _proceeds up to date.
        ShowProceeding();
        if (_proceeds) NavigationHelper.PushToastMessage(LocalizeHelper.FromDescription("DESC_MAP_REPEAT_NOTICE_004"));
    }

    static Tip Explain(string name, string description) => new(LocalizeHelper.FromName(name), LocalizeHelper.FromDescription(description));

    static Tip ExplainAuto() => Explain("NAME_AUTO", "DESC_AUTO");

    /// <summary>
    /// Shared by badge and tip, so both give the same number; 0 until there is a view model.
    /// </summary>
    string StagesBack => LocalizeHelper.FromDescription("DESC_STAGES_BACK", ProgressViewModel?.StagesLost ?? 0);

    Tip ExplainStagesLost() => new(StagesBack, LocalizeHelper.FromDescription("DESC_STAGES_LOST"));

    void PaintStagesLost(SKCanvas canvas, SKRect area) =>
        Badge.Label(canvas, area.MidX, area.MidY, StagesBack, Theme.Coral, 18);

    /// <summary>Lies over the button while the sea repeats.</summary>
    static void PaintRepeating(SKCanvas canvas, SKRect area)
    {
        // With the area 64 high the radius is 32 - 3 = 29, enough to cover the button, which is 48
        // across, and leave a margin for the rim.
        using var disc = Curve.Circle(area.MidX, area.MidY, area.Height / 2 - 3);
        Paper.Cut(canvas, disc, Theme.Honey.Lift(0.35f), Theme.Honey, rim: 2, shadow: 5);
        MenuIcons.Repeat.At(canvas, area.MidX, area.MidY, 44);
    }

    /// <summary>The card with the names; it opens the chart.</summary>
    sealed class MapNameButton : KitButton
    {
        string _map = "", _stage = "";

        public MapNameButton() => scaleToValue = new(0.98f);

        /// <summary>
        /// A function, because the card is built before the view model is there and the answer
        /// changes with each voyage.
        /// </summary>
        public required Func<bool> HasNews { get; init; }

        protected override DotRank? WantedDot => HasNews() ? DotRank.Present : null;

        public void Show(string map, string stage)
        {
            (_map, _stage) = (map, stage);
            Refresh();
        }

        protected override void Paint(SKCanvas canvas, SKRect area)
        {
            WaveStrip.Place(canvas, area, _map, _stage, State is SelectableState.Highlighted or SelectableState.Pressed);
            // The dot and the focus ring are drawn after the card, which would otherwise cover
            // them.
            if (ShowsDot) Badge.Dot(canvas, area.Left + 12, area.Top + 8);
            if (IsFocused) Button.Focus(canvas, area, area.Height / 2);
        }
    }
}
