using Quellor.Game.Save.Storage;

namespace Quellor.Game.Save.Records;

/// <summary>Codes used on this save.</summary>
public sealed class CouponBundle : VersionedBundle
{
    public List<string> coupons = [];
}
