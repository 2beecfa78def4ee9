/*
 * Draws the round bait buff button and turns a tap into a request on the model's UseMsg.
 * Initialize keeps the model and adds a BuffActivator, which passes state changes to
 * OnBuffStateChanged; Draw reads the remaining seconds from the model to size the ring. Before
 * Initialize a tap does nothing and no ring is drawn.
 */
using Quellor.Art.Core;
using Quellor.Art.Icons;
using Quellor.Art.Ui;
using Quellor.Game.App.Settings;
using Quellor.Game.App.Texts;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Tips;
using R3;
using SkiaSharp;

namespace Quellor.Game.Growth.Buffs;

/// <summary>Calls the ship's cat. A ring shows how long it still cheers, and then how long it rests.</summary>
public sealed class BaitBuffButtonModule : KitButton, IBuffActivator
{
    const float RingWidth = 7;

    /// <summary>
    /// Shared by all buttons of this type, so Draw sets the colour before each use.
    /// </summary>
    static readonly SKPaint Ring = new() { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = RingWidth, StrokeCap = SKStrokeCap.Round };

    BaitBuffModel? _model;
    BuffState _state;

    public BaitBuffButtonModule()
    {
        SizeDelta = new(84, 84);
        (scaleToValue, cooldownEnable, Sound) = (new(0.94f), false, null);
        Components = [new HasTip(static () => new Tip(LocalizeHelper.FromName("NAME_CAT"), LocalizeHelper.FromDescription("DESC_CAT", Constants.BAIT_BUFF_DURATION_SECONDS), SkillIcons.Paw))];
        Clicked += OnBaitButton_Click;
    }

    protected override DotRank? WantedDot => _state == BuffState.Idle ? DotRank.Invitation : null;

    public void Initialize(BaitBuffModel model)
    {
        _model = model;
        // A ReactiveProperty hands its current value to a new subscriber, so _state is right as
        // soon as this returns.
        Add<BuffActivator>().Initialize(model);
    }

    public void OnBuffStateChanged(BuffState state) => Show(ref _state, state);

    /// <summary>Also for a tap on the cat itself.</summary>
    public void OnBaitButton_Click()
    {
        if (_model is not { } model) return;
        // While the buff runs a tap only explains itself; during the rest it is ignored, and so it
        // is when UseMsg is null.
        if (model.IsRunning) NavigationHelper.PushToastMessage(LocalizeHelper.FromDescription("DESC_ON_DURATION_CAT_CHEER_BUFF"));
        else if (!model.IsCooltime) model.UseMsg?.OnNext(Unit.Default);
    }

    protected override void Draw(SKCanvas canvas, float alpha)
    {
        base.Draw(canvas, alpha);
        if (_model is not { } model || _state == BuffState.Idle) return;
        var isRunning = _state == BuffState.OnDuration;
        var part = isRunning
            ? model.RemainDurationSeconds.Value / Constants.BAIT_BUFF_DURATION_SECONDS
            : model.RemainCooltimeSeconds.Value / Constants.BAIT_BUFF_COOLTIME_SECONDS;
        // With automatic use the ring stays full, whatever time is left.
        if (ConfigHelper.UnlockedGameSystem[GameSystem.UseBaitBuffAutomatically]) part = 1;
        Ring.Color = (isRunning ? Theme.Honey : Theme.Steel).Fade(alpha);
        // Starts at the top and runs clockwise: a part of 0.25 gives 90 degrees. The clamp holds
        // saved times above the constant to one full circle.
        canvas.DrawArc(Bounds.Inset(RingWidth, RingWidth), -90, 360 * (float)Math.Clamp(part, 0, 1), false, Ring);
    }

    protected override void Paint(SKCanvas canvas, SKRect area)
    {
        Panel.Plate(canvas, area, area.Width / 2);
        var ground = _state == BuffState.OnCooltime ? Theme.Steel : Art.Core.Tint.Hex("#E07A5A");
        using (var disc = Curve.Circle(area.MidX, area.MidY, area.Width / 2 - 13)) Paper.Cut(canvas, disc, ground.Lift(0.2f), ground, rim: 1.5f, shadow: 3);
        SkillIcons.Paw.At(canvas, area.MidX, area.MidY, 44);
        if (ShowsDot) Badge.Dot(canvas, area.Right - 12, area.Top + 12);
    }
}
