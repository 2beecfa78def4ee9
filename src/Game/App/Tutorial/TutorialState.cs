using Quellor.Game.MasterData;
using R3;

namespace Quellor.Game.App.Tutorial;

/// <summary>
/// What the whole game may know of the tutorial and set for it. It lasts as long as the process. <c>TutorialViewModel</c>, many floors
/// above, takes all of it over by its own name and keeps it true.
/// </summary>
public abstract class TutorialState : ViewModelBase
{
    /// <summary>The easy fish of the very first catch.</summary>
    public const int FishIndexForTutorial = 1;

    /// <summary>Observers hear of every request, also of the same one again.</summary>
    static readonly ReactiveProperty<TutorialIndicatorType> Activated = new(default, null);

    /// <summary>Flows remain to be played.</summary>
    public static bool InTutorial { get; set; }

    /// <summary>Fish keep away from the lure, and the clock of a trip stands still.</summary>
    public static bool PausedFightingForTutorial { get; set; }

    /// <summary>Until then every cast of the tutorial brings the easy first fish.</summary>
    public static bool HasCaughtFishForTutorial { get; set; }

    /// <summary>That fish is on its way to the lure.</summary>
    public static bool FishCreatedForTutorial { get; set; }

    /// <summary>What may be drawn while the tutorial lasts.</summary>
    public static List<GachaType> AccessibleGachaType { get; } = [];

    /// <summary>What to light up now.</summary>
    public static ReadOnlyReactiveProperty<TutorialIndicatorType> ActivatedIndicatorType => Activated;

    /// <summary>Asked for while changes were locked; shown once they are allowed again.</summary>
    public static TutorialIndicatorType CachedIndicatorTypeWhileLock { get; private set; }

    public static bool AllowTutorialIndicatorChange { get; private set; } = true;

    /// <summary>Says once that the last flow is over.</summary>
    public static Subject<Unit> EndTutorialMsg { get; } = new();

    public static void AddAccessibleGachaType(IEnumerable<GachaType> types)
    {
        foreach (var type in types)
            if (!AccessibleGachaType.Contains(type)) AccessibleGachaType.Add(type);
    }

    /// <param name="force">Also while changes are locked.</param>
    public static void SetTutorialIndicatorType(TutorialIndicatorType type, bool force)
    {
        if (force || AllowTutorialIndicatorChange) Activated.Value = type;
        else CachedIndicatorTypeWhileLock = type;
    }

    public static void SetAllowIndicatorChange(bool allow)
    {
        AllowTutorialIndicatorChange = allow;
        if (allow) SetTutorialIndicatorType(CachedIndicatorTypeWhileLock, false);
        CachedIndicatorTypeWhileLock = allow ? TutorialIndicatorType.None : Activated.Value;
    }

    /// <summary>Where nothing is locked the light stays as it is.</summary>
    public static void EndIndicatorLock()
    {
        if (!AllowTutorialIndicatorChange) SetAllowIndicatorChange(true);
    }

    /// <summary>Nothing of a tutorial outlives its visit: no fight may go on waiting for words that nobody says.</summary>
    public override void Dispose()
    {
        (PausedFightingForTutorial, HasCaughtFishForTutorial, FishCreatedForTutorial, InTutorial) = (false, false, false, false);
        EndIndicatorLock();
    }
}
