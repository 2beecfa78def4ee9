using System.Globalization;
using Quellor.Art.Icons;
using Quellor.Art.Ui;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Engine.Window;
using Quellor.Game.App.Clocks;
using Quellor.Game.App.Texts;
using Quellor.Game.Foundation;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Items;
using SkiaSharp;

namespace Quellor.Game.Lobby.NightWatch;

/// <summary>The hour, the battery where there is one, and what has come in since the watch began.</summary>
sealed class NightSigns : Painted
{
    const float LowBattery = 0.2f, BatteryHeight = 100;

    (string Hour, string Half, int Percent, bool IsCharging, string Gold, string Fish) _shown;
    readonly ElapsedTimeHelper _untilLook = new(1, repeat: true);

    public NightSigns() => (Anchor, SizeDelta) = (Anchor.Left, new(900, 1080));

    /// <summary>How full the battery is, -1 without one, and whether it is being charged.</summary>
    public Func<(float Level, bool IsCharging)> Battery { get; set; } = HostSystem.Battery;

    /// <summary>Gold and fish of this watch.</summary>
    public Func<(double Gold, double Fish)> Earned { get; set; } = static () => default;

    /// <summary>Halves go to the even neighbour.</summary>
    public int Percent => _shown.Percent;

    public bool IsCharging => _shown.IsCharging;

    public void Look()
    {
        var now = TimeHelper.Now;
        var (level, isCharging) = Battery();
        var percent = level < 0 ? -1 : (int)MathF.Round(level * 100, MidpointRounding.ToEven);
        var (gold, fish) = Earned();
        var half = LocalizeHelper.FromName(now.Hour < 12 ? "NAME_NIGHT_WATCH_AM" : "NAME_NIGHT_WATCH_PM");
        Show(ref _shown, (now.ToString("h:mm", CultureInfo.InvariantCulture), half, percent, isCharging && percent is >= 0 and < 100,
            ItemHelper.ToCurrencyString(CurrencyType.Gold, gold), fish.ToString("N0", CultureInfo.InvariantCulture)));
    }

    protected override void OnEnabled() => _untilLook.ForceEnd();

    protected override void OnUpdate()
    {
        if (_untilLook.Update(GameLoop.Current.Clock.UnscaledDelta)) Look();
    }

    protected override void Paint(SKCanvas canvas, SKRect area)
    {
        var level = _shown.Percent / 100f;
        var isLow = level is >= 0 and < LowBattery && !_shown.IsCharging;
        NightWatchSigns.Draw(canvas, _shown.Hour ?? "", _shown.Half ?? "", level, _shown.IsCharging, LocalizeHelper.FromDescription("DESC_NIGHT_WATCH_BATTERY", _shown.Percent),
            LocalizeHelper.FromDescription(isLow ? "DESC_NIGHT_WATCH_LOW" : "DESC_NIGHT_WATCH"));
        // Without a battery the rest moves up into its place.
        if (level < 0) canvas.Translate(0, -BatteryHeight);
        NightWatchSigns.Earned(canvas, 0, CurrencyIcons.Gold, _shown.Gold ?? "");
        NightWatchSigns.Earned(canvas, 1, MenuIcons.FishBook, _shown.Fish ?? "");
    }
}
