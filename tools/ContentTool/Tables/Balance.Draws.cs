namespace ContentTool.Tables;

static partial class Balance
{
    public static readonly Dictionary<GachaType, (CurrencyType Currency, int Amount)> DrawPrices = new()
    {
        [GachaType.Artifact] = (CurrencyType.EnergyOfLife, 300),
        [GachaType.Rod] = (CurrencyType.VeskoCoin, 10),
        [GachaType.Reel] = (CurrencyType.VeskoCoin, 10),
        [GachaType.Lure] = (CurrencyType.VeskoCoin, 10),
        [GachaType.ConstellationJewelry] = (CurrencyType.GuideOfNightSky, 10),
    };

    /// <summary>How many draws one tap makes; the marked one is used when drawing on and on.</summary>
    public static readonly (int Count, bool Repeats)[] DrawOptions = [(10, false), (30, true), (100, false)];

    public const int DrawLevels = 10;

    public static int DrawsForLevel(GachaType type, int level) => (type == GachaType.Artifact ? 26 : 100) * level * level;

    /// <summary>Chances of the six grades in a pool, from its lowest up.</summary>
    public static readonly int[] GradeOdds = [5000, 2700, 1400, 650, 200, 50];

    /// <summary>Each level of a draw leaves two grades behind.</summary>
    public static ItemGradeType LowestGrade(int level) => (ItemGradeType)(2 * (level - 1));
    public static ItemGradeType BestGrade(int level) => LowestGrade(level) + GradeOdds.Length - 1;

    /// <summary>For one cut; there are ten of them.</summary>
    public static readonly int[] JewelOdds = [620, 260, 90, 25, 5];
}
