using Quellor.Engine;
using Quellor.Game.App;
using Quellor.Game.Save.Records;
using Quellor.Game.Save.Repositories;
using Quellor.Game.Storage;

namespace Quellor.Game.Player.Ads;

/// <summary>How often each ad was shown, and when it can be shown again; the latter belongs to the computer, not to the save.</summary>
public sealed class RewardAdsRepository(PrefsFacade preferences) : IRepository
{
    RewardAdsBundle _ads = null!;

    public void Initialize() => _ads = Loaded.Bundle<RewardAdsBundle>();

    public IEnumerable<RewardAdsDao> ReadAll() => Enum.GetValues<AdsType>().Select(Read);

    public RewardAdsDao Read(AdsType adsType) =>
        new(adsType, _ads.Load((int)adsType).showCount, SaveText.ToDate(preferences.GetString($"{adsType}")) ?? DateTime.MinValue);

    public void Update(RewardAdsDto dto)
    {
        var set = _ads.Load((int)dto.AdsType);
        set.showCount = dto.ShowCount;
        _ads.Save(set);
        preferences.SetString($"{dto.AdsType}", SaveText.OfDate(dto.EndCoolTimeDate));
        preferences.Save();
    }
}

public readonly record struct RewardAdsDao(AdsType AdsType, int ShowCount, DateTime EndCoolTimeDate);

public readonly record struct RewardAdsDto(AdsType AdsType, int ShowCount, DateTime EndCoolTimeDate);
