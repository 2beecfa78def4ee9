/*
 * Lists the skills in a scrolling side sheet, one CharacterSkillCellView for each model that the
 * view model hands out. Build makes the cells once; after that, each state change of the view
 * model and each return to the foreground only refreshes them. The subscription starts in OnPush
 * and ends in OnDestroyed.
 */
using Quellor.Art.Icons;
using Quellor.Engine.Injection;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Abilities;
using Quellor.Game.Player.Views;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Frames;
using R3;

namespace Quellor.Game.Growth.Skills;

/// <summary>All skills: what they do, and the gear that learning and raising them takes.</summary>
public sealed class CharacterSkillSidePopupController : SidePopupBase
{
    [Inject] readonly CharacterSkillViewModel _characterSkillViewModel = null!;
    [Inject] readonly ICharacterAbilityManager _characterAbilityManager = null!;

    Column _cells = null!;
    IDisposable? _subscription;

    protected override IReadOnlyList<UiObject> Build() =>
    [
        new SideSheet(this)
        {
            Title = LocalizeHelper.FromName("NAME_SKILLS"), Icon = MenuIcons.Skills,
            Content =
            [
                new PaperScroll
                {
                    Anchor = Anchor.Fill, SizeDelta = new(24, 12), AnchoredPosition = new(0, 6),
                    Content = _cells = new Column
                    {
                        FitsHeight = true, Stretches = true, Spacing = 10, Padding = new(12, 8, 12, 12),
                        Children = [.. _characterSkillViewModel.GetCellModels().Select(skill => new CharacterSkillCellView(skill, _characterSkillViewModel, _characterAbilityManager))],
                    },
                },
            ],
        },
    ];

    protected override void OnPush(Parameters? parameters)
    {
        base.OnPush(parameters);
        _subscription = _characterSkillViewModel.StateChangedAsObservable().Subscribe(_ => Refresh());
    }

    protected override void OnForeground(string viewName)
    {
        // Gear may have changed while another view lay on top, so the cells are brought up to date
        // before the base class goes on.
        Refresh();
        base.OnForeground(viewName);
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        // Stays null if the popup was never pushed, hence the question mark.
        _subscription?.Dispose();
    }

    void Refresh()
    {
        // The cast demands that the column holds skill cells only; any other child would throw
        // here.
        foreach (var cell in _cells.Children) ((CharacterSkillCellView)cell).RefreshCellData();
    }
}
