namespace Quellor.Wire;

/// <summary>Base of the services' answers. How a call ended for the game stands here; failures of the connection are exceptions.</summary>
public class ResponseBase
{
    public ServiceStatusCode StatusCode { get; set; }

    public static ResponseBase Ok() => With(ServiceStatusCode.Ok);

    public static ResponseBase Cancel() => With(ServiceStatusCode.Cancelled);

    public static ResponseBase Unknown() => With(ServiceStatusCode.Unknown);

    public static ResponseBase Fail(ServiceStatusCode code) => With(code);

    public static T Fail<T>(ServiceStatusCode code) where T : ResponseBase, new() => new() { StatusCode = code };

    /// <summary>Where only the code tells how it went.</summary>
    public static ResponseBase With(ServiceStatusCode code) => new() { StatusCode = code };
}

/// <summary>An answer of one text and one number; what they mean is the operation's own.</summary>
public sealed class ResBase : ResponseBase
{
    public string? StrVal { get; set; }
    public double IntVal { get; set; }
}
