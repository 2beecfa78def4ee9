using Quellor.Game.Ui.Cells;

namespace Quellor.Game.Social.League;

/// <summary>One angler on a board.</summary>
public sealed class RankingModel : CellModelBase
{
    public RankingModel() => CellIdentifier = nameof(RankingCellView);

    public int LeagueType { get; init; }

    /// <summary>From 1; 0 without a place.</summary>
    public int Rank { get; init; }
    public int ProfileIconGlobalIndex { get; init; }
    public string CountyCode { get; init; } = "";
    public string UserID { get; init; } = "";
    public string Name { get; init; } = "";
    public int FishGlobalIndex { get; init; }
    public double Value { get; init; }

    /// <summary>0 none, 1 the card of a month, 2 that of a lifetime.</summary>
    public int VIP { get; init; }
}

/// <summary>The first three, who stand together.</summary>
public sealed class PodiumModel : CellModelBase
{
    public PodiumModel(IReadOnlyList<RankingModel> first) => (First, CellIdentifier) = (first, nameof(PodiumCellView));

    public IReadOnlyList<RankingModel> First { get; }
}
