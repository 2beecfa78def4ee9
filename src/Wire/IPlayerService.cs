namespace Quellor.Wire;

/// <summary>Accounts as a whole. Players may delete their own; the rest is for those who look after the game.</summary>
public interface IPlayerService
{
    Task<PlayerSearchResponse> SearchAsync(string bundleId, PaginationFilter filter);
    Task<PlayerDetailDto?> GetAsync(string bundleId, string veskoId);
    Task<ResponseBase> UpdateAsync(PlayerDetailDto detailDto);
    Task<ResponseBase> BlockAsync(string bundleId, string veskoId);

    /// <summary>Deletes the caller's own account for good, with everything the server keeps of it.</summary>
    Task<ResponseBase> DeleteAsync(string bundleId, string veskoId);
}
