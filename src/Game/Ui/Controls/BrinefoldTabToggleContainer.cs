/*
 * Builds a row of tabs that share one toggle group. The shorter constructors lead to the one that
 * takes a look and optional icons, where all parts are made. A tab that goes on reports its index
 * through Changed, while assigning Chosen sets the tabs without notice.
 */
using Quellor.Art.Core;
using Quellor.Art.Icons;
using Quellor.Art.Ui;
using Quellor.Engine.Ui;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Ui.Tips;

namespace Quellor.Game.Ui.Controls;

/// <summary>A row of tabs or short choices, of which one holds.</summary>
public sealed class BrinefoldTabToggleContainer : UiObject
{
    readonly Row _row;

    public BrinefoldTabToggleContainer(TabLook look, params string[] texts) : this(look, [.. texts.Select(t => (t, (Icon?)null))]) { }

    public BrinefoldTabToggleContainer(params (string Text, Icon Icon)[] tabs) : this(TabLook.Pictures, [.. tabs.Select(t => (t.Text, (Icon?)t.Icon))]) { }

    public BrinefoldTabToggleContainer(TabLook look, (string Text, Icon? Icon)[] tabs)
    {
        // Each tab adds 160 to the width, so three make 480 by 58.
        SizeDelta = new(160 * tabs.Length, 58);
        Group = Add<KitToggleGroup>();
        if (look is TabLook.Strip or TabLook.Choice) AddChild(new Picture(look == TabLook.Strip ? Tabs.Track : (canvas, area) => Tray.Draw(canvas, area, 20)) { Anchor = Anchor.Fill });
        _row = new Row
        {
            Anchor = Anchor.Fill, Stretches = true,
            Padding = new(look is TabLook.Pictures or TabLook.Signs ? 0 : 5),
            Spacing = look switch { TabLook.Strip => 10, TabLook.Pictures => Layout.Tight, TabLook.Signs => 14, _ => 5 },
        };
        AddChild(_row);
        for (var i = 0; i < tabs.Length; i++)
        {
            // The callbacks need a copy of their own: a for loop has a single i, which would equal
            // the number of tabs by the time one is called.
            var index = i;
            _row.AddChild(new PaperTab(look, tabs[i].Text, tabs[i].Icon)
            {
                Grows = 1, group = Group,
                onValueChanged = isOn =>
                {
                    // The tab that goes off is ignored, so listeners hear only of the new choice.
                    if (isOn) Changed?.Invoke(index);
                },
            });
        }
        // Starts with the first tab on, without notice; this needs at least one tab, as an empty
        // array throws here.
        this[0].SetIsOnWithoutNotify(true);
    }

    public KitToggleGroup Group { get; }
    public int Count => _row.Children.Count;
    public PaperTab this[int index] => (PaperTab)_row.Children[index];

    /// <summary>Told when the player, or code, chooses.</summary>
    public Action<int>? Changed { get; set; }

    /// <summary>
    /// Reads the first tab that is on, or InvalidIndex when none is. Writing 1 with three tabs
    /// gives off, on, off; a value that matches no tab turns them all off.
    /// </summary>
    public int Chosen
    {
        get
        {
            for (var i = 0; i < Count; i++)
                if (this[i].isOn) return i;
            return KitToggleGroup.InvalidIndex;
        }
        set
        {
            for (var i = 0; i < Count; i++) this[i].SetIsOnWithoutNotify(i == value);
        }
    }

    /// <summary>The tab of a closed content stays to be seen, with a lock and what opens it.</summary>
    public void ShowLock(int index, IContentAccess contents, ContentType content) =>
        ShowLock(index, contents.AccessibleContentsPage(content), () => contents.GetLockMessage(content));

    public void ShowLock(int index, bool isOpen, Func<string> explain)
    {
        var tab = this[index];
        tab.Interactable = isOpen;
        // The explanation is asked for when the tip is made, not when the lock is set, so it can
        // follow later progress.
        if (!isOpen) tab.Add(new HasTip(() => new Tip(tab.Text, explain(), SystemIcons.Lock)));
    }
}
