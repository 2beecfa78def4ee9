namespace Quellor.Wire;

/// <summary>How a call ended for the game. The member names are also keys of texts.</summary>
public enum ServiceStatusCode
{
    Ok = 0,
    Cancelled = 1,
    AlreadyRegistered = 2,
    NotFound = 3,
    PeriodHasExpired = 4,
    BlockedUser = 5,
    DeletedUser = 6,
    /// <summary>The player has no real-name registration yet.</summary>
    NotShiMing = 7,
    SMnoReturn = 8,
    SMFail = 9,
    NotLogin = 10,
    Age8 = 11,
    Age816 = 12,
    Age16 = 13,
    /// <summary>The gift code is used up.</summary>
    MaUsed = 14,
    /// <summary>The gift code has expired.</summary>
    MaOutTime = 15,
    /// <summary>There is no such gift code.</summary>
    MaNot = 16,
    OutVersion = 17,
    AlreadyReceivedReward = 18,
    NoProduct = 19,
    NoOrder = 20,
    WaitPay = 21,
    ReceiptVerifyFailed = 22,
    ReceiptRefundNotSupported = 23,
    ReceiptRefundFailed = 24,
    ReceiptDuplicatePurchase = 25,
    Unknown = 10000,
}
