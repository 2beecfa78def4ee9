/*
 * Lays the rewards out once, in the constructor, as one picture each on a drawn tray, and gives
 * each its index for popping in.
 */
using Quellor.Art.Ui;
using Quellor.Engine.Ui;
using Quellor.Game.Ui.Effects;
using SkiaSharp;

namespace Quellor.Game.Player.Views;

/// <summary>A tray on which rewards arrive one after the other.</summary>
public sealed class RewardTrayView : UiObject
{
    public RewardTrayView(SKRect area, IReadOnlyList<Reward> rewards)
    {
        Area = area;
        // Places are reckoned inside the tray, so this starts at 0, 0 wherever area lies.
        var room = SKRect.Create(area.Width, area.Height);
        AddChild(new Picture((canvas, tray) => Tray.Draw(canvas, tray)) { Anchor = Anchor.Fill });
        for (var i = 0; i < rewards.Count; i++)
        {
            // A variable of its own for each turn: the painter runs later, when i has already
            // reached the end of the list.
            var reward = rewards[i];
            AddChild(new Picture((canvas, place) => RewardTray.DrawReward(canvas, place, reward))
            {
                Area = RewardTray.PlaceOf(i, room, rewards.Count),
                Components = [new PopsIn(i)],
            });
        }
    }
}
