using Quellor.Game.MasterData;
using Quellor.Game.Save.Records;

namespace Quellor.Game.Shop.Draws;

/// <summary>One kind of draw: what can be paid for, and how far its level has come. Each thing drawn is a point of experience.</summary>
public sealed class GachaInfoModel(GachaType gachaType, GachaInfoBundleSet saved)
{
    public const int Buttons = 3;

    readonly GachaLevel[] _levels = [.. GachaLevel.Manager.Where(row => row.GachaType == gachaType)];

    public GachaType GachaType => gachaType;
    public IReadOnlyList<GachaInfo> Options { get; } = [.. GachaInfo.Manager.Where(row => row.GachaType == gachaType)];

    /// <summary>The one that can go on by itself.</summary>
    public int RepeatedOption => Math.Max(0, Options.Index().FirstOrDefault(option => option.Item.IsWhileGacha).Index);

    /// <summary>From the first draw on.</summary>
    public double TotalExp
    {
        get => saved.stackedExpValue;
        internal set => saved.stackedExpValue = value;
    }

    /// <summary>Jewel draws stay as they are.</summary>
    public bool HasLevels => _levels.Length > 0;

    public int Level => Place.Level;

    /// <summary>Towards the next level.</summary>
    public double Exp => Place.Exp;
    public double RequireExp => Place.RequireExp;
    public bool IsMaxLevel => _levels.Length == 0 || Level == _levels[^1].Level;

    /// <summary>The first level whose reward hasn't been taken; none when all have been.</summary>
    public GachaLevel? NextReward => Rewards.Where((_, i) => saved.getReward[i] != RewardReceiveState.Received).FirstOrDefault();

    /// <summary>A level's reward waits at its end.</summary>
    public bool CanReceiveReward => NextReward is { } reward && (reward.Level < Level || Exp >= RequireExp);

    GachaLevel[] Rewards => [.. _levels.Where(row => row.RewardItemGlobalIndex != -1)];

    /// <summary>An option's own draws and those that the level adds.</summary>
    public int GetDrawCount(int drawIndex) => Options[drawIndex].IterationCount + GetExtraDraws(drawIndex);

    public int GetExtraDraws(int drawIndex)
    {
        var extra = Array.Find(_levels, row => row.Level == Level)?.AdditionalGachaCount ?? [];
        return drawIndex < extra.Count ? extra[drawIndex] : 0;
    }

    public CurrencyType CurrencyType(int drawIndex) => Options[drawIndex].CurrencyType;

    internal void MarkReceived(GachaLevel reward) => saved.getReward[Array.IndexOf(Rewards, reward)] = RewardReceiveState.Received;

    (int Level, double Exp, double RequireExp) Place
    {
        get
        {
            var left = TotalExp;
            foreach (var row in _levels)
            {
                if (left < row.RequireExp) return (row.Level, left, row.RequireExp);
                left -= row.RequireExp;
            }
            return _levels is [.., var last] ? (last.Level, last.RequireExp, last.RequireExp) : (1, 0, 0);
        }
    }
}
