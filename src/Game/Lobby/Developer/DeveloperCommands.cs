using Quellor.Engine.Injection;

namespace Quellor.Game.Lobby.Developer;

/// <summary>Short cuts for whoever works on the game: a word and what follows it.</summary>
public sealed class DeveloperCommands(Container container)
{
    readonly Dictionary<string, Action<CommandLine>> _commands = new(
    [
        .. container.Instantiate<VoyageCommands>().All, .. container.Instantiate<GameCommands>().All,
        .. container.Instantiate<ShopCommands>().All, .. container.Instantiate<TaskCommands>().All,
    ]);

    public IReadOnlyCollection<string> Words => _commands.Keys;

    public void Execute(string line)
    {
        var command = new CommandLine(line);
        if (_commands.TryGetValue(command.Word, out var run)) run(command);
    }
}
