/*
 * Client of the activity service: the two reads use CallAsync, while reporting progress uses
 * CallOnceAsync.
 */
using Quellor.Wire;

namespace Quellor.Game.Server.Clients;

public sealed class ActivitiServiceClient(RpcPipe pipe) : ServiceClient(pipe, nameof(IActivitiService)), IActivitiService
{
    /// <summary>
    /// The list itself may be null, so check it before going through it.
    /// </summary>
    public Task<List<ActivitiesResponse>?> GetActiviti(string veskoId) => CallAsync<string, List<ActivitiesResponse>?>(veskoId);

    public Task<ResponseBase> UpActivitiProgress(string veskoId, ActivitiesType type, int progress) =>
        CallOnceAsync<(string, ActivitiesType, int), ResponseBase>((veskoId, type, progress));

    public Task<List<JumpPicDto>?> GetJumpPic() => CallAsync<List<JumpPicDto>?>();
}
