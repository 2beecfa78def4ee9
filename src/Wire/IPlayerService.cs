namespace Quellor.Wire;

/// <summary>What a player may do with the account as a whole.</summary>
public interface IPlayerService
{
    /// <summary>Deletes the caller's own account for good, with everything the server keeps of it.</summary>
    Task<ResponseBase> DeleteAsync(string bundleId, string veskoId);
}
