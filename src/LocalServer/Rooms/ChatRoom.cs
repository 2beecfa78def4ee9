using Microsoft.AspNetCore.SignalR;
using Quellor.LocalServer.Data;
using Quellor.LocalServer.Market;
using Quellor.Wire;

namespace Quellor.LocalServer.Rooms;

/// <summary>
/// Everybody who listens to the ship's radio, and the harbour folk who can't keep quiet. Names, outfits and places come from what the
/// server knows; of what a game sends only the words and the level count.
/// </summary>
sealed class ChatRoom : IDisposable
{
    static readonly TimeSpan FirstWord = TimeSpan.FromSeconds(3), PlacesAreGood = TimeSpan.FromMinutes(10);

    readonly Lock _gate = new();
    readonly Dictionary<string, Listener> _listeners = [];
    readonly HarbourFolk _folk = new();

    /// <summary>What players of other programs say, and their comings and goings: all of them together, for one may have many names.</summary>
    readonly Breath _strangers = new(most: 10, secondsEach: 0.5), _comings = new(most: 10, secondsEach: 1);
    readonly IHubContext<ChatHub> _hub;
    readonly ServerStore _store;
    readonly BestPlace _bestPlace;
    readonly Cards _cards;
    readonly TimeProvider _clock;
    readonly ITimer _nextWord;

    public ChatRoom(IHubContext<ChatHub> hub, ServerStore store, BestPlace bestPlace, Cards cards, TimeProvider clock)
    {
        (_hub, _store, _bestPlace, _cards, _clock) = (hub, store, bestPlace, cards, clock);
        _nextWord = clock.CreateTimer(_ => LetFolkSpeak(), null, Timeout.InfiniteTimeSpan, Timeout.InfiniteTimeSpan);
    }

    public void Dispose() => _nextWord.Dispose();

    /// <summary>Who comes back after a lost connection takes the place of the one before, and nobody hears of it.</summary>
    public void Join(string connection, Account account)
    {
        lock (_gate)
        {
            var before = _listeners.FirstOrDefault(listener => listener.Value.Account.VeskoId == account.VeskoId).Key;
            if (before is not null) _listeners.Remove(before);
            if (_listeners.Count == 0) WaitForFolk(FirstWord);
            _listeners[connection] = new(account);
            if (before is null) Announce("OnJoin", account);
        }
    }

    public void Leave(string connection)
    {
        lock (_gate)
        {
            if (_listeners.Remove(connection, out var listener)) Announce("OnLeave", listener.Account);
            if (_listeners.Count == 0) WaitForFolk(Timeout.InfiniteTimeSpan);
        }
    }

    public void Say(string connection, MessageRequest? request)
    {
        var words = SpokenText.Clean(request?.Message);
        lock (_gate)
        {
            if (words.Length == 0 || !_listeners.TryGetValue(connection, out var speaker) || !MaySpeak(speaker.Account)) return;
            var (id, account) = (Guid.NewGuid(), speaker.Account);
            int card;
            lock (_store)
            {
                card = _cards.KindOf(account);
                if (speaker.PlaceFoundAt + PlacesAreGood < _clock.GetUtcNow()) (speaker.Place, speaker.PlaceFoundAt) = (_bestPlace.Of(account), _clock.GetUtcNow());
            }
            Tell("OnMessageReceived", listener => new MessageResponse
            {
                Id = id, Nickname = account.Nickname, AvatarIndex = account.AvatarIndex, Level = Math.Max(1, request!.Level), Message = words,
                VIP = card, LeaderboardType = speaker.Place.Board, Rank = speaker.Place.Rank,
                // The id that signs in is nobody else's business.
                VeskoId = listener == speaker ? account.VeskoId : account.PublicId,
            });
            WaitForFolk(_folk.TimeToAnswer(_listeners.Count));
        }
    }

    bool MaySpeak(Account account)
    {
        var now = _clock.GetUtcNow();
        return account.Talk.TryTake(now) && (!account.IsStranger || _strangers.TryTake(now));
    }

    void Announce(string what, Account account)
    {
        if (!account.IsStranger || _comings.TryTake(_clock.GetUtcNow())) Tell(what, _ => account.Nickname);
    }

    void LetFolkSpeak()
    {
        lock (_gate)
        {
            if (_listeners.Count == 0) return;
            var line = _folk.Speak();
            Tell("OnMessageReceived", _ => line);
            WaitForFolk(_folk.TimeToNextWord(_listeners.Count));
        }
    }

    void WaitForFolk(TimeSpan time) => _nextWord.Change(time, Timeout.InfiniteTimeSpan);

    /// <summary>Nobody waits for a slow listener: the connection keeps the order and gives up by itself.</summary>
    void Tell(string what, Func<Listener, object> words)
    {
        foreach (var (connection, listener) in _listeners) _ = _hub.Clients.Client(connection).SendAsync(what, words(listener));
    }

    sealed class Listener(Account account)
    {
        public Account Account => account;
        public (int Board, int Rank) Place { get; set; } = (-1, 0);
        public DateTimeOffset PlaceFoundAt { get; set; }
    }
}
