using System.Text.Json.Serialization;
using Quellor.LocalServer.Activities;
using Quellor.LocalServer.Market;
using Quellor.Wire;

namespace Quellor.LocalServer.Data;

/// <summary>All that the server keeps.</summary>
sealed class ServerData
{
    public required List<Account> Accounts { get; init; }

    /// <summary>When the harbour got its first player, by the calendar that holds now.</summary>
    public DateTimeOffset Opened { get; set; }
    public DateTimeOffset LastSeen { get; set; }

    /// <summary>The strongest fight that the game's own players have had till then, by the number of the day.</summary>
    public Dictionary<int, double> Feats { get; set; } = [];

    /// <summary>Another program, or a hand, may have left gaps that are no error of form.</summary>
    [JsonIgnore]
    public bool IsWhole => Accounts is not null && Feats is not null && Accounts.TrueForAll(account => account is { IsWhole: true });
}

sealed class Account
{
    /// <summary>Names the account and is all that a guest signs in with, so it can't be guessed.</summary>
    public required string VeskoId { get; init; }
    public required string Username { get; init; }
    public required string Nickname { get; set; }
    public string CountryCode { get; init; } = "";
    public int AvatarIndex { get; set; }
    public DateTime CreatedAt { get; init; }
    public SocialCredentialType SocialType { get; set; }
    public string SocialUserId { get; set; } = "";
    public List<Session> Sessions { get; init; } = [];
    public Dictionary<string, StoredRecord> Storage { get; init; } = [];

    // Settable, all that follows: files from before lack it, and "init" would leave nothing in its place.

    /// <summary>Names the account to other players.</summary>
    public string PublicId { get; set; } = Guid.NewGuid().ToString("N");

    /// <summary>Letters that the player hasn't put away yet, the oldest first.</summary>
    public List<MailDto> Letters { get; set; } = [];
    public bool IsWelcomed { get; set; }

    /// <summary>The oldest first.</summary>
    public List<Order> Orders { get; set; } = [];

    public Dictionary<ActivitiesType, ActivityState> Activities { get; set; } = [];
    public CardState Cards { get; set; } = new();

    /// <summary>Gift codes that were redeemed.</summary>
    public List<string> UsedCodes { get; set; } = [];

    /// <summary>The best score of the season on each board.</summary>
    public Dictionary<int, Score> Scores { get; set; } = [];

    /// <summary>Signed up by another program than the game that runs this server.</summary>
    public bool IsStranger { get; set; }

    [JsonIgnore]
    public bool IsWhole => VeskoId is not null && Cards is not null && Activities is not null && UsedCodes is not null
        && AreThere(Sessions) && AreThere(Letters) && AreThere(Orders) && AreThere(Storage?.Values) && AreThere(Scores?.Values);

    [JsonIgnore]
    public bool HasPlayed => Storage.Count + Scores.Count + Orders.Count > 0;

    /// <summary>However often they join, and from wherever.</summary>
    [JsonIgnore]
    public Breath Talk { get; } = new(most: 3, secondsEach: 2);

    /// <summary>Wrong gift codes.</summary>
    [JsonIgnore]
    public Breath Guesses { get; } = new(most: 10, secondsEach: 10);

    static bool AreThere<T>(IEnumerable<T>? things) where T : class => things?.All(thing => thing is not null) == true;
}

sealed class Score
{
    public double Value { get; init; }
    public int FishIndex { get; init; }

    /// <summary>When its season closes.</summary>
    public DateTimeOffset Closing { get; set; }
}

/// <summary>One sign-in. Of its tokens only hashes are kept.</summary>
sealed class Session
{
    public required string AccessHash { get; set; }
    public required string RefreshHash { get; set; }
    public string PreviousRefreshHash { get; set; } = "";
    public DateTimeOffset AccessEnd { get; set; }
    public DateTimeOffset PreviousRefreshEnd { get; set; }
    public DateTimeOffset End { get; set; }
}

sealed class StoredRecord
{
    public string? Json { get; init; }
    public byte[]? Bytes { get; init; }
    public DateTimeOffset CreateTime { get; init; }
    public DateTimeOffset LastModified { get; init; }
}

[JsonSerializable(typeof(ServerData))]
sealed partial class ServerDataJson : JsonSerializerContext;
