/*
 * Holds an on/off state and keeps it in step with an optional group. Clicks, code and the group
 * all change the state through Set, which stores it, lets the group react, updates the look and
 * then tells the listener. The toggle is a member of its group only while it is enabled and
 * active.
 */
using Quellor.Engine.Loop;
using Quellor.Engine.Motion;
using Quellor.Engine.Ui;
using SkiaSharp;

namespace Quellor.Game.Ui.Controls;

/// <summary>An on/off control. It shows its state by the opacity of two groups of objects, or as a subclass draws it.</summary>
public class KitToggle : KitControl
{
    const float FadeSeconds = 0.1f;

    public enum ToggleTransition
    {
        None = 0,
        Fade = 1,
    }

    KitToggleGroup? m_Group;
    bool m_IsOn;

    public ToggleTransition toggleTransition { get; set; } = ToggleTransition.Fade;
    public UiObject? onGroup { get; set; }
    public UiObject? offGroup { get; set; }

    /// <summary>Told of each change that isn't made silently.</summary>
    public Action<bool>? onValueChanged { get; set; }

    /// <summary>May refuse a player's tap; code isn't asked.</summary>
    public Func<bool>? onPredicateToggle { get; set; }

    public bool isOn
    {
        get => m_IsOn;
        set => Set(value, true);
    }

    public KitToggleGroup? group
    {
        get => m_Group;
        set
        {
            m_Group?.UnregisterToggle(this);
            m_Group = value;
            JoinGroup();
            PlayLook(instant: true);
        }
    }

    /// <summary>Something can be taken there. Toggles that paint a dot show it, until they are chosen.</summary>
    public bool HasNotice { get; set; }

    protected override DotRank? WantedDot => HasNotice && !isOn ? DotRank.Here : null;

    bool IsActiveAndEnabled => Enabled && ActiveInHierarchy;

    public void SetIsOnWithoutNotify(bool value) => Set(value, false);

    internal void Set(bool value, bool sendCallback)
    {
        // Also ends the recursion: the group calls Set(false) on the other members, and those
        // already off stop here.
        if (value == m_IsOn) return;
        // Stored before the group is asked, because AnyTogglesOn reads it.
        m_IsOn = value;
        // Membership is checked because NotifyToggleOn throws for a toggle that isn't in the list.
        if (m_Group is { IsActiveAndEnabled: true } members && IsActiveAndEnabled && members.AllToggle.Contains(this))
        {
            if (m_IsOn) members.NotifyToggleOn(this, sendCallback);
            else if (!members.AnyTogglesOn() && !members.allowSwitchOff)
            {
                // Switching off the only lit member is undone. The listener is still called, with
                // true, when a callback is wanted.
                m_IsOn = true;
                members.NotifyToggleOn(this, sendCallback);
            }
        }
        PlayLook(instant: toggleTransition == ToggleTransition.None);
        if (sendCallback) onValueChanged?.Invoke(m_IsOn);
    }

    protected override bool HasPicture => false;

    protected override void Paint(SKCanvas canvas, SKRect area) { }

    protected override void OnClick()
    {
        // Only an explicit false refuses, and then there is no sound either; without a predicate
        // the click goes on.
        if (onPredicateToggle?.Invoke() == false) return;
        base.OnClick();
        Set(!m_IsOn, true);
    }

    protected override void OnEnabled()
    {
        JoinGroup();
        PlayLook(instant: true);
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        // The state is kept, so a toggle that comes back lit switches the others off in JoinGroup.
        m_Group?.UnregisterToggle(this);
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        if (m_Group is { IsActiveAndEnabled: true } members) members.EnsureValidState();
    }

    /// <summary>Shows the state; turning on may take a moment.</summary>
    protected virtual void PlayLook(bool instant)
    {
        if (onGroup is null) return;
        if (offGroup is not null) offGroup.Alpha = m_IsOn ? 0 : 1;
        var target = m_IsOn ? 1f : 0f;
        if (instant || !m_IsOn || !ActiveInHierarchy)
        {
            // A fade still running would overwrite the opacity set next.
            if (Stage is not null) GameLoop.Current.Tweens.Kill(onGroup, "alpha");
            onGroup.Alpha = target;
        }
        else Tweens.Fade(onGroup, target, FadeSeconds).Unscaled();
    }

    void JoinGroup()
    {
        if (m_Group is null || !IsActiveAndEnabled) return;
        m_Group.RegisterToggle(this);
        if (m_IsOn) m_Group.NotifyToggleOn(this);
    }
}
