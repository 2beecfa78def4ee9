namespace Quellor.Wire;

public enum PlayerState
{
    None = 0,
    Normal = 1,
    Block = 2,
    ChatBlock = 4,
    ReservedDeletion = 98,
    Deleted = 99,
}

/// <summary>The kind of social login; None is a guest.</summary>
public enum SocialCredentialType
{
    None = 0,
    Google = 1,
    Apple = 2,
    Facebook = 3,
    TapTap = 4,
    DouYin = 5,
    DouAiWan = 6,
}

public enum DeviceType
{
    iPhone = 0,
    Android = 1,
    Service = 2,
}

/// <summary>Which account survives when a social login is linked: the calling one, or the login's own.</summary>
public enum AccountLinkType
{
    None = 0,
    UseSource = 1,
    UseDest = 2,
}
