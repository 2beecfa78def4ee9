namespace Quellor.Wire;

public interface IAppService
{
    Task<AppStatusResponse> GetStatusAsync();

    /// <summary>The server's clock.</summary>
    Task<DateTimeOffset> GetTimeNowAsync();
}

public sealed class AppStatusResponse : ResponseBase
{
    public bool HasMail { get; set; }
    public List<LeaderboardClosingTimeDto>? ClosingTimes { get; set; }
}
