using Quellor.Game.Save;
namespace Quellor.Game.Account.Title;

/// <summary>What becomes of the save on this device and of the server's copy at a sign-in.</summary>
public enum SaveChoice
{
    /// <summary>Nobody knows whether there is a copy: nothing is written, and nobody sails.</summary>
    AskAgain,
    KeepLocal,
    /// <summary>The copy is this device's own upload, whose answer never came back.</summary>
    KeepLocalAsUploaded,
    /// <summary>The copy can't be read: the player may go on with the local save.</summary>
    OfferLocal,
    /// <summary>The copy can't be read, and there is nothing else to play on with.</summary>
    Stuck,
    /// <summary>The copy is younger, the local save further: the player decides.</summary>
    OfferCopy,
    TakeCopy,
}

/// <param name="HasFiles">All records of the save were there.</param>
/// <param name="IsOwn">They belong to the account that signs in, or to nobody in particular.</param>
/// <param name="HasProgress">They are not behind the copy in level and experience.</param>
/// <param name="Uploaded">When the server last took a copy from this device.</param>
public readonly record struct LocalSave(bool HasFiles, bool IsOwn, bool HasProgress, DateTime? Uploaded)
{
    /// <summary>The first rule that fits decides.</summary>
    public SaveChoice Against(CloudCopyState copy, DateTime copyTime = default, bool copyIsOurs = false) => copy switch
    {
        CloudCopyState.Unknown => SaveChoice.AskAgain,
        CloudCopyState.None => SaveChoice.KeepLocal,
        CloudCopyState.Unreadable => HasFiles && IsOwn ? SaveChoice.OfferLocal : SaveChoice.Stuck,
        _ when !IsOwn || !HasFiles || !HasProgress => SaveChoice.TakeCopy,
        _ when copyIsOurs => SaveChoice.KeepLocalAsUploaded,
        _ when Uploaded is null => SaveChoice.TakeCopy,
        _ => copyTime <= Uploaded ? SaveChoice.KeepLocal : SaveChoice.OfferCopy,
    };
}
