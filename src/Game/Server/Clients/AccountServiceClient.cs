using Quellor.Wire;

namespace Quellor.Game.Server.Clients;

public sealed class AccountServiceClient(RpcPipe pipe) : ServiceClient(pipe, nameof(IAccountService)), IAccountService
{
    public Task<SignUpResponse> SignUpWithGuestAsync(SignUpWithGuestRequest request) =>
        CallOnceAsync<SignUpWithGuestRequest, SignUpResponse>(request);

    public Task<SignInResponse> SignInWithGuestAsync(SignInWithGuestRequest request) =>
        CallAsync<SignInWithGuestRequest, SignInResponse>(request);

    public Task<AccountResponse> GetSocialAccountAsync(string bundleId, SocialCredentialType socialCredentialType, string socialUserId) =>
        CallAsync<(string, SocialCredentialType, string), AccountResponse>((bundleId, socialCredentialType, socialUserId));

    public Task<SignUpResponse> LinkSocialAsync(SocialCredentialType socialCredentialType, string socialUserId, AccountLinkType linkType) =>
        CallAsync<(SocialCredentialType, string, AccountLinkType), SignUpResponse>((socialCredentialType, socialUserId, linkType));

    public Task<SignUpResponse> SignUpWithSocialAsync(SignUpWithSocialRequest request) =>
        CallAsync<SignUpWithSocialRequest, SignUpResponse>(request);

    public Task<SignInResponse> SignInWithSocialAsync(SignInWithSocialRequest request) =>
        CallAsync<SignInWithSocialRequest, SignInResponse>(request);

    public Task<ResponseBase> ShiMingAsync(ReqShiMing request) => CallAsync<ReqShiMing, ResponseBase>(request);

    public Task<ResponseBase> ShiMingLogout(string veskoId) => CallAsync<string, ResponseBase>(veskoId);

    public Task<ResOrderID> CheckOrderState(string veskoId) => CallAsync<string, ResOrderID>(veskoId);

    public Task<OrderResponse> ReqDuiHuanMa(string veskoId, string ma) => CallOnceAsync<(string, string), OrderResponse>((veskoId, ma));

    public Task<ResponseBase> CheckCanGame(string veskoId) => CallAsync<string, ResponseBase>(veskoId);

    public Task<ResponseBase> BindTapUser(string veskoId, string userID, string deviceID) =>
        CallAsync<(string, string, string), ResponseBase>((veskoId, userID, deviceID));

    public Task<ResAge> GetAge(string veskoId) => CallAsync<string, ResAge>(veskoId);

    public Task<ResVIPInfo> GetVipReward(string veskoId, int type) => CallOnceAsync<(string, int), ResVIPInfo>((veskoId, type));

    public Task<ResponseBase> OneGMOrder(string veskoId, string content) =>
        CallOnceAsync<(string, string), ResponseBase>((veskoId, content));

    public Task<ResponseBase> ReportRoleNum(string veskoId, List<int> num) =>
        CallOnceAsync<(string, List<int>), ResponseBase>((veskoId, num));

    public Task<ResponseBase> UpdateAccountAsync(string nickname, int avatarIndex) =>
        CallAsync<(string, int), ResponseBase>((nickname, avatarIndex));

    public Task<ResponseBase> ReservedDeletionAsync(string emailAddress) => CallAsync<string, ResponseBase>(emailAddress);
}
