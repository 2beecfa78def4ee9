/*
 * Puts the monster's display over a running trip and leads to the result popup. The finish message
 * starts the painting of the result scene, and ShowResultAsync hands the popup the monster and
 * that painting, finished or not.
 */
using Quellor.Art.Core;
using Quellor.Art.Effects.Screen;
using Quellor.Engine.Injection;
using Quellor.Engine.Ui;
using Quellor.Game.App.Messages;
using Quellor.Game.Fishing.Modes;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using R3;
using SkiaSharp;

namespace Quellor.Game.EventSeas.Monsters;

/// <summary>Over the fight with a great monster.</summary>
public sealed class SaveUsModePageController : EventSeaPageController
{
    [Inject] readonly GameManager _gameManager = null!;
    [Inject] readonly Container _container = null!;

    SaveUsBaseViewModel? _monster;
    Task<Sprite>? _resultScene;

    protected override SKPoint ClockPlace => MonsterBar.Clock;
    protected override (ContentType Content, int Tab) Harbour => (Monster.ContentType, 0);

    /// <summary>
    /// Found on first use by the mode that is running, then kept. A mode without a monster makes
    /// First throw.
    /// </summary>
    SaveUsBaseViewModel Monster => _monster ??= SaveUsStartup.MonstersOf(_container).First(monster => monster.GameMode == _gameManager.CurrentMode.Mode);

    protected override IReadOnlyList<UiObject> BuildTrip() => [new MonsterHud(Monster)];

    protected override void OnPush(Parameters? parameters)
    {
        // The painting reads at once whether the last run was won, so that result must be in place
        // when the message is sent.
        MessageBrokerHelper.Receive<SecretSeaFinishMessage>().TakeUntilPopped(this).Subscribe(_ => _resultScene = SaveUsModeResultPopupController.PaintSceneAsync(Monster));
        base.OnPush(parameters);
    }

    protected override async Task ShowResultAsync()
    {
        var parameters = NavigationHelper.SpawnParam();
        parameters[SaveUsModeResultPopupController.MonsterParamKey] = Monster;
        // The task itself, not awaited. It is null if no finish message came, and then the popup
        // starts the painting.
        parameters[SaveUsModeResultPopupController.SceneParamKey] = _resultScene;
        await NavigationHelper.WaitForPopPushPopupAsync(Popup.SaveUsModeResultPopup, parameters);
    }
}
