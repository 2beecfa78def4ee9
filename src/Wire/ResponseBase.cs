namespace Quellor.Wire;

/// <summary>Base of the services' answers. How a call ended for the game stands here; failures of the connection are exceptions.</summary>
public class ResponseBase
{
    public ServiceStatusCode StatusCode { get; set; }

    public static ResponseBase Ok() => Fail(ServiceStatusCode.Ok);

    public static ResponseBase Cancel() => Fail(ServiceStatusCode.Cancelled);

    public static ResponseBase Unknown() => Fail(ServiceStatusCode.Unknown);

    public static ResponseBase Fail(ServiceStatusCode code) => Fail<ResponseBase>(code);

    public static T Fail<T>(ServiceStatusCode code) where T : ResponseBase, new() => new() { StatusCode = code };
}

/// <summary>An answer of one text and one number; what they mean is the operation's own.</summary>
public sealed class ResBase : ResponseBase
{
    public string? StrVal { get; set; }
    public double IntVal { get; set; }
}
