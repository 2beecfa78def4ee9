using Quellor.Wire;
using static Quellor.LocalServer.Data.GameItem;

namespace Quellor.LocalServer.Rooms;

/// <summary>People of the harbour who say something now and then. Their names and lines are terms: each game has them in its own language.</summary>
sealed class HarbourFolk
{
    const int People = 25, LinesEach = 5;

    /// <summary>Shuffled anew once everything was said.</summary>
    readonly Queue<int> _lines = [];

    /// <summary>The more anglers talk, the less there is to add.</summary>
    public TimeSpan TimeToNextWord(int listeners) => TimeSpan.FromSeconds((25 + 50 * Random.Shared.NextDouble()) * Math.Max(1, listeners));

    /// <summary>Somebody usually feels spoken to, unless there are others to answer.</summary>
    public TimeSpan TimeToAnswer(int listeners) => listeners > 1 ? TimeToNextWord(listeners) : TimeSpan.FromSeconds(4 + 6 * Random.Shared.NextDouble());

    public MessageResponse Speak()
    {
        if (_lines.Count == 0) Shuffle();
        var next = _lines.Dequeue();
        var (person, words) = (next / LinesEach + 1, next % LinesEach + 1);
        return new()
        {
            Id = Guid.NewGuid(), Nickname = $"NAME_FOLK_{person:00}", VeskoId = $"{MessageResponse.FolkPrefix}{person:00}",
            AvatarIndex = FirstOutfit + person * 5 % Outfits, Message = $"DESC_FOLK_{person:00}_{words}",
        };
    }

    void Shuffle()
    {
        var all = Enumerable.Range(0, People * LinesEach).ToArray();
        Random.Shared.Shuffle(all);
        foreach (var line in all) _lines.Enqueue(line);
    }
}
