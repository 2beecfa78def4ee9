using Quellor.Engine;
using Quellor.Game.App;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Combat;

namespace Quellor.Game.Growth.Constellations;

/// <summary>One attempt at the next level. The food is gone either way; a failure makes the next success likelier.</summary>
public sealed class ConstellationJewelryEnhanceUseCase(ConstellationJewelryRepository repository, ConstellationAbilities abilities) : IUseCase
{
    const string Tag = "별 보석 강화 검증";

    /// <summary>Only for a jewel that is full and can still grow.</summary>
    public bool Execute(ConstellationJewelryUniqueModel jewelry)
    {
        if (jewelry.IsMaxLevel || !jewelry.MaxExp) throw new InvalidOperationException("This jewel can't be enhanced now.");
        var rolled = ProbabilityHelper.Chance(jewelry.EnhanceProbability);
        Log.Verbose(Tag, $"별보석 강화 시도, 보석의 열망: {jewelry.DesirePoint}, 강화 확률: {jewelry.EnhanceProbability}");
        var success = rolled || jewelry.DesirePoint >= Constants.BASE_VALUE_FOR_PERCENT;
        if (success) Rise(jewelry);
        else
        {
            var points = ConstellationHelper.GetEnhanceTableData(jewelry.Level).ObtainDesirePoint;
            Log.Verbose(Tag, $"별보석 강화 실패ㅋ: 보석의 열망 + {points}");
            jewelry.DesirePoint = Math.Min(jewelry.DesirePoint + points, Constants.BASE_VALUE_FOR_PERCENT);
        }
        jewelry.Exp = 0;
        repository.Update(new ConstellationJewelryEnhanceDto(jewelry.UniqueIndex, jewelry.Level, 0, jewelry.DesirePoint));
        return success;
    }

    /// <summary>In its star it gives the more at once.</summary>
    void Rise(ConstellationJewelryUniqueModel jewelry)
    {
        if (jewelry.InSlot) abilities.Remove(jewelry);
        Log.Verbose(Tag, $"별보석 강화 성공: 레벨 {jewelry.Level} -> {jewelry.Level + 1}");
        jewelry.Level++;
        jewelry.DesirePoint = 0;
        if (jewelry.InSlot) abilities.Add(jewelry);
    }
}
