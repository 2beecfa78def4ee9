namespace Quellor.Wire;

/// <summary>Accounts: signing up and in, social logins, age, orders and codes that belong to an account.</summary>
public interface IAccountService
{
    Task<SignUpResponse> SignUpWithGuestAsync(SignUpWithGuestRequest request);
    Task<SignInResponse> SignInWithGuestAsync(SignInWithGuestRequest request);

    /// <summary>Ok when there is an account for that social login.</summary>
    Task<AccountResponse> GetSocialAccountAsync(string bundleId, SocialCredentialType socialCredentialType, string socialUserId);
    Task<SignUpResponse> LinkSocialAsync(SocialCredentialType socialCredentialType, string socialUserId, AccountLinkType linkType);
    Task<SignUpResponse> SignUpWithSocialAsync(SignUpWithSocialRequest request);
    Task<SignInResponse> SignInWithSocialAsync(SignInWithSocialRequest request);

    /// <summary>Registers the player's real name.</summary>
    Task<ResponseBase> ShiMingAsync(ReqShiMing request);
    Task<ResponseBase> ShiMingLogout(string veskoId);
    Task<ResOrderID> CheckOrderState(string veskoId);

    /// <summary>Redeems a gift code.</summary>
    Task<OrderResponse> ReqDuiHuanMa(string veskoId, string ma);

    /// <summary>NotLogin when a minor's playing time is over.</summary>
    Task<ResponseBase> CheckCanGame(string veskoId);
    Task<ResponseBase> BindTapUser(string veskoId, string userID, string deviceID);
    Task<ResAge> GetAge(string veskoId);

    /// <summary>Claims today's reward of the monthly (1) or the lifetime (2) card.</summary>
    Task<ResVIPInfo> GetVipReward(string veskoId, int type);
    Task<ResponseBase> OneGMOrder(string veskoId, string content);
    Task<ResponseBase> ReportRoleNum(string veskoId, List<int> num);
    Task<ResponseBase> UpdateAccountAsync(string nickname, int avatarIndex);
    Task<ResponseBase> ReservedDeletionAsync(string emailAddress);

    // The server's own games, and its services. The game doesn't play them.
    Task<ResLevelPoint> PassGuanka(string veskoId, string pass, bool over);
    Task<ResBeiKe> GetBeike(string veskoId, string pass);
    Task<ResBase> GetServerName(string veskoId);
    Task<ResZhenzhu> GetZhenZhu(string veskoId);
    Task<ResZhenzhu> GetZhenZhuAndBeike(string veskoId);
    Task<ResBase> GetNotify();
    Task<ResBase> GetSeaonPass(string veskoId, List<int> index);
    Task<ResLevelPoint> ReqLevelPoint(string veskoId);
    Task<ResDrawConfig> CheckCanDraw(string veskoId);
    Task<ResDraw> Draw(string veskoId);
    Task<ResSevenDay> ReqSevenDay(string veskoId);
    Task<ResGetSeventDay> GetSevenDayRewards(string veskoId, int day);
    Task<ResFishCard> GetFishCardConfig(string veskoId);
    Task<ResBase> GetFishCardRecive(string veskoId, string configId);
    Task<ResBase> GetFishCardWithdraw(string veskoId, string configId, string payType);
    Task<SignInResponse> SignInWithServiceAsync(SignInWithServiceRequest request);
}
