/*
 * Paints a titled panel for one jewel with its picture, level and ability, or a word for none when
 * there is no jewel. SetJewelryInfoArea hands the new jewel and the field to the inherited Show,
 * and Paint draws from that field. The isChosen flag changes only the look: card, glow and the
 * colour of the ability.
 */
using Quellor.Art.Core;
using Quellor.Art.Ui;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.Player.Abilities;
using SkiaSharp;

namespace Quellor.Game.Growth.Constellations.Jewels;

/// <summary>One jewel and what it gives in a star.</summary>
/// <param name="isChosen">It would lie there; otherwise it does.</param>
public sealed class ConstellationJewelryInfoArea(string title, bool isChosen) : Painted
{
    ConstellationJewelryModelBase? _jewelry;

    public void SetJewelryInfoArea(ConstellationJewelryModelBase? jewelry) => Show(ref _jewelry, jewelry);

    protected override void Paint(SKCanvas canvas, SKRect area)
    {
        // Only a chosen jewel lies on a raised card. The panel of the star, and a choice not yet
        // made, stay a sunken tray.
        if (isChosen && _jewelry is not null) Panel.Card(canvas, area);
        else Tray.Draw(canvas, area, Theme.CardRadius);
        var room = area.Inset(16, 12);
        // The title's strip is cut off the room first, so what follows is centred in the rest.
        Words.Draw(canvas, title, room.TakeTop(34, 4), 23, Theme.InkSoft, Weight.Bold, SKTextAlign.Center);
        if (_jewelry is null)
        {
            Words.Draw(canvas, LocalizeHelper.FromDescription("NAME_NONE"), room, 26, Theme.InkSoft, align: SKTextAlign.Center);
            return;
        }
        var line = room.TakeBottom(66, 2);
        if (isChosen) Paper.GlowAt(canvas, room.MidX, room.MidY, 110, Theme.Honey.Fade(0.7f));
        _jewelry.GetSprite!.At(canvas, room.MidX, room.MidY, 116);
        Badge.Label(canvas, room.MidX + 68, room.MidY + 46, ConstellationHelper.EnhanceLevelFormat(_jewelry.CurrentLevel), Theme.Plum, 24);
        var ability = ConstellationHelper.GetJewelryAbility(_jewelry);
        Words.Draw(canvas, ability.AbilityType.GetAbilityNameString(), line.TakeTop(32, 0), 24, Theme.Ink, Weight.Bold, SKTextAlign.Center);
        Lettering.Draw(canvas, "+" + ability.ToAbilityString(), line.MidX, line.MidY + 2, 27, isChosen ? Theme.Leaf.Sink(0.24f) : Theme.Ink, Weight.Figures, SKTextAlign.Center);
    }
}
