/*
 * Pays for a trip through the common event entry and reports it. Only when that entry succeeds are
 * the attempt tracked and the daily task told, so a refused entry counts for neither and returns
 * false.
 */
using Quellor.Game.App;
using Quellor.Game.App.Messages;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Tracking;

namespace Quellor.Game.EventSeas.SecretSea;

/// <summary>Sets sail for the place that is chosen in a secret sea.</summary>
public sealed class SecretSeaEnteringUseCase(EventEnteringUseCase enter, ITrackingManageable tracking) : IUseCase
{
    public async Task<bool> ExecuteAsync(SecretSeaViewModelBase sea)
    {
        if (!await enter.ExecuteAsync(sea.Mode, sea.Chosen, sea.UserData, sea.Fee.Type, (double)sea.Fee.Amount)) return false;
        tracking.AddBehaviourValue(TrackingType.TryEntryTypeContent, sea.TrackingId, 1);
        MessageBrokerHelper.Publish(new DailyTaskAttackSecretSeaMsg(1));
        return true;
    }
}
