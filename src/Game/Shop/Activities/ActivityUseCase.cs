using Quellor.Game.App;
using Quellor.Game.Server;
using Quellor.Wire;

namespace Quellor.Game.Shop.Activities;

/// <summary>Asks the server what is being celebrated.</summary>
public sealed class ActivityUseCase(IActivitiService activities, IAuthenticationRepository account) : IUseCase
{
    /// <returns>Nothing when the server doesn't say.</returns>
    public Task<List<ActivitiesResponse>?> ReadAsync() => QuietQuestion.AskAsync(async () => await activities.GetActiviti(account.VeskoId) ?? []);

    /// <returns>The same.</returns>
    public Task<List<JumpPicDto>?> ReadNoticesAsync() => QuietQuestion.AskAsync(async () => await activities.GetJumpPic() ?? []);

    /// <returns>Whether the server has heard of them.</returns>
    public async Task<bool> ReportDrawsAsync(int count) =>
        await QuietQuestion.AskAsync<ResponseBase>(async () => await activities.UpActivitiProgress(account.VeskoId, ActivitiesType.NiuDan, count)) is not null;
}
