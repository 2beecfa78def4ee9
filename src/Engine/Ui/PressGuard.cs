using SkiaSharp;

namespace Quellor.Engine.Ui;

/// <summary>
/// Keeps presses from what the player can't have meant: a control that has just come under the resting pointer, or says something
/// else than a moment ago, and the second half of a double click whose first half hit something else. Such a press is lost; quick
/// presses in one place stay lost until there was a pause.
/// </summary>
sealed class PressGuard
{
    /// <summary>Nobody sees something new and presses it on purpose within this time.</summary>
    const double SettleSeconds = 0.25;
    /// <summary>Presses that follow each other faster are one series, such as a double click.</summary>
    const double SeriesSeconds = 0.5;
    /// <summary>Units by which a hand shakes between two clicks.</summary>
    const float Shake = 24;

    Meaning _below = Meaning.Of(null), _first = Meaning.Of(null), _pressed = Meaning.Of(null);
    double _settledAt = double.MinValue, _lastPress = double.MinValue;
    SKPoint _lastPlace;

    /// <summary>The last press followed another one in the same place, as in a double click.</summary>
    public bool IsSeries { get; private set; }

    /// <summary>Called in each frame with what lies below the pointer.</summary>
    /// <param name="isHeld">The player is pressing it: what changes then is their own work.</param>
    public void Watch(IPressTarget? target, bool hasMoved, bool isHeld, double now)
    {
        var below = Meaning.Of(target);
        if (below == _below) return;
        if (!ReferenceEquals(target, _below.Target)) _settledAt = hasMoved || below.IsLike(_below) ? double.MinValue : now + SettleSeconds;
        else if (!isHeld && !(below.IsLike(_below) && (below.Price == _below.Price || now - _lastPress < SeriesSeconds))) _settledAt = now + SettleSeconds;
        _below = below;
    }

    /// <param name="scale">Pixels for one unit.</param>
    public bool Allows(IPressTarget? target, SKPoint at, float scale, double now)
    {
        var pressed = _pressed = Meaning.Of(target);
        IsSeries = now - _lastPress < SeriesSeconds && SKPoint.Distance(at, _lastPlace) < Shake * scale;
        if (!IsSeries) _first = pressed;
        (_lastPress, _lastPlace) = (now, at);
        return IsSeries ? pressed.IsLike(_first) : now >= _settledAt || !ReferenceEquals(target, _below.Target);
    }

    /// <summary>Whether a control still says what it said when it was pressed.</summary>
    public bool IsUnchanged(IPressTarget target) => Meaning.Of(target).IsLike(_pressed);

    /// <summary>What a control stands for, as far as the player can read it.</summary>
    readonly record struct Meaning(IPressTarget? Target, string Words, string Price)
    {
        public static Meaning Of(IPressTarget? target) => target is Selectable control ? new(target, control.Wording, control.Cost) : new(target, "", "");

        /// <summary>Figures may differ: a countdown or a counter isn't another question.</summary>
        public bool IsLike(in Meaning other)
        {
            // The next "Collect" of a list that moves up is as good as the one before; what costs must be the very same.
            var isSame = ReferenceEquals(Target, other.Target) || Words.Length > 0 && Price.Length == 0 && other.Price.Length == 0;
            return isSame && SayTheSame(Words, other.Words);
        }

        static bool SayTheSame(string one, string other)
        {
            if (ReferenceEquals(one, other)) return true;
            int i = 0, j = 0;
            while (true)
            {
                while (i < one.Length && char.IsAsciiDigit(one[i])) i++;
                while (j < other.Length && char.IsAsciiDigit(other[j])) j++;
                if (i == one.Length || j == other.Length) return i == one.Length && j == other.Length;
                if (one[i++] != other[j++]) return false;
            }
        }
    }
}
