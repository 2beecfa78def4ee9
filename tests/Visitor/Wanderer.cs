/*
 * Clicks through the game at random: Wander opens one place, presses blindly inside it, backs out
 * with Escape and ends on the quest. Positions are fixed pixels, so a changed layout or window
 * size needs new numbers here. Every choice comes from the given Random, so an equal seed repeats
 * the same choices.
 */
namespace Quellor.Visitor;

/// <summary>Opens any door and presses whatever is behind it.</summary>
sealed class Wanderer(Hands hands, Random dice)
{
    const int Quickly = 150;

    static readonly float[] Dock = [996, 1092, 1188, 1288, 1404, 1515, 1626, 1740, 1836], Corner = [1372, 1455, 1536, 1618, 1700, 1782];

    /// <summary>Of the folded menu; its settings and the way out are left alone.</summary>
    static readonly (float X, float Y)[] Menu =
        [(1458, 195), (1626, 195), (1794, 195), (1458, 330), (1626, 330), (1794, 330), (1458, 470), (1626, 470), (1794, 470), (1626, 605)];

    static readonly (float X, float Y) Quest = (186, 210), MenuButton = (1864, 53);

    public void Wander()
    {
        // Of the values 0 to 7, four go to the dock, one to the corner, two to the menu and one to
        // the quest.
        switch (dice.Next(8))
        {
            case < 4:
                Press(Dock[dice.Next(Dock.Length)], 1005);
                break;
            case 4:
                Press(Corner[dice.Next(Corner.Length)], 53);
                break;
            case < 7:
                Press(MenuButton.X, MenuButton.Y);
                Thread.Sleep(2 * Quickly);
                var (x, y) = Menu[dice.Next(Menu.Length)];
                Press(x, y);
                break;
            default:
                Press(Quest.X, Quest.Y);
                break;
        }
        Thread.Sleep(5 * Quickly);
        // The upper bounds are excluded, so this makes 3 to 11 presses.
        for (var presses = dice.Next(3, 12); presses > 0; presses--) Press(dice.Next(40, 1880), dice.Next(130, 1060));
        GoHome();
        Press(Quest.X, Quest.Y);
    }

    /// <summary>A line for short cuts, opened over the lobby.</summary>
    public void Command(params string[] lines)
    {
        hands.Key("grave");
        Thread.Sleep(3 * Quickly);
        foreach (var line in lines)
        {
            // Selects what the line still holds, so that typing replaces it.
            hands.Key("Control+a");
            hands.Type(line);
            hands.Key("Return");
            Thread.Sleep(Quickly);
        }
        // The same key opens and closes the line, so the two presses must stay paired.
        hands.Key("grave");
        Thread.Sleep(Quickly);
    }

    void GoHome()
    {
        for (var views = 0; views < 3; views++)
        {
            hands.Key("Escape");
            Thread.Sleep(2 * Quickly);
        }
    }

    void Press(float x, float y)
    {
        hands.Click(x, y);
        Thread.Sleep(dice.Next(Quickly));
    }
}
