/*
 * Holds a grid of doors and actions that unfolds below the status bar. Toggle and TryFold are the
 * ways in: Open activates the menu and plays the tween forwards, FoldAsync plays it backwards and
 * deactivates the menu only at the end. OnUpdate folds it when the pointer goes up. They share
 * _isOpen, which turns false as soon as folding starts, so that a menu opened again halfway can be
 * told from one that is to vanish.
 */
using System.Numerics;
using Quellor.Art.Icons;
using Quellor.Art.Ui;
using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Engine.Motion;
using Quellor.Engine.Ui;
using Quellor.Game.App.Settings;
using Quellor.Game.Lobby.Contents;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using SkiaSharp;

namespace Quellor.Game.Lobby.StatusBar;

/// <summary>The doors that don't need to be in sight all the time. It folds up at the next press, wherever that is.</summary>
public sealed class AdditionalMenu : Painted
{
    const float TipFromRight = 32, Seconds = 0.16f;

    [Inject(Optional = true)] readonly ViewContentManager? _viewContentManager = null;

    readonly Grid _doors;
    readonly TweenAnimation _unfolding;
    /// <summary>
    /// _isOpen says what is wanted, not what is seen: it is already false while the menu folds up.
    /// _opensNow holds from Open to the next update.
    /// </summary>
    bool _isOpen, _opensNow;

    public AdditionalMenu()
    {
        (Anchor, AnchoredPosition, Active) = (Anchor.TopRight, new(-24, -108), false);
        (FitsWidth, FitsHeight, TakesTouches, Bleed) = (true, true, true, 60);
        SortingOrder = SortingOrders.Menu; // also above a panel beside the game
        // Fades and grows together: at a part of 0.5 alpha is 0.5 and scale 0.96, at 1 both are 1.
        _unfolding = Add(new TweenAnimation(Seconds, part => (Alpha, Scale) = (part, new(0.92f + 0.08f * part))));
        Children =
        [
            _doors = new Grid
            {
                Anchor = Anchor.Fill, Padding = new(MenuSheet.Edge), Columns = 3, CellSize = new(MenuSheet.CellWidth, MenuSheet.CellHeight),
                Children =
                [
                    .. LobbyDoors.Menu.Where(static door => door.Content != ContentType.Roulette || ConfigHelper.ShowWheel).Select(door => new MenuDoor(door.Content, door.Icon)),
                    new MenuAction(MenuIcons.Gears, "NAME_CONTENT_0019") { Click = OpenSettings },
                    new MenuAction(SystemIcons.Info, "NAME_TUTORIAL_BOOK") { Click = static () => NavigationHelper.PushPopup(Popup.TutorialPopup) },
                    new MenuAction(HarbourIcons.NightWatch, "NAME_NIGHT_WATCH") { Click = () => StandWatchAsync().Forget() },
                    new MenuAction(SystemIcons.Exit, "NAME_EXIT") { Click = static () => NavigationHelper.PushPopup(Popup.ExitPopup) },
                ],
            },
        ];
    }

    public override Vector2 PreferredSize => _doors.PreferredSize;

    public void Toggle()
    {
        if (!TryFold()) Open();
    }

    /// <summary>False when it wasn't open.</summary>
    public bool TryFold()
    {
        // Must be read first, because FoldAsync clears _isOpen before it waits for anything.
        var wasOpen = _isOpen;
        FoldAsync().Forget();
        return wasOpen;
    }

    protected override void Paint(SKCanvas canvas, SKRect area) => MenuSheet.Ground(canvas, area, area.Right - TipFromRight);

    protected override void OnUpdate()
    {
        // The press that opened it ends in this very frame.
        if (GameLoop.Current.Pointer.WentUp && !_opensNow) FoldAsync().Forget();
        _opensNow = false;
    }

    /// <summary>
    /// The menu can also be disabled without folding. Were _isOpen still true then, the next Toggle
    /// would fold a menu nobody sees instead of opening it.
    /// </summary>
    protected override void OnDisabled() => _isOpen = false;

    /// <summary>A panel that stays open beside the settings would keep the words of the language before.</summary>
    void OpenSettings() => _viewContentManager?.PushAndRelease(Popup.SettingsPopup, null, ContentLayer.Popup);

    static async Task StandWatchAsync()
    {
        // Away from the root, one Pop is waited for before the power saving view appears.
        if (SingleNavigation.Instance is { } navigation && !navigation.IsInRoot()) await NavigationHelper.Pop();
        NavigationHelper.VisibleSavePower(true);
    }

    void Open()
    {
        (Active, BlocksTouches, _isOpen, _opensNow) = (true, true, true, true);
        _unfolding.Restart();
    }

    async Task FoldAsync()
    {
        // Presses while the menu is closed or already folding end here and don't start the tween
        // again.
        if (!_isOpen) return;
        (_isOpen, BlocksTouches) = (false, false);
        await _unfolding.PlayBackwards();
        // Open may have run during the wait. _isOpen is then true again and the menu has to stay.
        if (!_isOpen) Active = false;
    }
}
