using Quellor.Game.App;
using Quellor.Game.App.Clocks;
using Quellor.Game.App.Settings;
using Quellor.Game.Player.Items;
using Quellor.Game.Save;
using Quellor.Game.Save.Records;
using Quellor.Game.Save.Repositories;

namespace Quellor.Game.Lobby.Settings;

/// <summary>Hands out what a coupon brings, once for each save.</summary>
public sealed class RedeemCouponUseCase(GetItemUseCase getItemUseCase) : IUseCase
{
    const string Unknown = "DESC_TM_MAIL_COUPON_0001", Expired = "DESC_TM_MAIL_COUPON_0002", Used = "DESC_TM_MAIL_COUPON_0003";

    /// <returns>What arrived, or the term that tells why nothing did.</returns>
    public (ItemBase[] Items, string Notice) Execute(string code)
    {
        var redeemed = Loaded.Bundle<CouponBundle>();
        if (redeemed.ExistCoupon(code)) return ([], Used);
        var coupon = ConfigHelper.CouponDatas?.FirstOrDefault(coupon => coupon.CouponCode == code);
        // Nobody needs to know what is yet to come.
        if (coupon is null || TimeHelper.Now < coupon.StartDate) return ([], Unknown);
        if (TimeHelper.Now > coupon.EndDate) return ([], Expired);

        redeemed.SaveCoupon(code);
        var items = getItemUseCase.Execute(coupon.Rewards.Select(reward => new ItemBase(reward.GlobalIndex, reward.Amount)));
        BundleHelper.SaveToLocal(true);
        return (items, "");
    }
}
