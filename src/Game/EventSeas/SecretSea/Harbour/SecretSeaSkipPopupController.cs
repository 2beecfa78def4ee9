/*
 * Adapts the common skip popup to a secret sea. Open passes the view model along as a navigation
 * parameter, OnPrepareAsync takes it out again, and the overrides then ask the skip use case how
 * many skips are possible, what they bring, and to carry them out.
 */
using Quellor.Art.Ui;
using Quellor.Engine.Injection;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Items;
using Quellor.Game.Ui.Views;

namespace Quellor.Game.EventSeas.SecretSea.Harbour;

/// <summary>Each ticket brings the best trip's rewards again.</summary>
public sealed class SecretSeaSkipPopupController : SkipPopupController
{
    const string SeaParamKey = "sea";

    [Inject] readonly SecretSeaSkipUseCase _skip = null!;

    SecretSeaViewModelBase _sea = null!;

    protected override StatusBarOption StatusBarOption { get; } = new();
    protected override string ExplainTerm => "DESC_EVENT_SKIP";
    protected override CurrencyType Ticket => _sea.Fee.Type;
    protected override int Most => _skip.MostOf(_sea);

    public static void Open(SecretSeaViewModelBase sea) =>
        NavigationHelper.PushPopup(Popup.SecretSeaSkipPopup, NavigationHelper.SpawnParam(SeaParamKey, sea));

    protected override Task OnPrepareAsync(Parameters parameters)
    {
        // Must come before Choose and the base call, because Ticket, Most and RewardsOf read _sea.
        // Opening the popup without a sea fails here at once.
        _sea = parameters.GetValue<SecretSeaViewModelBase>(SeaParamKey) ?? throw new NavigationException("Which sea?");
        Choose(1);
        return base.OnPrepareAsync(parameters);
    }

    protected override IReadOnlyList<Reward> RewardsOf(int count) => TrayRewards.Of(SecretSeaSkipUseCase.RewardsOf(_sea, count), SecretSeaLook.Grounds);

    protected override IReadOnlyList<ItemBase> Skip(int count) => _skip.Execute(_sea, count);
}
