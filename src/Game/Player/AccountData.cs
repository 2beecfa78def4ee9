using R3;

namespace Quellor.Game.Player;

/// <summary>Who plays, and how far they have come. Setting the level tells everybody, but celebrates nothing.</summary>
public sealed class AccountData
{
    readonly ReactiveProperty<int> _level = new(1);

    public string AccountName { get; set; } = "";
    public string AccountID { get; set; } = "";
    public double Exp { get; set; }
    public int Level { get => _level.Value; set => _level.Value = value; }

    public ReadOnlyReactiveProperty<int> LevelAsObservable() => _level;
}
