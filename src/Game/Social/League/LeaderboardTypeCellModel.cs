using Quellor.Game.MasterData;
using Quellor.Game.Ui.Cells;

namespace Quellor.Game.Social.League;

/// <summary>Something to choose in the picker: a kind of board, or a sea.</summary>
public sealed class LeaderboardTypeCellModel(int arrayIndex, string mapName, bool isOn = false, Map? sea = null) : SelectableCellModelBase(isOn)
{
    /// <summary>A sea's number from 1, or the value of a kind.</summary>
    public int ArrayIndex { get; } = arrayIndex;
    public string MapName { get; set; } = mapName;

    /// <summary>None for kinds of boards.</summary>
    public Map? Sea { get; } = sea;

    public override int SignatureIndex => -1;
}
