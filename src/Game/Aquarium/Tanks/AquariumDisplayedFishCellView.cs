using Quellor.Art.Icons;
using Quellor.Art.Tanks;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.Fishing.Book;
using Quellor.Game.Fishing.Catch;
using Quellor.Game.Ui.Controls;
using SkiaSharp;

namespace Quellor.Game.Aquarium.Tanks;

/// <summary>One place in a tank: who lives there, or an invitation.</summary>
/// <param name="isSmall">Nothing but the fish, for tanks with many.</param>
public sealed class AquariumDisplayedFishCellView(bool isSmall) : KitControl
{
    FishData? _fish;
    Icon? _gift;
    bool _isWanted;

    public Selectable cellButton => this;

    public FishData? Fish { get => _fish; set => Show(ref _fish, value); }
    /// <summary>What the fish holds ready.</summary>
    public Icon? Gift { get => _gift; set => Show(ref _gift, value); }
    /// <summary>The first free place while nobody lives here.</summary>
    public bool IsWanted { get => _isWanted; set => Show(ref _isWanted, value); }

    protected override void Paint(SKCanvas canvas, SKRect area)
    {
        var isHovered = State is SelectableState.Highlighted or SelectableState.Selected or SelectableState.Pressed;
        if (State == SelectableState.Pressed) canvas.Translate(0, 2);
        var design = _fish is null ? null : FishCollectionCellView.DesignOf(_fish);
        if (isSmall) ResidentCard.Small(canvas, area, design, _gift, _isWanted || isHovered);
        else if (_fish is null) ResidentCard.Draw(canvas, area, null, LocalizeHelper.FromName("NAME_AQUARIUM_INVITE"), "", hover: _isWanted || isHovered);
        else ResidentCard.Draw(canvas, area, design, _fish.GetName, WeightUnitHelper.ToWeightString(_fish.HeaviestWeight), _gift, isHovered);
    }
}
