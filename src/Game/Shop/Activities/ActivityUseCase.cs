using Quellor.Game.App;
using Quellor.Game.Server;
using Quellor.Wire;

namespace Quellor.Game.Shop.Activities;

/// <summary>Asks the server what is being celebrated. Without an answer nothing is.</summary>
public sealed class ActivityUseCase(IActivitiService activities, IAuthenticationRepository account) : IUseCase
{
    /// <returns>Nothing when the server doesn't say.</returns>
    public Task<List<ActivitiesResponse>?> ReadAsync() => QuietQuestion.AskAsync(async () => await activities.GetActiviti(account.VeskoId) ?? []);

    public async Task<IReadOnlyList<JumpPicDto>> ReadNoticesAsync() => await QuietQuestion.AskAsync(activities.GetJumpPic) ?? [];

    /// <returns>Whether the server has heard of them.</returns>
    public async Task<bool> ReportDrawsAsync(int count) =>
        await QuietQuestion.AskAsync<ResponseBase>(async () => await activities.UpActivitiProgress(account.VeskoId, ActivitiesType.NiuDan, count)) is not null;
}
