/*
 * Holds the answers of the server's own games, plain data without behaviour. Those that derive
 * from ResponseBase bring a StatusCode along; the rest are judged by their content alone.
 * RecordMap writes a type's own properties first and the inherited ones after them: a ResBeiKe
 * goes out as a map of three keys, BeiKe, NextLv and StatusCode.
 */
namespace Quellor.Wire;

// Answers about the server's own games. The spelling of each name is what travels.

public sealed class ResLevelPoint : ResponseBase
{
    public int Chapter { get; set; }
    public int Maplevel { get; set; }
    public bool isMax { get; set; }
    public int DoubleHP { get; set; }
    public int DoubleATK { get; set; }
}

public sealed class ResBeiKe : ResponseBase
{
    public int BeiKe { get; set; }
    public string? NextLv { get; set; }
}

public sealed class ResZhenzhu : ResponseBase
{
    public double ZhenZhu { get; set; }
    public int Beike { get; set; }
    public string? Config { get; set; }
    public string? NextLv { get; set; }
    public int State { get; set; }
    public string? ErrCode { get; set; }
    public int DayGetZhu { get; set; }
    public int DayAllZhu { get; set; }
}

/// <summary>
/// Has no StatusCode, so a failure can't be told here by a code.
/// </summary>
public sealed class ResDrawConfig
{
    public List<DrawConfig>? drawConfig { get; set; }
    public bool canDraw { get; set; }
}

public sealed class DrawConfig
{
    public int id { get; set; }
    public int num { get; set; }
    public int prop { get; set; }
}

public sealed class ResDraw : ResponseBase
{
    /// <summary>
    /// Empty when built in code, but null after reading a map that lacks the key, so readers check
    /// for null.
    /// </summary>
    public List<RewardGameItem>? Rewards { get; set; } = [];
}

public sealed class ResSevenDay : ResponseBase
{
    /// <summary>
    /// Being sets, Signs and Received hold a number at most once and promise no order.
    /// </summary>
    public HashSet<int>? Signs { get; set; }
    public HashSet<int>? Received { get; set; }
    public DateTime Overtime { get; set; }
    public List<RewardGameItem>? Rewards { get; set; }
}

public sealed class ResGetSeventDay : ResponseBase
{
    public List<RewardGameItem>? Rewards { get; set; }
}

/// <summary>
/// Like ResDrawConfig it stands outside ResponseBase and carries no StatusCode; its lists may each
/// be null.
/// </summary>
public sealed class ResFishCard
{
    public List<DailyRedPacketConfig>? Configs { get; set; }
    public double ReChargeTotal { get; set; }
    public List<PlayerRank>? rankNames { get; set; }
    public double MyBalance { get; set; }
    public bool AliPayState { get; set; }
    public bool WXPayState { get; set; }
    public int realName { get; set; }
    public List<MoneyConfig>? moneyConfig { get; set; }
}

public sealed class DailyRedPacketConfig
{
    public int id { get; set; }
    /// <summary>
    /// These three travel as text, unlike the numbers around them; changing a type here changes the
    /// wire format.
    /// </summary>
    public string? Limit { get; set; }
    public string? ReceivedCount { get; set; }
    public string? MaxCount { get; set; }
    public int status { get; set; }
    public int handbook { get; set; }
}

public sealed class MoneyConfig
{
    public int id { get; set; }
    public double money { get; set; }
    public bool isWX { get; set; }
    public bool isAli { get; set; }
}
