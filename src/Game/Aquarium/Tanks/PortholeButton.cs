/*
 * Draws a round button for one tank, with a picture shared by all buttons of the same look.
 * OnStart has a worker paint the picture if the shared array lacks it; until then HasPicture is
 * false.
 */
using Quellor.Art.Core;
using Quellor.Art.Tanks;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.Foundation;
using Quellor.Game.Ui.Controls;
using SkiaSharp;

namespace Quellor.Game.Aquarium.Tanks;

/// <summary>A look into one of the tanks, and the way there.</summary>
/// <param name="tank">0 is the one on board.</param>
sealed class PortholeButton(int tank) : KitControl
{
    public const float Radius = 54;

    /// <summary>Painted once; they stay for the next visit.</summary>
    static readonly Sprite?[] Looks = new Sprite?[GrandLook.All.Length + 1];

    bool _isChosen, _isClosed;

    public bool IsChosen { get => _isChosen; set => Show(ref _isChosen, value); }
    public bool IsClosed { get => _isClosed; set => Show(ref _isClosed, value); }
    public bool HasNews { get; set; }

    /// <summary>
    /// Place 0 is for the tank on board; the others take turns through the looks. With three looks,
    /// tank 4 would give 1 + 3 % 3 = 1 and share the picture of tank 1.
    /// </summary>
    int Look => tank == 0 ? 0 : 1 + (tank - 1) % GrandLook.All.Length;

    protected override bool HasPicture => Looks[Look] is not null;
    /// <summary>
    /// The tank that is already shown needs no dot, even when it has news.
    /// </summary>
    protected override DotRank? WantedDot => HasNews && !_isChosen ? DotRank.Here : null;

    protected override void OnStart()
    {
        Bleed = 50;
        if (!HasPicture) PaintAsync(Look).Forget();
    }

    protected override void Paint(SKCanvas canvas, SKRect area) =>
        Porthole.Draw(canvas, area.MidX, area.MidY, Radius, Looks[Look]!, _isChosen, _isClosed, ShowsDot, State is SelectableState.Highlighted or SelectableState.Selected);

    async Task PaintAsync(int look)
    {
        var picture = await Worker.RunAsync(() => look == 0 ? Porthole.Picture(TankWorld.Cabin, -1) : Porthole.Picture(GrandLook.All[look - 1].World, look - 1));
        // Back from the worker the picture goes into the shared array first, since Refresh leads
        // to a Paint that reads it there.
        Looks[look] = picture;
        Refresh();
    }
}
