/*
 * Keeps the models of all outfits and publishes the worn one. Initialize loads them, dresses a new
 * account and sets CurrentEquippedAvatar; later VariateItem leads to TryUnlockAvatar, and
 * EquipAvatarAsync changes clothes. Saving and abilities are left to the use cases, which alter
 * the same model objects that are held here. Outfits are keyed by row index, but items,
 * constellations and the server get the global index, so mind which of the two a method takes.
 */
using Quellor.Engine.Injection;
using Quellor.Game.App;
using Quellor.Game.App.Settings;
using Quellor.Game.Growth.Constellations;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Items;
using Quellor.Game.Save.Records;
using R3;

namespace Quellor.Game.Growth.Avatars;

/// <summary>The angler's outfits; exactly one is worn.</summary>
public sealed class AvatarViewModel : ViewModelBase, IItemManageable
{
    // Everybody has these without buying them.
    static readonly int[] NotFromTheShop = [9000, 9002, 9006, 9008, 9010, 9011];

    [Inject] readonly RequestAvatarListUseCase _requestAvatarListUseCase = null!;
    [Inject] readonly AvatarObtainUseCase _avatarObtainUseCase = null!;
    [Inject] readonly AvatarEquipUseCase _avatarEquipUseCase = null!;
    [Inject] readonly ConstellationViewModel _constellationViewModel = null!;
    /// <summary>
    /// Optional: without it a change of outfit is complete once it is done here, and nothing is
    /// awaited.
    /// </summary>
    [Inject(Optional = true)] readonly ChangeAvatarUseCase? _changeAvatarUseCase = null;

    /// <summary>
    /// Holds null until Initialize has run, despite its type.
    /// </summary>
    readonly ReactiveProperty<AvatarModel> _currentEquippedAvatar = new(null!);
    Dictionary<int, AvatarModel> _avatars = [];

    /// <summary>What the angler wears in the game, and the player's picture everywhere else.</summary>
    public ReadOnlyReactiveProperty<AvatarModel> CurrentEquippedAvatar => _currentEquippedAvatar;

    public override void Initialize()
    {
        _avatars = _requestAvatarListUseCase.Execute().ToDictionary(avatar => avatar.Index);
        // A new account gets the first outfit of the list. Obtaining has to come before equipping,
        // because it sets the state to unlocked and would otherwise undo the equipping.
        if (ConfigHelper.AccountFirstRun)
        {
            var first = _avatars.Values.First();
            _avatarObtainUseCase.Execute(first);
            _avatarEquipUseCase.Execute(null, first);
        }
        // Comes after the first run's step so that it finds the outfit just put on. When none is
        // marked as equipped the default one is published, but its state and abilities stay as
        // they are.
        _currentEquippedAvatar.Value = Worn() ?? _avatars.Values.First(avatar => avatar.GlobalIndex == Constants.SIGN_UP_DEFAULT_AVATAR_GLOBAL_INDEX);
        StateHasChanged(true);
    }

    public override void Dispose() => _currentEquippedAvatar.Dispose();

    public TableName GetTableName() => TableName.CharacterAvatar;

    /// <summary>Gives the outfit once, whatever the amount.</summary>
    public void VariateItem(ItemBase item)
    {
        // Zero and negative amounts are ignored, so an outfit can't be taken away by this route.
        if (item.ItemAmount <= 0) return;
        // Searches by global index because the dictionary goes by row index; First throws when no
        // outfit has it.
        TryUnlockAvatar(_avatars.Values.First(avatar => avatar.GlobalIndex == item.ItemGlobalIndex).Index);
    }

    /// <summary>False when it was owned before.</summary>
    public bool TryUnlockAvatar(int index)
    {
        var avatar = _avatars[index];
        // Also protects the worn outfit, which obtaining again would set back to unlocked.
        if (avatar.IsOwned) return false;

        _avatarObtainUseCase.Execute(avatar);
        _constellationViewModel.UnlockConstellation(avatar.GlobalIndex);
        StateHasChanged(true);
        return true;
    }

    /// <summary>Worn at once; what is awaited is the server, and it changes nothing here.</summary>
    public async Task EquipAvatarAsync(int index)
    {
        var avatar = _avatars[index];
        // Only an outfit that is owned and not yet worn gets past here; for others nothing changes
        // and the server isn't called.
        if (avatar.AvatarState != AvatarState.Unlocked) return;
        // Worn is asked before Execute runs, so it still finds the old outfit, or null if there is
        // none.
        _avatarEquipUseCase.Execute(Worn(), avatar);
        _currentEquippedAvatar.Value = avatar;
        StateHasChanged(false);
        // Stands last so that nothing here waits for the answer. A failure reaches whoever awaits
        // this method, but the outfit stays on.
        if (_changeAvatarUseCase is not null) await _changeAvatarUseCase.Execute(avatar.GlobalIndex);
    }

    public List<AvatarModel> AvatarCellModels() => [.. _avatars.Values.OrderBy(avatar => avatar.TableData.SortingOrder)];

    /// <summary>
    /// Takes a global index, unlike TryUnlockAvatar, and gives false for one that no outfit has.
    /// </summary>
    public bool HasUnlockedAvatar(int globalIndex) => _avatars.Values.Any(avatar => avatar.GlobalIndex == globalIndex && avatar.IsOwned);

    /// <summary>Those that a purchase may have brought.</summary>
    public List<int> GetUnlockedAvatars() => [.. OwnedAvatars.Except(NotFromTheShop)];

    /// <summary>Their global indices.</summary>
    public IEnumerable<int> OwnedAvatars => _avatars.Values.Where(avatar => avatar.IsOwned).Select(avatar => avatar.GlobalIndex);

    /// <summary>
    /// Goes by the states and not by CurrentEquippedAvatar, which may hold the default outfit
    /// though nobody equipped it. Taking that one off would subtract an ability that was never
    /// added.
    /// </summary>
    AvatarModel? Worn() => _avatars.Values.FirstOrDefault(avatar => avatar.AvatarState == AvatarState.Equipped);
}
