using Quellor.Game.Storage;

namespace Quellor.Game.Save.Records;

/// <summary>Codes used on this save.</summary>
public sealed class CouponBundle : VersionedBundle
{
    public List<string> coupons = [];

    public void SaveCoupon(string code) => coupons.Add(code);

    public bool ExistCoupon(string code) => coupons.Contains(code);
}
