using Quellor.Game.App;
using Quellor.Game.Fishing.Modes;
using Quellor.Game.MasterData;

namespace Quellor.Game.EventSeas;

/// <summary>Sails to an event and takes the ticket for it, in this order: whoever doesn't arrive keeps the ticket.</summary>
public sealed class EventEnteringUseCase(GameManager gameManager, EventRunViewModel run) : IUseCase
{
    /// <returns>Whether a trip has begun. Its page comes next.</returns>
    public async Task<bool> ExecuteAsync(GameMode mode, int stage, object? userData, CurrencyType ticket, double fee)
    {
        if (gameManager.CurrentMode is EventModeManagerBase { IsOver: false }) return false;
        if (!await gameManager.ChangeSecretSeaModeAsync(mode, stage, userData)) return false;
        if (run.Begin(mode, ticket, fee)) return true;
        await gameManager.ReturnToNormalModeAsync();
        return false;
    }
}
