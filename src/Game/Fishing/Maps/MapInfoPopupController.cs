/*
 * Lets the player pick a sea and a stage and sends the ship there through GameManager.
 * OnPrepareAsync chooses the calm or wild tab, and ShowSeas builds a cell for each sea of it and
 * selects one. Select passes that sea's stages to the voyage control, and ShowTarget brings the
 * button in line with sea and stage. The choice lives in two places, _selected for the sea and
 * _voyage.Chosen for the stage, and MoveAsync reads both.
 */
using Quellor.Art.Icons;
using Quellor.Art.Ui;
using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.Fishing.Modes;
using Quellor.Game.Fishing.Progress;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Frames;
using Quellor.Game.Ui.Views;

namespace Quellor.Game.Fishing.Maps;

/// <summary>The sea chart: choose a sea and a stage of it, and sail there.</summary>
public sealed class MapInfoPopupController : BrinefoldPopupController
{
    /// <summary>Opens the chart at the seas of one kind, wherever the angler is.</summary>
    public const string GameModeParamKey = "game_mode";

    const float Gap = 26, Inner = 8;

    [Inject] readonly GameManager _gameManager = null!;
    [Inject] readonly ProgressViewModel _progress = null!;
    [Inject] readonly MapInfoViewModel _maps = null!;

    BrinefoldTabToggleContainer _difficulty = null!;
    PaperScroll _list = null!;
    StageVoyage _voyage = null!;
    PaperButton _moveButton = null!;
    readonly List<MapCellView> _cells = [];
    MapCellModel? _selected;

    protected override StatusBarOption StatusBarOption { get; } = new() { ShowCurrencyTypes = [CurrencyType.EnergyOfLife, CurrencyType.VeskoCoin, CurrencyType.Gold] };

    /// <summary>
    /// Fills the control fields that the other methods rely on, so it has to run before
    /// OnPrepareAsync. The first round button may stand before _voyage is assigned, because its
    /// lambda reads the field only when clicked.
    /// </summary>
    protected override IReadOnlyList<UiObject> Build() =>
    [
        new PopupSheet(this)
        {
            Title = LocalizeHelper.FromName("NAME_SEA_CHART"), Icon = ArtifactIcons.Named("Sealed Map"), SheetWidth = PopupArt.Large, ContentHeight = 548,
            Content =
            [
                _difficulty = new BrinefoldTabToggleContainer(TabLook.Choice, LocalizeHelper.FromName("NAME_CALM_SEAS"), LocalizeHelper.FromName("NAME_WILD_SEAS"))
                {
                    Area = new(0, 0, 460, 56), Changed = tab => ShowSeas(isHard: tab == 1),
                },
                _list = new PaperScroll { Area = new(-8, 68, 1256, 352), IsHorizontal = true },
                new Picture((canvas, area) => Tray.Draw(canvas, area)) { Area = new(0, 368, 1248, 540) },
                new RoundButton { Area = new(26, 424, 86, 484), Icon = SystemIcons.Less, Click = () => _voyage.Chosen-- },
                _voyage = new StageVoyage { Area = new(104, 376, 1144, 532), StageChanged = _ => ShowTarget() },
                new RoundButton { Area = new(1162, 424, 1222, 484), Icon = SystemIcons.More, Click = () => _voyage.Chosen++ },
            ],
            Answers = [_moveButton = new PaperButton { Click = () => MoveAsync().Forget(), FontSize = 30 }],
        },
    ];

    protected override async Task OnPrepareAsync(Parameters parameters)
    {
        await base.OnPrepareAsync(parameters);
        // Without the parameter the chart opens at the mode being played; a missing key is normal
        // here and not worth a warning.
        var isHard = parameters.GetValueOrDefault(GameModeParamKey, _progress.CurGameMode, logWarning: false) == GameMode.Hard;
        _difficulty.Chosen = isHard ? 1 : 0;
        ShowSeas(isHard);
    }

    void ShowSeas(bool isHard)
    {
        // _cells holds just the cells of the tab on show, in row order, since the index found
        // below also sets the scroll position.
        _cells.Clear();
        var row = new Row { FitsWidth = true, Spacing = Gap, Padding = new Insets(Inner, Inner, Inner, Inner) };
        foreach (var model in isHard ? _maps.GetHardMapCellData() : _maps.GetMapCellData())
        {
            var cell = new MapCellView(model, NoteOf(model, isHard));
            cell.Clicked += () => Select(cell.Model);
            _cells.Add(cell);
            row.AddChild(cell);
        }
        _list.Content = row;
        // FindIndex gives -1 when the angler is in none of these seas, and Max turns that into the
        // first cell. The list then scrolls so that one cell stays visible before the chosen one:
        // of 10 cells with index 5 chosen, it starts at cell 4, at 4 × (286 + 26) = 1248. It goes
        // no further than the last four cells, and four or fewer stay at 0.
        var chosen = Math.Max(0, _cells.FindIndex(cell => cell.Model.OnProgress));
        Select(_cells[chosen].Model);
        // In the middle, as far as the row allows.
        _list.Position = Math.Max(0, Math.Min(_cells.Count - 4, chosen - 1)) * (286 + Gap);
    }

    string NoteOf(MapCellModel model, bool isHard)
    {
        var map = model.Map;
        if (!model.IsLock) return LocalizeHelper.FromDescription("DESC_FARTHEST_STAGE", $"{map.DisplayIndex}-{_maps.GetClearStageAmount(map.Index)}");
        // Names the sea to be finished first. For a wild sea that is the one whose index is the
        // remainder by Map.HardMaps, for a calm one its predecessor, so sea 5 names sea 4.
        var before = Map.Manager.GetItemByIndex(isHard ? map.Index % Map.HardMaps : map.Index - 1);
        return LocalizeHelper.FromDescription("DESC_FINISH_SEA", LocalizeHelper.FromName(before.NameIndex));
    }

    void Select(MapCellModel model)
    {
        _selected = model;
        foreach (var cell in _cells) cell.IsSelected = cell.Model == model;
        var reached = _maps.GetClearStageAmount(model.Map.Index);
        var isHere = model.Map.Index == _maps.CurrentMapIndex;
        // In the sea where the angler is, the voyage starts at the current stage, elsewhere at the
        // farthest one reached. The amount is never below what was reached: with 20 stages in the
        // table and 23 reached, 23 is passed.
        _voyage.Show($"{model.Map.DisplayIndex}", isHere ? _maps.CurrentStage : reached, reached, Math.Max(model.Map.StageAmount, reached));
        // The button names the sea too, so it has to be renewed even if the stage number stays the
        // same.
        ShowTarget();
    }

    void ShowTarget()
    {
        // No sea is selected until the first Select, and a stage change before that has nothing to
        // show.
        if (_selected is not { } sea) return;
        // Sea and stage must both match, so another stage of the present sea is still a place to
        // sail to.
        var isHere = sea.Map.Index == _maps.CurrentMapIndex && _voyage.Chosen == _maps.CurrentStage;
        _moveButton.Text = isHere ? LocalizeHelper.FromName("NAME_YOU_ARE_HERE") : LocalizeHelper.FromDescription("DESC_SET_SAIL_FOR", $"{sea.Map.DisplayIndex}-{_voyage.Chosen}");
        // A locked sea still gets its name on the button, but the button can't be pressed.
        _moveButton.Interactable = !sea.IsLock && !isHere;
    }

    async Task MoveAsync()
    {
        // Checks the lock once more, so nothing happens without an open sea, whatever state the
        // button is in.
        if (_selected is { IsLock: false } sea) await _gameManager.ForceMapChangeAsync(sea.Map.Index, _voyage.Chosen);
    }
}
