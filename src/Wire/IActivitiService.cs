namespace Quellor.Wire;

/// <summary>What is being celebrated, and the notices that tell of it.</summary>
public interface IActivitiService
{
    /// <summary>More than the largest draw; a report of more is refused.</summary>
    const int MostAtOnce = 1000;

    Task<List<ActivitiesResponse>?> GetActiviti(string veskoId);

    /// <summary>More of what an activity counts.</summary>
    Task<ResponseBase> UpActivitiProgress(string veskoId, ActivitiesType type, int progress);
    Task<List<JumpPicDto>?> GetJumpPic();
}

public enum ActivitiesType
{
    /// <summary>Counts drawn gear.</summary>
    NiuDan,

    /// <summary>Counts days with a purchase.</summary>
    LeiChong,
}

public sealed class ActivitiesResponse
{
    public ActivitiesType ActType { get; set; }

    /// <summary>Numbers separated by ";". Draws: rounds, the present round, and what was drawn in it. Purchases: how far one is.</summary>
    public string? ActDetail { get; set; }
    public DateTime StartTime { get; set; }
    public DateTime StopTime { get; set; }
    public List<ActivitiesReward>? Rewards { get; set; } = [];
}

public sealed class ActivitiesReward
{
    /// <summary>The progress that reaches it.</summary>
    public int Aim { get; set; }

    /// <summary>"5000+50;5017+5": items and their amounts. Several indexes joined by "|" are one of these.</summary>
    public string? Rewards { get; set; }
}

public sealed class JumpPicDto
{
    public int order { get; set; }
    public string? picName { get; set; }

    /// <summary>Where it leads in the browser; empty: nowhere.</summary>
    public string? URL { get; set; }
}
