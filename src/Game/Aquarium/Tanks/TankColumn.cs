/*
 * Lays out the left column: a porthole for the tank on board and one for each great tank, then the
 * residents' button with its count, and the watch button. The constructor takes the number of
 * great tanks as it is at that moment, so their list must be filled before. Presses go out through
 * the callbacks; Refresh brings the shown tank, the count and the marks up to date.
 */
using System.Globalization;
using Quellor.Art.Core;
using Quellor.Art.Tanks;
using Quellor.Art.Ui;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.Aquarium.Cabin;
using Quellor.Game.Aquarium.Grand;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Tips;
using SkiaSharp;

namespace Quellor.Game.Aquarium.Tanks;

/// <summary>At the left edge: the way to each tank, who lives in the present one, and the eye that leaves nothing but fish.</summary>
sealed class TankColumn : UiObject
{
    /// <summary>
    /// The vertical line on which the buttons are centred.
    /// </summary>
    const float Middle = 88;

    readonly AquariumViewModel _cabin;
    readonly NewAquariumViewModel _grand;
    readonly PortholeButton[] _portholes;
    readonly RoundButton _watchButton;
    readonly Picture _count;
    readonly PaperBadge _invitation;
    /// <summary>
    /// Read by the painter of _count each time it draws, so a new text needs a Refresh of that
    /// picture.
    /// </summary>
    string _residents = "";

    /// <param name="visit">Gets the number of the tank; 0 is the one on board.</param>
    public TankColumn(AquariumViewModel cabin, NewAquariumViewModel grand, Action<int> visit, Action list, Action watch)
    {
        (_cabin, _grand, Anchor) = (cabin, grand, Anchor.Fill);
        // Centres lie 124 apart, at 190, 314, 438 and so on. With a radius of 54 that leaves 16
        // between neighbours.
        _portholes =
        [
            .. Enumerable.Range(0, 1 + grand.Aquariums.Count).Select(tank => new PortholeButton(tank)
            {
                Area = Around(190 + tank * 124, PortholeButton.Radius), Click = () => visit(tank), Components = [new HasTip(() => Introduce(tank), beside: true)],
            }),
        ];
        Children =
        [
            .. _portholes,
            ResidentsButton = new RoundButton { Area = Around(690, 44), Icon = TankIcons.Residents, Click = list },
            _count = new Picture((canvas, area) => Badge.Label(canvas, area.MidX, area.MidY, _residents, Theme.Teal)) { Area = new(Middle - 60, 720, Middle + 60, 752) },
            _invitation = new PaperBadge { Area = new(Middle + 18, 643, Middle + 48, 673) },
            _watchButton = new RoundButton
            {
                Area = Around(810, 40),
                Icon = TankIcons.Watch,
                Click = watch,
                Components = [new HasTip(ExplainWatch, beside: true)],
            },
        ];
    }

    public RoundButton ResidentsButton { get; }

    /// <param name="tank">The one that is shown.</param>
    public void Refresh(int tank, TankBoard board)
    {
        // The count comes from the shown board. An empty tank gets the invitation badge only if it
        // is open; a closed one hides the lower buttons altogether.
        var (fish, places) = board.Count;
        (ResidentsButton.Active, _count.Active, _watchButton.Active, _invitation.Active) = (board.IsOpen, board.IsOpen, board.IsOpen, board.IsOpen && fish == 0);
        _residents = string.Create(CultureInfo.InvariantCulture, $"{fish}/{places}");
        _count.Refresh();
        for (var i = 0; i < _portholes.Length; i++)
        {
            // The tank on board comes first and has no model here, so porthole 1 belongs to the
            // first entry of the list.
            var model = i == 0 ? null : _grand.Aquariums[i - 1];
            _portholes[i].IsChosen = tank == i;
            // A missing model doesn't match the pattern, which means the tank on board counts as
            // open.
            _portholes[i].IsClosed = model is { IsOpen: false };
            // For a great tank a full pile is the news. Only the missing model of porthole 0 falls
            // through to the jar on board.
            _portholes[i].HasNews = model?.IsPileFull ?? _cabin.IsJarFull;
        }
    }

    /// <summary>
    /// A number that no great tank has gets the text of the tank on board.
    /// </summary>
    Tip Introduce(int tank) => _grand.Find(tank) is { } model
        ? new Tip(LocalizeHelper.FromName(model.MainObject.NameIndex), HeartPanel.Produces(model))
        : new Tip(LocalizeHelper.FromName("NAME_CONTENT_0023"), LocalizeHelper.FromDescription("DESC_AQUARIUM_EARNS"));

    static Tip ExplainWatch() => new(LocalizeHelper.FromName("NAME_AQUARIUM_WATCH"), LocalizeHelper.FromDescription("DESC_AQUARIUM_WATCH"));

    /// <summary>
    /// The square around a circle on the middle line: 190 with radius 54 gives 34 to 142 across and
    /// 136 to 244 down.
    /// </summary>
    static SKRect Around(float y, float radius) => new(Middle - radius, y - radius, Middle + radius, y + radius);
}
