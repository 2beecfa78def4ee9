namespace ContentTool.Tables;

/// <summary>
/// The numbers that decide how the game feels, in one place. Percentages and chances are ten-thousandths. Run
/// <c>ContentTool generate</c> after a change.
/// </summary>
static partial class Balance
{
    // ---- where everybody starts ----

    /// <summary>Small whole numbers: damage of two digits, health of three. Speeds are blows in 10000 seconds.</summary>
    public const int PlayerAttack = 20, PlayerHealth = 150, PlayerSpeed = 14000;
    public const int FishAttack = 4, FishHealth = 100, FishSpeed = 6000;

    // ---- fish, seas and what they pay ----

    /// <summary>A stretch of stages and what each of its stages multiplies. Stages count on through all seas of a route.</summary>
    public sealed record StageBand(int From, int To, double Health, double Attack, double Gold, double Exp, int StonesPer100000);

    /// <summary>The last sea has no end, so the curve must flatten out before its numbers do.</summary>
    static readonly StageBand[] Curve =
    [
        new(1, 1, 1, 1, 0.5, 1, 0),
        new(2, 4, 1.3, 1.14, 1.06, 1.04, 4000),
        new(5, 12, 1.29, 1.10, 1.06, 1.04, 4000),
        new(13, 27, 1.09, 1.09, 1.07, 1.05, 6000),
        new(28, 47, 1.09, 1.075, 1.08, 1.05, 8000),
        new(48, 87, 1.073, 1.052, 1.07, 1.05, 10000),
        new(88, 137, 1.079, 1.043, 1.065, 1.05, 12000),
        new(138, 192, 1.078, 1.053, 1.06, 1.037, 14000),
        new(193, 252, 1.08, 1.054, 1.06, 1.038, 16000),
        new(253, 1000, 1.068, 1.05, 1.04, 1.016, 18000),
        new(1001, 5000, 1.01, 1.01, 1.005, 1.002, 20000),
        new(5001, int.MaxValue, 1, 1, 1, 1, 20000),
    ];

    /// <summary>
    /// Nobody can fall back from the first stage of a sea. From this sea on its fish are weaker than the last ones of the sea before, so
    /// that whoever has only just passed those doesn't lose one after the other. The stages behind it grow from there.
    /// </summary>
    const int FirstCalmArrival = 7;
    const double Calm = 0.85;

    public static readonly StageBand[] StageBands = [.. Curve.SelectMany(WithCalmArrivals)];

    static IEnumerable<StageBand> WithCalmArrivals(StageBand band)
    {
        for (var (sea, stage) = (1, 1); sea <= Seas.Home.Length; stage += Seas.Home[sea++ - 1].Stages)
        {
            if (sea < FirstCalmArrival || stage < band.From || stage > band.To) continue;
            if (stage > band.From) yield return band with { To = stage - 1 };
            yield return band with { From = stage, To = stage, Health = Calm, Attack = Calm };
            band = band with { From = stage + 1 };
        }
        yield return band;
    }

    /// <summary>How much stronger than common fish the others are. It is paid in the first stage, and lasts.</summary>
    static readonly (float Attack, float Health) Unique = (1.3f, 1.8f), CommonBoss = (1.6f, 5), UniqueBoss = (1.8f, 6);

    public static Stage Strength(StageBand band)
    {
        var first = band.From == 1;
        float Attack((float Attack, float Health) kind) => (float)band.Attack * (first ? kind.Attack : 1);
        float Health((float Attack, float Health) kind) => (float)band.Health * (first ? kind.Health : 1);
        return new Stage(Cells.None)
        {
            Index = Array.IndexOf(StageBands, band) + 1, StageMin = band.From, StageMax = band.To,
            CommonAtkWeight = (float)band.Attack, CommonHpWeight = (float)band.Health, CommonAtkSpdWeight = 1,
            CommonUniqueAtkWeight = Attack(Unique), CommonUniqueHpWeight = Health(Unique), CommonUniqueAtkSpdWeight = 1,
            BossCommonAtkWeight = Attack(CommonBoss), BossCommonHpWeight = Health(CommonBoss), BossCommonAtkSpdWeight = 1,
            BossUniqueAtkWeight = Attack(UniqueBoss), BossUniqueHpWeight = Health(UniqueBoss), BossUniqueAtkSpdWeight = 1,
        };
    }

    public static StageRewardWeight Reward(StageBand band) => new(Cells.None)
    {
        Index = Array.IndexOf(StageBands, band) + 1, MinLevel = band.From, MaxLevel = band.To,
        GoldWeight = (float)band.Gold, ExpWeight = (float)band.Exp, TranscendenceStoneRate = band.StonesPer100000,
    };

    public static readonly AccountExpWeight[] AccountLevels =
    [
        Level(1, 1, 10, 1.25), Level(2, 11, 30, 1.12), Level(3, 31, 60, 1.08), Level(4, 61, 100, 1.05), Level(5, 101, 200, 1.03), Level(6, 201, 1000, 1.0108), Level(7, 1001, int.MaxValue, 1),
    ];

    /// <summary>What a catch of each type pays, beside the gold and experience of its stage.</summary>
    public static readonly FishGradeType[] Catches =
    [
        Catch(1, FishType.Common, 1, 1, 1, 3, 1),
        Catch(2, FishType.UniqueNormal, 3, 2, 2, 5, 3),
        Catch(3, FishType.UniqueBoss, 8, 5, 5, 10, 10),
        Catch(4, FishType.CommonBoss, 3, 3, 2, 4, 2),
    ];

    /// <summary>A fish as something to own: size, its share in the aquarium's gold, and the presents for catching it.</summary>
    public readonly record struct FishWorth(float Kilograms, float Scale, int AquariumGold, int FirstCatchCoins, int RecordMedals, int FamilyCoins);

    public static FishWorth Fish(FishType type, int sea) => type switch
    {
        FishType.Common => new(0.6f + sea * 0.1f, 1, 10, 10, 1, 100),
        FishType.UniqueNormal => new(4 + sea % Seas.FirstEvent, 1.25f, 30, Coins(sea, 30), 2, Coins(sea, 200)),
        _ => new(30 + sea % Seas.FirstEvent * 8, 1.7f, 100, Coins(sea, 60), 5, Coins(sea, 300)),
    };

    /// <summary>The late seas pay less for the fish book: the day of their discovery brings enough from elsewhere.</summary>
    static int Coins(int sea, int amount) => sea < FirstCalmArrival ? amount : amount * 6 / 10;

    static AccountExpWeight Level(int index, int from, int to, double weight) => new(Cells.None) { Index = index, MinLevel = from, MaxLevel = to, Weight = weight };

    static FishGradeType Catch(int index, FishType type, float gold, float exp, int fewestStones, int stonesBelow, int lifeEnergy) => new(Cells.None)
    {
        Index = index, FishType = type, AdditionalGoldWeight = gold, AdditionalExpWeight = exp, MinTransStoneAmount = fewestStones, MaxTransStoneAmount = stonesBelow, EnergyOfLifeAmount = lifeEnergy,
    };
}
