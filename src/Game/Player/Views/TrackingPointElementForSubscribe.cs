using Quellor.Engine.Injection;
using Quellor.Engine.Ui;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Tracking;
using Quellor.Game.Ui.Controls;
using R3;

namespace Quellor.Game.Player.Views;

/// <summary>A red dot that follows one kind of tracking.</summary>
public sealed class TrackingPointElementForSubscribe(TrackingType trackingType) : UiObject
{
    [Inject] readonly BehaviourTrackingManager _behaviourTrackingManager = null!;

    readonly PaperBadge _trackingDotImage = new() { Anchor = Anchor.Fill, Active = false };
    IDisposable? _following;

    /// <summary>Follow by itself while it is shown; otherwise whoever shows it calls <see cref="Subscribe"/>.</summary>
    public bool AutoSubscribe { get; init; } = true;

    public void Subscribe()
    {
        _following?.Dispose();
        _following = _behaviourTrackingManager.TrackingStateDict[trackingType].Subscribe(active => _trackingDotImage.Active = active);
    }

    /// <summary>The player has looked: all dots of the kind go.</summary>
    public void ActiveForToggle(bool value)
    {
        if (value) _behaviourTrackingManager.InactiveTracking(trackingType);
    }

    protected override void OnCreated() => AddChild(_trackingDotImage);

    protected override void OnEnabled()
    {
        if (AutoSubscribe) Subscribe();
    }

    protected override void OnDisabled() => _following?.Dispose();
}
