namespace Quellor.Wire;

public interface IAppService
{
    Task<AppStatusResponse> GetStatusAsync();

    /// <summary>The server's clock.</summary>
    Task<DateTimeOffset> GetTimeNowAsync();
    Task<DouYinID> GetDouYinID(string code);
}

public sealed class AppStatusResponse : ResponseBase
{
    public bool HasMail { get; set; }
    public List<LeaderboardClosingTimeDto>? ClosingTimes { get; set; }
}

/// <summary>An account of one social login, under that login's own names.</summary>
public sealed class DouYinID : ResponseBase
{
    public string? openid { get; set; }
    public string? session_key { get; set; }
    public string? unionid { get; set; }
}
