using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.App.Sounds;
using Quellor.Game.App.Texts;
using Quellor.Game.Fishing.Catch;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using SkiaSharp;

namespace Quellor.Game.Aquarium.Tanks;

/// <summary>What stands before one kind of tank: its menus, and what they do.</summary>
abstract class TankBoard : UiObject
{
    [Inject] readonly IContentAccess _contents = null!;
    [Inject] readonly AquariumDelegator _aquariums = null!;

    protected TankBoard() => (Anchor, Active) = (Anchor.Fill, false);

    public abstract string TitleTerm { get; }
    public abstract Bgm Music { get; }
    public abstract ResidentsPanel Residents { get; }
    public abstract (int Fish, int Places) Count { get; }

    /// <summary>The tank behind it, as the page shows it.</summary>
    protected TankPicture? Picture { get; private set; }

    /// <summary>Only what is open has more than a sheet to show.</summary>
    public virtual bool IsOpen => true;

    /// <summary>Something has changed in its tank.</summary>
    public event Action? Changed;

    /// <param name="density">Pixels for one unit.</param>
    public abstract TankPicture Paint(float density);

    public virtual void Refresh() => Picture?.Change();

    /// <summary>The tank was pressed, at a point of its picture.</summary>
    public virtual void Press(SKPoint at)
    {
    }

    /// <summary>Only the fish are shown now, or everything again.</summary>
    public virtual void Watch(bool isWatching)
    {
    }

    /// <summary>The picture is painted and stands behind it.</summary>
    public void Attach(TankPicture? picture) => Picture = picture;

    protected void TellChanged() => Changed?.Invoke();

    /// <summary>Somebody who lives here is visited; for a free place the player looks through the fish book.</summary>
    protected void PressPlace(FishData? fish)
    {
        if (fish is not null) FishDetailInfoPopupController.OpenAsync(fish, null).Forget();
        else SeekResidentAsync().Forget();
    }

    async Task SeekResidentAsync()
    {
        _aquariums.IsSeeking = true;
        var hint = LocalizeHelper.FromDescription("DESC_AQUARIUM_SEEK");
        await _contents.TryOpenContent(ContentType.FishCollection, doNotAccessibleAction: () => hint = _contents.GetLockMessage(ContentType.FishCollection));
        NavigationHelper.PushToastMessage(hint);
    }

    /// <summary>The lower edge of the page, as wide as the pictures are painted.</summary>
    protected static UiObject Floor(Anchor anchor, params IReadOnlyList<UiObject> parts) => new("Floor")
    {
        Anchor = anchor, SizeDelta = Screen.Reference,
        Children = parts,
    };
}
