using Quellor.Engine.Loop;
using Quellor.Game.Ui.Controls;

namespace Quellor.Game.Navigation;

/// <summary>Tabs with their sheets, of which one is shown. The view's parameter "tab_index" chooses the first.</summary>
public class TabViewController : SubViewController
{
    public const string TabIndexParamKey = "tab_index";
    /// <summary>Which entry of a sheet's list is to be in sight.</summary>
    public const string JumpToParamKey = "jump_to";

    readonly BrinefoldTabToggleContainer _tabs = null!;
    readonly TabSheetController[] _sheetControllers = [];

    public required BrinefoldTabToggleContainer Tabs
    {
        get => _tabs;
        init => AddChild(_tabs = value);
    }

    /// <summary>In the order of the tabs. When there are fewer, the last tabs share the last sheet.</summary>
    public required IReadOnlyList<TabSheetController> SheetControllers
    {
        get => _sheetControllers;
        init
        {
            _sheetControllers = [.. value];
            foreach (var sheet in value) AddChild(sheet);
        }
    }

    /// <summary>The tab shown when the parameters name none.</summary>
    public int StartTabIndex { get; init; }

    /// <summary>The chosen tab and its sheet.</summary>
    public event Action<int, TabSheetController>? OnChangedSheet;

    public TabSheetController CurrentSheet => SheetOf(Math.Max(0, Tabs.Chosen));

    /// <summary>Chooses a tab as the player would.</summary>
    public void ChangeTabView(int arrayIndex) => Tabs[arrayIndex].isOn = true;

    /// <summary>Takes tabs away, with the sheets that only they show.</summary>
    public void SetActives(params bool[] enables)
    {
        if (enables.Length != Tabs.Count) return;
        for (var i = 0; i < enables.Length; i++) Tabs[i].Active = enables[i];
        foreach (var sheet in _sheetControllers) sheet.Active = enables.Where((enabled, i) => enabled && SheetOf(i) == sheet).Any();
    }

    protected override void OnPush(Parameters? parameters)
    {
        base.OnPush(parameters);
        if (parameters is not null)
        {
            var index = parameters.GetValueOrDefault(TabIndexParamKey, StartTabIndex, logWarning: false);
            if (index < 0 || index >= Tabs.Count) index = StartTabIndex;
            ChangeTabView(index);
            foreach (var sheet in _sheetControllers) sheet.Push(parameters);
            SheetOf(index).OnChangedTab(index);
        }
        Tabs.Group.onActiveToggleChanged += OnToggleChanged;
    }

    protected override void OnPop()
    {
        base.OnPop();
        Tabs.Group.onActiveToggleChanged -= OnToggleChanged;
        foreach (var sheet in _sheetControllers) sheet.Pop();
    }

    protected override Task OnShowAsync()
    {
        Tabs.Group.allowSwitchOff = false;
        return CurrentSheet.ShowAsync();
    }

    protected override Task OnHideAsync()
    {
        Tabs.Group.allowSwitchOff = true;
        foreach (var sheet in _sheetControllers) sheet.ForceHide();
        return Task.CompletedTask;
    }

    /// <summary>The group counts only tabs that are visible, so the place it reports isn't used.</summary>
    void OnToggleChanged(int _)
    {
        var index = Tabs.Chosen;
        if (!Pushed || index < 0) return;
        var chosen = SheetOf(index);
        chosen.OnChangedTab(index);
        chosen.ShowAsync().Forget();
        foreach (var sheet in _sheetControllers)
            if (sheet != chosen) sheet.HideAsync().Forget();
        OnChangedSheet?.Invoke(index, chosen);
    }

    TabSheetController SheetOf(int index) => _sheetControllers[Math.Min(index, _sheetControllers.Length - 1)];
}
