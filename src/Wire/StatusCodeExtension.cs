namespace Quellor.Wire;

/// <summary>The server's own status codes of failed calls, beside the standard ones (0 to 16).</summary>
public static class StatusCodeExtension
{
    public const int SessionMissed = 100;
    public const int SessionExpired = 101;
    public const int SessionConcurrent = 102;
    public const int VersionIsNotSupported = 110;
}
