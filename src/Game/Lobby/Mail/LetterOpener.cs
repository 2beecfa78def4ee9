using Grpc.Core;
using Quellor.Engine;
using Quellor.Engine.Loop;
using Quellor.Game.Player.Items;
using Quellor.Game.Save;
using Quellor.Wire;

namespace Quellor.Game.Lobby.Mail;

/// <summary>
/// Puts what letters bring into the save, each letter once, whatever happens on the way. The server hands a letter's rewards out as
/// often as it is asked, until it is told to put the letter away; the save notes which letters are in it, in the same moment as their
/// rewards. A lost answer or a game that ends too early thus leaves the letter in the box.
/// </summary>
public sealed class LetterOpener(OpenedLetterRepository opened, GetItemUseCase getItemUseCase, IMailboxService mailboxService)
{
    /// <summary>Of this visit, also those that the server has put away: an answer from before may still be on its way.</summary>
    readonly HashSet<string> _accepted = [];
    bool _isPuttingAway;

    public bool HasOpened(string letter) => _accepted.Contains(letter) || opened.Contains(letter);

    /// <summary>What was new in the answer.</summary>
    /// <param name="letters">All that the player meant to open, also those with nothing in them.</param>
    /// <param name="letterOf">Which letter brought an item; null when the server doesn't say, and thus hands it out only once.</param>
    public ItemBase[] Accept(IReadOnlyCollection<string> letters, List<RewardGameItem>? answer, Func<RewardGameItem, string?> letterOf)
    {
        if (!opened.IsInUse) return [];
        RewardGameItem[] arrived = [.. (answer ?? []).Where(item => letterOf(item) is not { } letter || !HasOpened(letter))];
        var items = getItemUseCase.Execute(arrived.Select(item => new ItemBase(item.Index, item.Amount)));
        foreach (var letter in letters.Concat(arrived.Select(letterOf).OfType<string>()).Distinct().Where(_accepted.Add)) opened.Add(letter);
        PutAwayAsync().Forget();
        return items;
    }

    /// <summary>Tells the server of all letters that are safely in the save.</summary>
    public async Task PutAwayAsync()
    {
        if (_isPuttingAway || opened.Letters.Count == 0) return;
        _isPuttingAway = true;
        try
        {
            string[] letters;
            do
            {
                letters = [.. opened.Letters];
                if (!await BundleHelper.SaveToDiskAsync()) return;
                foreach (var letter in letters)
                    if (!opened.IsInUse || (await mailboxService.Delete(letter)).StatusCode is not (ServiceStatusCode.Ok or ServiceStatusCode.NotFound)) return;
                    else opened.Remove(letter);
            }
            while (opened.Letters.Count > 0);
        }
        catch (RpcException error)
        {
            Log.Warning(nameof(LetterOpener), error.Message); // the next look into the box tries again
        }
        finally
        {
            _isPuttingAway = false;
        }
    }
}
