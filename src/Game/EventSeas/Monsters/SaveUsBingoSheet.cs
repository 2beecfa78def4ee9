/*
 * Shows a monster's board of hatches and takes the tokens for turning them. A click on the button
 * runs TurnAsync: the use case pays, picks the tile, gives the prize and saves before anything
 * moves, and only then does the hatch open and, if an outfit was won, its popup follow. Refresh
 * brings button, price and board in line with the view model. The setting in ConfigHelper decides
 * whether prizes show through, and the switch writes it.
 */
using Quellor.Art.Ui;
using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.App.Settings;
using Quellor.Game.App.Sounds;
using Quellor.Game.App.Texts;
using Quellor.Game.Growth.Avatars;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Views;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Popups;

namespace Quellor.Game.EventSeas.Monsters;

/// <summary>Nine hatches, each with a prize that one can win again and again, and an outfit behind all of them.</summary>
sealed class SaveUsBingoSheet(SaveUsBaseViewModel monster) : SaveUsSheet(monster)
{
    const float Board = Top + 602;
    /// <summary>Between two hatches.</summary>
    const double RestSeconds = 0.8;

    [Inject] readonly SaveUsBingoOpenUseCase _open = null!;

    HatchBoardView _board = null!;
    CurrencyButtonModule _turnButton = null!;
    PaperSwitch _peek = null!;
    /// <summary>
    /// Up while a hatch opens: it turns away a second click and keeps Refresh off the board.
    /// </summary>
    bool _isTurning;

    protected override IReadOnlyList<UiObject> Build() =>
    [
        _board = new HatchBoardView(Monster) { Area = new(3, Top, 605, Board) },
        new Label(LocalizeHelper.FromName("NAME_BINGO_SHOW")) { Area = new(0, Board + 14, 500, Board + 78), Size = 25 },
        _peek = new PaperSwitch { Area = new(526, Board + 22, 602, Board + 70), onValueChanged = Peek },
        _turnButton = new CurrencyButtonModule
        {
            Area = new(0, Board + 100, 608, Board + 192),
            Kind = ButtonKind.Main, Text = LocalizeHelper.FromName("NAME_BINGO_TURN"), Sound = null,
            Click = () => TurnAsync().Forget(),
        },
    ];

    protected override void OnPush(Parameters? parameters)
    {
        // Without notifying, or Peek would write the setting just read and refresh once more.
        _peek.SetIsOnWithoutNotify(ConfigHelper.ShowMorayBingoReward);
        base.OnPush(parameters);
    }

    protected override void Refresh()
    {
        // Behind nine open hatches there are still prizes, again and again.
        _turnButton.Text = LocalizeHelper.FromName(Monster.ReadBingo().IsWhole ? "NAME_BINGO_AGAIN" : "NAME_BINGO_TURN");
        _turnButton.SetWholeInfo(Monster.Token, SaveUsBingo.Price);
        _board.ShowsPrizes = ConfigHelper.ShowMorayBingoReward;
        // A board in the middle of a turn is left as it is; TurnAsync calls Refresh again when the
        // hatch is done.
        if (!_isTurning) _board.Refresh();
    }

    void Peek(bool isOn)
    {
        ConfigHelper.ShowMorayBingoReward = isOn;
        Refresh();
    }

    async Task TurnAsync()
    {
        if (_isTurning) return;
        // Null means fewer than 100 tokens, and then nothing was paid.
        if (_open.Execute(Monster) is not var (place, avatar))
        {
            Notice.Refuse(LocalizeHelper.FromDescription("DESC_BINGO_LACK"));
            return;
        }
        // Prize and outfit are the player's by now; the rest is show.
        _isTurning = true;
        _turnButton.Interactable = false;
        try
        {
            AudioHelper.Play(Fx.EFFECT_HATCH_OPEN);
            _board.Open(place);
            await Frame.DelayUnscaled(avatar is null ? RestSeconds : HatchBoardView.PrizeSeconds, Life);
        }
        finally
        {
            // The flag has to fall before Refresh, which would otherwise pass over the board. In a
            // finally block, so that a wait that is broken off can't leave the button dead.
            _isTurning = false;
            _turnButton.Interactable = true;
            Refresh();
        }
        // Null unless this turn completed the board and the outfit was new to the player.
        if (avatar is not null) ShowAvatar(avatar);
    }

    static void ShowAvatar(CharacterAvatar avatar)
    {
        AudioHelper.Play(Fx.EFFECT_HATCH_ALL);
        NavigationHelper.PushPopup(Popup.ObtainAvatarPopup, NavigationHelper.SpawnParam(ObtainAvatarPopupController.CharacterAvatarParamKey, new List<CharacterAvatar> { avatar }));
    }
}
