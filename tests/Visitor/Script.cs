/*
 * Turns one line of text into one action on a running game. The first word picks the action, and
 * the rest is either parsed as numbers or passed on as it stands.
 */
using System.Globalization;

namespace Quellor.Visitor;

/// <summary>Steps written as words, for whoever wants to walk through screens and take pictures.</summary>
sealed class Script(RunningGame game)
{
    public void Do(string step)
    {
        // Splits at the first space only, so "type hello world" types both words.
        var words = step.Split(' ', 2, StringSplitOptions.TrimEntries);
        var rest = words.Length > 1 ? words[1] : "";
        switch (words[0])
        {
            case "click": Click(Numbers(rest)); break;
            case "double":
                Click(Numbers(rest));
                Thread.Sleep(60);
                Click(Numbers(rest));
                break;
            // The third number is seconds: 1.5 becomes 1500 milliseconds.
            case "hold": game.Hands.Click(Numbers(rest)[0], Numbers(rest)[1], (int)(Numbers(rest)[2] * 1000)); break;
            case "move": game.Hands.Move(Numbers(rest)[0], Numbers(rest)[1]); break;
            case "type": game.Hands.Type(rest); break;
            case "key": game.Hands.Key(rest); break;
            case "size": game.Hands.Resize((int)Numbers(rest)[0], (int)Numbers(rest)[1]); break;
            case "wait": Thread.Sleep((int)(Numbers(rest)[0] * 1000)); break;
            case "shot": game.Shoot(rest); break;
            case "": break;
            default: throw new VisitException($"Unknown step: {step}");
        }
    }

    void Click(float[] at) => game.Hands.Click(at[0], at[1]);

    /// <summary>
    /// "1280x720" and "1280, 720" both give 1280 and 720, and the decimal sign is a point whatever
    /// the machine's culture.
    /// </summary>
    static float[] Numbers(string text) => [.. text.Split([',', 'x', ' '], StringSplitOptions.RemoveEmptyEntries).Select(number => float.Parse(number, CultureInfo.InvariantCulture))];
}
