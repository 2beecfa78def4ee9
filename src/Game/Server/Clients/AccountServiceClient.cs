/*
 * Client of the account service: each method hands one request to the ServiceClient base, which
 * sends it through the pipe under the name of IAccountService. One argument goes as it is, several
 * go as a tuple, and none at all takes the overload with only a response type. Tuples carry their
 * values by position, so the order in each is part of the contract with the server. Sign-ins and
 * lookups such as GetAge use CallAsync, while calls such as Draw or GetSevenDayRewards use
 * CallOnceAsync; keep that choice in mind when copying a method.
 */
using Quellor.Wire;

namespace Quellor.Game.Server.Clients;

public sealed class AccountServiceClient(RpcPipe pipe) : ServiceClient(pipe, nameof(IAccountService)), IAccountService
{
    /// <summary>
    /// Uses CallOnceAsync, whereas SignUpWithSocialAsync uses CallAsync, although both answer with
    /// SignUpResponse.
    /// </summary>
    public Task<SignUpResponse> SignUpWithGuestAsync(SignUpWithGuestRequest request) =>
        CallOnceAsync<SignUpWithGuestRequest, SignUpResponse>(request);

    /// <summary>
    /// AccountSignIn comes here when the account has no social credential type, and also sends the
    /// request again whenever a token renewal is refused.
    /// </summary>
    public Task<SignInResponse> SignInWithGuestAsync(SignInWithGuestRequest request) =>
        CallAsync<SignInWithGuestRequest, SignInResponse>(request);

    /// <summary>
    /// Bundle id and user id are both strings, so swapping them would still compile and show only
    /// in the server's answer.
    /// </summary>
    public Task<AccountResponse> GetSocialAccountAsync(string bundleId, SocialCredentialType socialCredentialType, string socialUserId) =>
        CallAsync<(string, SocialCredentialType, string), AccountResponse>((bundleId, socialCredentialType, socialUserId));

    /// <summary>
    /// The body names the social identity but no VeskoId, so the player to link has to be known
    /// from elsewhere, such as the bearer token in the headers.
    /// </summary>
    public Task<SignUpResponse> LinkSocialAsync(SocialCredentialType socialCredentialType, string socialUserId, AccountLinkType linkType) =>
        CallAsync<(SocialCredentialType, string, AccountLinkType), SignUpResponse>((socialCredentialType, socialUserId, linkType));

    public Task<SignUpResponse> SignUpWithSocialAsync(SignUpWithSocialRequest request) =>
        CallAsync<SignUpWithSocialRequest, SignUpResponse>(request);

    public Task<SignInResponse> SignInWithSocialAsync(SignInWithSocialRequest request) =>
        CallAsync<SignInWithSocialRequest, SignInResponse>(request);

    public Task<ResponseBase> ShiMingAsync(ReqShiMing request) => CallAsync<ReqShiMing, ResponseBase>(request);

    /// <summary>
    /// A lone string is the request itself; wrapping it in a tuple would change what is sent.
    /// </summary>
    public Task<ResponseBase> ShiMingLogout(string veskoId) => CallAsync<string, ResponseBase>(veskoId);

    public Task<ResOrderID> CheckOrderState(string veskoId) => CallAsync<string, ResOrderID>(veskoId);

    /// <summary>
    /// Two strings whose order the compiler can't check: VeskoId first, then ma.
    /// </summary>
    public Task<OrderResponse> ReqDuiHuanMa(string veskoId, string ma) => CallOnceAsync<(string, string), OrderResponse>((veskoId, ma));

    public Task<ResponseBase> CheckCanGame(string veskoId) => CallAsync<string, ResponseBase>(veskoId);

    public Task<ResponseBase> BindTapUser(string veskoId, string userID, string deviceID) =>
        CallAsync<(string, string, string), ResponseBase>((veskoId, userID, deviceID));

    public Task<ResAge> GetAge(string veskoId) => CallAsync<string, ResAge>(veskoId);

    /// <summary>
    /// Uses CallOnceAsync, whereas GetVIPInfo of OrderServiceClient, which also answers with
    /// ResVIPInfo, uses CallAsync.
    /// </summary>
    public Task<ResVIPInfo> GetVipReward(string veskoId, int type) => CallOnceAsync<(string, int), ResVIPInfo>((veskoId, type));

    public Task<ResponseBase> OneGMOrder(string veskoId, string content) =>
        CallOnceAsync<(string, string), ResponseBase>((veskoId, content));

    public Task<ResponseBase> ReportRoleNum(string veskoId, List<int> num) =>
        CallOnceAsync<(string, List<int>), ResponseBase>((veskoId, num));

    /// <summary>
    /// As with LinkSocialAsync, nothing in the body says whose account is changed.
    /// </summary>
    public Task<ResponseBase> UpdateAccountAsync(string nickname, int avatarIndex) =>
        CallAsync<(string, int), ResponseBase>((nickname, avatarIndex));

    /// <summary>
    /// Only the address is sent; the account it concerns isn't part of the body.
    /// </summary>
    public Task<ResponseBase> ReservedDeletionAsync(string emailAddress) => CallAsync<string, ResponseBase>(emailAddress);

    public Task<ResLevelPoint> PassGuanka(string veskoId, string pass, bool over) =>
        CallOnceAsync<(string, string, bool), ResLevelPoint>((veskoId, pass, over));

    public Task<ResBeiKe> GetBeike(string veskoId, string pass) => CallOnceAsync<(string, string), ResBeiKe>((veskoId, pass));

    public Task<ResBase> GetServerName(string veskoId) => CallAsync<string, ResBase>(veskoId);

    /// <summary>
    /// Has the same request and response types as GetZhenZhuAndBeike, so only the method's name
    /// tells the two apart.
    /// </summary>
    public Task<ResZhenzhu> GetZhenZhu(string veskoId) => CallOnceAsync<string, ResZhenzhu>(veskoId);

    public Task<ResZhenzhu> GetZhenZhuAndBeike(string veskoId) => CallOnceAsync<string, ResZhenzhu>(veskoId);

    public Task<ResBase> GetNotify() => CallAsync<ResBase>();

    public Task<ResBase> GetSeaonPass(string veskoId, List<int> index) => CallOnceAsync<(string, List<int>), ResBase>((veskoId, index));

    public Task<ResLevelPoint> ReqLevelPoint(string veskoId) => CallAsync<string, ResLevelPoint>(veskoId);

    /// <summary>
    /// Takes the same argument as Draw but goes through CallAsync: asking may be repeated, while
    /// the draw itself uses CallOnceAsync.
    /// </summary>
    public Task<ResDrawConfig> CheckCanDraw(string veskoId) => CallAsync<string, ResDrawConfig>(veskoId);

    public Task<ResDraw> Draw(string veskoId) => CallOnceAsync<string, ResDraw>(veskoId);

    /// <summary>
    /// The lookup of the pair; GetSevenDayRewards, which names a day, uses CallOnceAsync.
    /// </summary>
    public Task<ResSevenDay> ReqSevenDay(string veskoId) => CallAsync<string, ResSevenDay>(veskoId);

    public Task<ResGetSeventDay> GetSevenDayRewards(string veskoId, int day) => CallOnceAsync<(string, int), ResGetSeventDay>((veskoId, day));

    public Task<ResFishCard> GetFishCardConfig(string veskoId) => CallAsync<string, ResFishCard>(veskoId);

    public Task<ResBase> GetFishCardRecive(string veskoId, string configId) => CallOnceAsync<(string, string), ResBase>((veskoId, configId));

    /// <summary>
    /// Three strings in a row: configId and payType could change places without a compiler error.
    /// </summary>
    public Task<ResBase> GetFishCardWithdraw(string veskoId, string configId, string payType) =>
        CallOnceAsync<(string, string, string), ResBase>((veskoId, configId, payType));

    public Task<SignInResponse> SignInWithServiceAsync(SignInWithServiceRequest request) =>
        CallAsync<SignInWithServiceRequest, SignInResponse>(request);
}
