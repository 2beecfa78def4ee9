using System.Globalization;
using static Quellor.LocalServer.Data.GameItem;

namespace Quellor.LocalServer.League;

/// <summary>
/// One of the other anglers. All that they do follows from who they are and what day it is: nothing of it is kept, and a record once
/// seen stands.
/// </summary>
sealed class Rival
{
    static readonly string[] Countries = ["CN", "DE", "SE", "US", "JP", "FR", "GB", "PL", "TR", "BR", "KR", "FI"];

    readonly double _headStart;

    public Rival(int number)
    {
        Number = number;
        var dice = new Dice(number, 1);
        Nickname = RivalNames.Of(number);
        Id = string.Create(CultureInfo.InvariantCulture, $"{dice.Bits(0):x16}{dice.Bits(1):x16}");
        Country = Countries[dice.Choose(2, Countries.Length)];
        Avatar = FirstOutfit + dice.Choose(3, Outfits);
        Vip = dice[4] switch { < 0.03 => 2, < 0.11 => 1, _ => 0 };
        Eagerness = 0.2 + 0.85 * dice[5];
        // Most have begun lately, and every day brings a few more.
        _headStart = 20 * Math.Pow(dice[6], 2.5) - 12 * Math.Pow(dice[7], 3);
    }

    public int Number { get; }
    public string Nickname { get; }

    /// <summary>Made like the public ids of accounts.</summary>
    public string Id { get; }
    public string Country { get; }
    public int Avatar { get; }
    public int Vip { get; }

    /// <summary>How much of each day they fish, from 0 to 1.</summary>
    public double Eagerness { get; }

    /// <summary>Not above 0 before they have begun.</summary>
    /// <param name="age">Since the harbour was opened.</param>
    public double DaysPlayed(TimeSpan age) => age.TotalDays + _headStart;
}
