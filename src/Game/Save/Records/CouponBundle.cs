using Quellor.Game.Storage;

namespace Quellor.Game.Save.Records;

/// <summary>What can be had once and was: codes, and letters of which the server doesn't know yet that their rewards are in this save.</summary>
public sealed class CouponBundle : VersionedBundle
{
    public List<string> coupons = [];
    public List<string> openedLetters = [];

    public void SaveCoupon(string code) => coupons.Add(code);

    public bool ExistCoupon(string code) => coupons.Contains(code);
}
