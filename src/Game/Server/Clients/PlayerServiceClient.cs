/*
 * Client of the player service, all of whose methods use CallAsync. Apart from UpdateAsync and
 * SearchAsync, they name a player by bundle id and VeskoId, in that order.
 */
using Quellor.Wire;

namespace Quellor.Game.Server.Clients;

public sealed class PlayerServiceClient(RpcPipe pipe) : ServiceClient(pipe, nameof(IPlayerService)), IPlayerService
{
    public Task<PlayerSearchResponse> SearchAsync(string bundleId, PaginationFilter filter) =>
        CallAsync<(string, PaginationFilter), PlayerSearchResponse>((bundleId, filter));

    /// <summary>
    /// Null is a possible answer, so callers have to handle it before using the details.
    /// </summary>
    public Task<PlayerDetailDto?> GetAsync(string bundleId, string veskoId) => CallAsync<(string, string), PlayerDetailDto?>((bundleId, veskoId));

    public Task<ResponseBase> UpdateAsync(PlayerDetailDto detailDto) => CallAsync<PlayerDetailDto, ResponseBase>(detailDto);

    public Task<ResponseBase> BlockAsync(string bundleId, string veskoId) => CallAsync<(string, string), ResponseBase>((bundleId, veskoId));

    public Task<ResponseBase> DeleteAsync(string bundleId, string veskoId) => CallAsync<(string, string), ResponseBase>((bundleId, veskoId));
}
