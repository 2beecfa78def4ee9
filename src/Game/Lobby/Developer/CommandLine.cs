using System.Globalization;

namespace Quellor.Game.Lobby.Developer;

/// <summary>A word and what follows it. Commands read all they need before they change anything.</summary>
public readonly struct CommandLine(string line)
{
    readonly string[] _words = line.Split(' ');

    public string Word => _words[0];

    public bool Has(int argument) => _words.Length > argument;

    /// <param name="argument">1 for the first after the word.</param>
    public string Text(int argument) => Has(argument) ? _words[argument] : throw new FormatException($"{Word} needs more to go by");

    public int Number(int argument) => int.Parse(Text(argument), CultureInfo.InvariantCulture);

    public int Number(int argument, int otherwise) => Has(argument) ? Number(argument) : otherwise;
}
