using Quellor.Engine.Objects;

namespace Quellor.Game.Ui.Controls;

/// <summary>Toggles of which one is on, by their places. It sits on what holds them.</summary>
public sealed class ToggleArray : Component
{
    readonly KitToggle[] _toggleArr;
    readonly KitToggleGroup _group = new();

    /// <summary>The first one is on.</summary>
    public ToggleArray(IEnumerable<KitToggle> toggles)
    {
        _toggleArr = [.. toggles];
        SetState(0);
        for (var i = 0; i < _toggleArr.Length; i++)
        {
            var index = i;
            _toggleArr[i].onValueChanged += isOn =>
            {
                if (isOn) Chosen?.Invoke(index);
            };
        }
    }

    /// <summary>Told when the player, or code, turns one on. Who presses the one that is on already, means it.</summary>
    public Action<int>? Chosen { get; init; }

    /// <summary>Chooses without a word.</summary>
    public void SetState(int index)
    {
        for (var i = 0; i < _toggleArr.Length; i++) _toggleArr[i].SetIsOnWithoutNotify(i == index);
    }

    protected override void OnCreated()
    {
        Owner.Add(_group);
        foreach (var toggle in _toggleArr) toggle.group = _group;
    }
}
