/*
 * Carries account matters between game and server: real names, age, paid orders, cards and social
 * links. The answers derive from ResponseBase and so bring a status along; the other types are
 * plain data.
 */
namespace Quellor.Wire;

/// <summary>A real-name registration. Never logged, never stored.</summary>
public sealed class ReqShiMing
{
    public string? VeskoId { get; set; }
    public string? Name { get; set; }
    public string? IdNum { get; set; }
}

public sealed class ResAge : ResponseBase
{
    public int age { get; set; }
}

/// <summary>Paid products that the game still has to hand out.</summary>
public sealed class ResOrderID : ResponseBase
{
    /// <summary>
    /// Runs parallel to Product: the same index in both lists means the same order.
    /// </summary>
    public List<string>? OrderId { get; set; }
    public List<string>? Product { get; set; }
}

public sealed class OrderResponse : ResponseBase
{
    /// <summary>
    /// Purchase sets this to the order's own id, and only when the order is paid.
    /// </summary>
    public string? TransactionId { get; set; }
}

public sealed class ResVIPInfo : ResponseBase
{
    public Vipinfo? Vipinfo { get; set; }
}

public sealed class Vipinfo
{
    public int PiggyBank { get; set; }
    public bool MonthCard { get; set; }
    public bool ForeverCard { get; set; }
    public bool MonthCardGet { get; set; }
    public bool ForeverCardGet { get; set; }
    public int MonthOverTime { get; set; }
}

public sealed class LinkingRequest
{
    public SocialCredentialType SocialCredentialType { get; set; }
    public string? SocialUserId { get; set; }
    public string? Nickname { get; set; }
    public string? Username { get; set; }
    public string? BundleId { get; set; }
    public DeviceType Device { get; set; }
}
