using Quellor.Engine.Injection;
using Quellor.Engine.Objects;
using Quellor.Game.Growth.Character;
using Quellor.Game.Lobby.Contents;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Items;
using R3;

namespace Quellor.Game.Lobby.Deck;

/// <summary>Lights the growth door's red dot while an upgrade can be paid.</summary>
public sealed class GrowthNotice : Component
{
    const double Seconds = 0.5;

    [Inject] readonly CharacterViewModel _characterViewModel = null!;
    [Inject] readonly ICurrencyManageable _purse = null!;
    [Inject] readonly ViewContentManager _viewContentManager = null!;

    IDisposable? _subscription;

    // Buying a hundred levels in a row asks once, not a hundred times.
    protected override void OnStart() => _subscription = _purse.GetReactiveCurrencyAmount(CurrencyType.Gold)
        .ThrottleLast(TimeSpan.FromSeconds(Seconds))
        .Prepend(0)
        .Subscribe(_ => _viewContentManager.SetNotificationState(ContentType.Character, _characterViewModel.GetCanLevelUpAbilityCellViewData().Count > 0));

    protected override void OnDestroyed() => _subscription?.Dispose();
}
