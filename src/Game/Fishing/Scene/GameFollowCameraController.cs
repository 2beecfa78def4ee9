using System.Numerics;
using Quellor.Engine.Loop;
using Quellor.Engine.Objects;
using Quellor.Game.App.Messages;
using R3;

namespace Quellor.Game.Fishing.Scene;

/// <summary>
/// Looks at the sea, with a shot of its own for each phase of a catch; from one to the next it glides. Whoever draws asks what is
/// seen at that moment.
/// </summary>
public sealed class GameFollowCameraController : SceneObject
{
    /// <summary>What a shot shows: its middle and half its height, in the world's units.</summary>
    /// <param name="Lean">Part of the way to its target by which it gives way.</param>
    readonly record struct Shot(float X, float Y, float Half, float Lean = 0, float BlendSeconds = 0.7f);

    static readonly Shot[] Shots =
    [
        new(4, 45, 29), // Arrival
        new(-12, 41, 28), // Idle
        new(4, 45, 29), // Departure
        new(-14, 41, 25, 0.4f), // Casting
        new(-24, 35, 23), // WaitForHooking
        new(-19, 39, 21, 0, 0.25f), // Hooking
        new(-20, 38, 27), // Fighting
        new(-6, 43, 24, 0.15f), // Landing
        new(-24, 37, 28), // Failure
    ];

    readonly SceneObject?[] _targets = new SceneObject?[Shots.Length];
    Vector3 _from;
    double _switchedAt = double.MinValue;
    int _hidingPages;
    IDisposable? _pages;

    public CameraFlowState CurrentState { get; private set; }

    /// <summary>A panel covers the right side: angler and fish move over to the left.</summary>
    public bool MakesRoom { get; set; }

    /// <summary>False while a page covers the sea.</summary>
    public bool IsOn => Active && _hidingPages == 0;

    /// <summary>Middle and half height of what is seen now.</summary>
    public Vector3 View
    {
        get
        {
            var shot = Shots[(int)CurrentState];
            var part = Math.Clamp((float)(GameLoop.Current.Clock.Time - _switchedAt) / shot.BlendSeconds, 0, 1);
            return Vector3.Lerp(_from, Aim(shot), part * part * (3 - 2 * part));
        }
    }

    public void SetCamera(CameraFlowState state)
    {
        if (state == CurrentState && _switchedAt > double.MinValue) return;
        _from = _switchedAt == double.MinValue ? Aim(Shots[(int)state]) : View;
        (CurrentState, _switchedAt) = (state, GameLoop.Current.Clock.Time);
    }

    /// <summary>What the shot of a phase turns to.</summary>
    public void SetTarget(CameraFlowState state, SceneObject target) => _targets[(int)state] = target;

    public void HandleGameCameraMessage(GameCameraMessage message) => _hidingPages = Math.Max(0, _hidingPages + (message.Visible ? -1 : 1));

    protected override void OnCreated()
    {
        SetCamera(CameraFlowState.Idle);
        _pages = MessageBrokerHelper.Receive<GameCameraMessage>().Subscribe(HandleGameCameraMessage);
    }

    protected override void OnDestroyed() => _pages?.Dispose();

    Vector3 Aim(Shot shot)
    {
        var middle = new Vector2(shot.X, shot.Y);
        if (shot.Lean > 0 && _targets[(int)CurrentState] is { IsAlive: true } target) middle = Vector2.Lerp(middle, target.WorldPosition, shot.Lean);
        return new(middle, shot.Half);
    }
}
