using Quellor.Game.Save.Records;
using Quellor.Game.Save.Repositories;
using Quellor.Game.Storage;

namespace Quellor.Game.Lobby.Mail;

/// <summary>Letters whose rewards are in the save while the server would still hand them out again.</summary>
public sealed class OpenedLetterRepository : IRepository
{
    CouponBundle _opened = null!;

    public IReadOnlyCollection<string> Letters => _opened.openedLetters;

    /// <summary>False once another save has been loaded: what is noted here from then on is lost.</summary>
    public bool IsInUse => ManagedBundleSystem.Default.GetBundle<CouponBundle>() == _opened;

    public void Initialize() => _opened = Loaded.Bundle<CouponBundle>();

    public bool Contains(string letter) => _opened.openedLetters.Contains(letter);

    public void Add(string letter)
    {
        if (!Contains(letter)) _opened.openedLetters.Add(letter);
    }

    public void Remove(string letter) => _opened.openedLetters.Remove(letter);
}
