using System.Numerics;
using Quellor.Art.Core;
using Quellor.Art.Ui;
using Quellor.Engine.Motion;
using Quellor.Engine.Ui;
using Quellor.Game.App.Messages;
using Quellor.Game.MasterData;
using R3;

namespace Quellor.Game.Fishing.Progress.Strip;

/// <summary>
/// The row of waves, of which a window around the present one is seen. Areas that are initialised follow the angler's position.
/// </summary>
public abstract class ProgressInfoAreaBase : UiObject
{
    /// <summary>Seconds from one wave to the next.</summary>
    const float WaveAnimationTerm = 0.24f;
    const float Step = 35, Bead = 50;
    /// <summary>The crown is larger than the other waves.</summary>
    const float RoomForBoss = 14;

    readonly List<ProgressWaveInfoCellView> _waveCellViews = [];
    readonly UiObject _waveInfoRect = new("Waves") { Anchor = Anchor.Center, SizeDelta = new(0, Bead) };
    readonly Picture _thread, _waveProgress;
    IDisposable? _waves;

    protected ProgressInfoAreaBase()
    {
        _thread = new Picture((canvas, area) => WaveStrip.Thread(canvas, area, Theme.Cloud.Fade(0.35f))) { Anchor = Anchor.Left, Bleed = 0 };
        _waveProgress = new Picture((canvas, area) => WaveStrip.Thread(canvas, area, Theme.Aqua)) { Anchor = Anchor.Left, Bleed = 0, Fill = Fill.FromLeft };
        WaveWindow = new UiObject("Window") { Clips = true, Children = [_waveInfoRect] };
    }

    protected ProgressViewModel? ProgressViewModel { get; private set; }

    /// <summary>The part of the row that is seen; place it in the area.</summary>
    protected UiObject WaveWindow { get; }

    /// <summary>Room for the six waves of a usual stage.</summary>
    protected const float WindowWidth = Step * 5 + RoomForBoss + Bead + 11;

    public virtual void Initialize(ProgressViewModel progressViewModel)
    {
        ProgressViewModel = progressViewModel;
        _waves?.Dispose();
        _waves = MessageBrokerHelper.Receive<NextWaveMessage>().Subscribe(OnNextWave);
    }

    public void CreateWaves(int waveCount, bool isLastBoss)
    {
        DestroyCreatedWaves();
        var length = Step * (waveCount - 1) + (isLastBoss ? RoomForBoss : 0);
        _thread.SizeDelta = _waveProgress.SizeDelta = _waveInfoRect.SizeDelta = new(length, Bead);
        _waveInfoRect.AddChild(_thread);
        _waveInfoRect.AddChild(_waveProgress);
        for (var i = 0; i < waveCount; i++)
        {
            var isBoss = isLastBoss && i == waveCount - 1;
            var cell = new ProgressWaveInfoCellView(isBoss)
            {
                AnchorMin = new(0, 0.5f), AnchorMax = new(0, 0.5f), SizeDelta = new(Bead, Bead), AnchoredPosition = new(isBoss ? length : Step * i, 0),
            };
            _waveCellViews.Add(cell);
            _waveInfoRect.AddChild(cell);
        }
    }

    public void DestroyCreatedWaves()
    {
        foreach (var cell in _waveCellViews)
        {
            cell.Active = false;
            cell.Destroy();
        }
        _waveCellViews.Clear();
    }

    /// <param name="immediately">Without sliding there.</param>
    public virtual void OnWaveChanged(int wave, bool immediately)
    {
        var last = _waveCellViews.Count - 1;
        var now = Math.Min(wave - 1, last);
        // The row hangs from the middle of the window by the present wave.
        // A short row just lies there; a long one slides, with no empty end in view.
        var room = MathF.Max(0, Step * (last + 1) - WindowWidth) / 2;
        var place = new Vector2(Math.Clamp(Step * (last / 2f - now), -room, room), 0);
        var fill = last > 0 ? _waveCellViews[now].AnchoredPosition.X / _waveInfoRect.SizeDelta.X : 1;
        var (from, filled) = (_waveInfoRect.AnchoredPosition, _waveProgress.FillAmount);
        void Slide(float part)
        {
            _waveInfoRect.AnchoredPosition = Vector2.Lerp(from, place, part);
            _waveProgress.FillAmount = filled + (fill - filled) * part;
        }
        if (immediately) Slide(1);
        else Tweens.Run(WaveAnimationTerm, Slide).On(_waveInfoRect, "slide");

        for (var i = 0; i <= last; i++)
        {
            _waveCellViews[i].ShowAndHide(room == 0 || Math.Abs(i - now) < 3);
            _waveCellViews[i].SetProgressState(i < now ? BaseProgressState.Cleared : i == now ? BaseProgressState.Opened : BaseProgressState.NoReached);
        }
    }

    public abstract void ShowStageInfo(ProgressData progressData);

    protected override void OnDestroyed() => _waves?.Dispose();

    /// <summary>Number and stage as players say them: "3-24".</summary>
    protected static string StageName(ProgressData progressData) => $"{Map.Manager.GetItemByIndex(progressData.Map).DisplayIndex}-{progressData.Stage}";

    void OnNextWave(NextWaveMessage message)
    {
        if (message.State is ProgressChangeState.NextWave or ProgressChangeState.All && _waveCellViews.Count > 0) OnWaveChanged(message.Data.Wave, false);
        if (message.State == ProgressChangeState.NextWave) return;
        CreateWaves(ProgressViewModel!.WaveCount, true);
        ShowStageInfo(message.Data);
        OnWaveChanged(message.Data.Wave, true);
    }
}
