/*
 * Stands in for the game's screens, account, content access and tracking so that rules can run
 * without an interface. Calls that would only show something do nothing or complete at once, while
 * calls whose outcome can be asked for later leave it in plain properties or a dictionary. All of
 * that state lives in memory, in the instance that was called, so a new instance starts from the
 * defaults.
 */
using Quellor.Game.Account;
using Quellor.Game.App;
using Quellor.Game.Fishing;
using Quellor.Game.Lobby.Tracking;
using Quellor.Game.MasterData;
using R3;

namespace Quellor.Simulation;

/// <summary>No pages, only the notice that a new map can be sailed to.</summary>
public sealed class SilentScreens : IFishingScreens
{
    public bool IsCovered { get; private set; }
    /// <summary>
    /// Raised by OfferNextMap and not lowered in this class, so whoever acts on the notice clears
    /// it through the public setter.
    /// </summary>
    public bool HasNewMap { get; set; }

    public void CoverMapChange(bool visible) => IsCovered = visible;

    /// <summary>
    /// Returns a finished task, so awaiting it continues at once.
    /// </summary>
    public Task GoBackHomeAsync() => Task.CompletedTask;

    public void OfferNextMap() => HasNewMap = true;

    public void OfferHelpAfterLoss()
    {
    }
}

/// <summary>The account's level, without its celebrations.</summary>
public sealed class SimulatedAccount : IAccountExperience
{
    public int Level { get; private set; } = 1;
    public double Exp { get; private set; }

    public void IncreaseExp(double exp)
    {
        Exp += exp;
        // One gain can cross several levels, so the requirement is read again after each. If level
        // 1 needed 10 and level 2 needed 20, a gain of 35 from the start would leave level 3 with
        // 5 over.
        for (var needed = FormulaHelper.GetAccountRequireExp(Level); Exp >= needed; needed = FormulaHelper.GetAccountRequireExp(Level))
        {
            Exp -= needed;
            Level++;
        }
    }
}

sealed class OpenContents : IContentAccess
{
    public Observable<ContentType> OpenedContents { get; } = Observable.Empty<ContentType>();

    public bool AccessibleContentsPage(ContentType contentType) => true;

    public void SetNotificationState(ContentType contentType, bool active)
    {
    }
}

public sealed class SimulatedTracking : ITrackingManageable
{
    /// <summary>
    /// Keyed by type and text. The other overloads turn their enum or global index into text first,
    /// so an enum value and its name share one entry, as do index 7 and "7".
    /// </summary>
    readonly Dictionary<(TrackingType, string), double> _values = [];

    public double GetBehaviourValue(TrackingType trackingType, CustomIdentifierType customIdentifierType) => GetBehaviourValue(trackingType, $"{customIdentifierType}");

    /// <summary>
    /// A key that was never set reads as 0, which lets AddBehaviourValue start a sum without
    /// preparing the entry.
    /// </summary>
    public double GetBehaviourValue(TrackingType trackingType, string customType) => _values.GetValueOrDefault((trackingType, customType));

    public void AddBehaviourValue(TrackingType trackingType, string customIdTypeString, double value) =>
        SetBehaviourValue(trackingType, customIdTypeString, GetBehaviourValue(trackingType, customIdTypeString) + value);

    public void AddBehaviourValue(TrackingType trackingType, CustomIdentifierType customIdentifierType, double value) =>
        AddBehaviourValue(trackingType, $"{customIdentifierType}", value);

    public void AddBehaviourValue(TrackingType trackingType, IContainGlobalIndex globalIndexForCustom, double value) =>
        AddBehaviourValue(trackingType, $"{globalIndexForCustom.GlobalIndex}", value);

    public void SetBehaviourValue(TrackingType trackingType, string customIdTypeString, double value) => _values[(trackingType, customIdTypeString)] = value;

    public void SetBehaviourValue(TrackingType trackingType, CustomIdentifierType customIdentifierType, double value) =>
        SetBehaviourValue(trackingType, $"{customIdentifierType}", value);

    public void SetBehaviourValue(TrackingType trackingType, IContainGlobalIndex globalIndexForCustom, double value) =>
        SetBehaviourValue(trackingType, $"{globalIndexForCustom.GlobalIndex}", value);
}
