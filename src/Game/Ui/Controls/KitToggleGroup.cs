using Quellor.Engine.Objects;

namespace Quellor.Game.Ui.Controls;

/// <summary>Toggles of which one is on: exactly one, unless switching off is allowed.</summary>
public sealed class KitToggleGroup : Component
{
    public const int InvalidIndex = -1;

    readonly List<KitToggle> m_Toggles = [];

    public bool allowSwitchOff { get; set; }

    /// <summary>Gets the place of the toggle that went on, or -1 after all were switched off.</summary>
    public Action<int>? onActiveToggleChanged { get; set; }

    /// <summary>The toggles that are active now, in the order in which they became so.</summary>
    public IReadOnlyList<KitToggle> AllToggle => m_Toggles;

    public void RegisterToggle(KitToggle toggle)
    {
        if (!m_Toggles.Contains(toggle)) m_Toggles.Add(toggle);
    }

    public void UnregisterToggle(KitToggle toggle) => m_Toggles.Remove(toggle);

    public void NotifyToggleOn(KitToggle toggle, bool sendCallback = true)
    {
        if (!m_Toggles.Contains(toggle)) throw new ArgumentException($"Toggle {toggle} is not part of ToggleGroup {this}");
        // A listener may close the screen, and the list with it.
        for (var i = 0; i < m_Toggles.Count; i++)
            if (m_Toggles[i] != toggle) m_Toggles[i].Set(false, sendCallback);
            else if (sendCallback) onActiveToggleChanged?.Invoke(i);
    }

    public void EnsureValidState()
    {
        if (!allowSwitchOff && !AnyTogglesOn() && m_Toggles.Count > 0)
        {
            var first = m_Toggles[0];
            first.Set(true, true);
            NotifyToggleOn(first);
        }
        var kept = GetFirstActiveToggle();
        foreach (var toggle in ActiveToggles().ToArray())
            if (toggle != kept) toggle.Set(false, true);
    }

    public bool AnyTogglesOn() => GetFirstActiveToggle() is not null;

    public IEnumerable<KitToggle> ActiveToggles() => m_Toggles.Where(t => t.isOn);

    public KitToggle? GetFirstActiveToggle() => m_Toggles.Find(t => t.isOn);

    public int GetActiveToggleIndex() => allowSwitchOff ? InvalidIndex : m_Toggles.FindIndex(t => t.isOn);

    public KitToggle? GetToggleByIndex(int index) => index >= 0 && index < m_Toggles.Count ? m_Toggles[index] : null;

    public void SetAllTogglesOff(bool sendCallback = true)
    {
        var allowed = allowSwitchOff;
        allowSwitchOff = true;
        foreach (var toggle in m_Toggles.ToArray()) toggle.Set(false, sendCallback);
        allowSwitchOff = allowed;
        onActiveToggleChanged?.Invoke(InvalidIndex);
    }

    public override string ToString() => Owner.Name;

    protected override void OnEnabled() => EnsureValidState();

    protected override void OnStart() => EnsureValidState();
}
