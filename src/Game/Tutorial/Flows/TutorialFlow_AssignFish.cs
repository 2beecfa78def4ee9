/*
 * Leads the player from the deck through the tank and the fish book to a fish's card, where the
 * paw points at the assign button. TeachAsync runs the steps in order, but enters at the book if
 * that is open already. In the tank it locks the way out and watches for a free place. PraiseAsync
 * leads back to the tank before the last words.
 */
using Quellor.Art.Scene;
using Quellor.Engine.Ui;
using Quellor.Game.Aquarium;
using Quellor.Game.Aquarium.Tanks;
using Quellor.Game.Fishing.Book;
using Quellor.Game.MasterData;
using static Quellor.Game.Tutorial.Flows.Places;

namespace Quellor.Game.Tutorial.Flows;

/// <summary>A fish moves into the aquarium. Nearly everything on board opens with it.</summary>
public sealed class TutorialFlow_AssignFish(int achievementGid) : TutorialFlowRunner(achievementGid)
{
    public override IReadOnlyList<ContentType> OpenedContentTypeInThisFlow =>
    [
        ContentType.Character, ContentType.NormalAbilityUpgrade, ContentType.Gacha, ContentType.Equipment, ContentType.Artifact, ContentType.CharacterSkill,
        ContentType.SecretSea, ContentType.Shop, ContentType.FishCollection, ContentType.SecretSeaFishingContest, ContentType.SecretSeaGoldenFishery,
        ContentType.SecretSeaConquerorOfSea, ContentType.SeasonPass, ContentType.Achievement, ContentType.Mail, ContentType.Notice, ContentType.Setting,
        ContentType.Ranking, ContentType.Roulette, ContentType.Inventory, ContentType.Aquarium, ContentType.SecretSeaMonstersOfSea, ContentType.NewAquarium,
        ContentType.License, ContentType.ProskillUpgrade, ContentType.BaitBuff, ContentType.CoinBuff, ContentType.Avatar,
    ];

    static AquariumPageController? Page => View<AquariumPageController>(Tank);

    protected override void SetFlowSequence()
    {
        OpenContents(0);
        // NextTutorialSequence calls these by their index, so their order counts.
        FlowSequenceList.AddRange([FindAquariumButton, FindExpandButtonInAquarium, FindSlotButtonInExpandObject, FindFishCellViewInCollectionPage, FindAssignButtonInDetailPopup]);
    }

    protected override async Task TeachAsync()
    {
        // The book may also have been taken from its own shelf.
        if (!IsOpen(FishBook))
        {
            Next(FindAquariumButton);
            await LeadTo(Tank, 1, CatMood.Explaining, again: 7);
            // Has to come before LeadToTab, which reads what it signals: RightTab (2) when a free
            // place is found, OtherTab (1) when the list must be opened first.
            KeepInTank();
            await LeadToTab(FindExpandButtonInAquarium);
            Next(FindSlotButtonInExpandObject);
            await LeadTo(FishBook, 3, CatMood.Pointing);
        }
        else StaysIn(FishBook);
        Next(FindFishCellViewInCollectionPage);
        await LeadTo(FishCard, 4, CatMood.Explaining);
        Next(FindAssignButtonInDetailPopup);
        // The telling doesn't end with these words: the paw stays until the goal is reached or
        // overtaken, or a condition of the story fails.
        await Say(5, CatMood.Pointing);
    }

    /// <summary>Whoever was faster than the cat has heard nothing of a tank.</summary>
    protected override async Task PraiseAsync()
    {
        // Returning counts as told to its end, so the flow ends without a word.
        if (!HasTaught) return;
        // First back to where it swims. Each view that closes tells this anew.
        if (Place is FishCard or FishBook)
        {
            // When the card closes, PlayAsync tells this again with Place moved back to the book,
            // if that is still open, and the paw then points at the book's close button.
            Indicate(() => CloseOf(Place));
            await WaitForPushView(Tank);
        }
        await Say(6, CatMood.Proud);
    }

    void FindAquariumButton() => Indicate(static () => Door(ContentType.Aquarium));

    void FindExpandButtonInAquarium() => Indicate(static () => Page?.expandFishSlotButton);

    void FindSlotButtonInExpandObject() => Indicate(FreePlace);

    void FindFishCellViewInCollectionPage() => Indicate(static () => In<FishCollectionCellView>(FishBook, static fish => fish.GetCellModel.HasCaught));

    void FindAssignButtonInDetailPopup() => Indicate(static () => View<FishDetailInfoPopupController>(FishCard)?.assignButton);

    /// <summary>The way out opens again with the fish's new home. The list of places counts as a tab.</summary>
    void KeepInTank()
    {
        // The page must be open by now. The lock belongs to the scene, so LeaveScene destroys it
        // however the telling ends.
        Lock(Page!, [Page!.closeButton]);
        DetectPoppedView(Page, () => Signal(Closed));
        Watch(static () => FreePlace() is not null);
    }

    /// <summary>
    /// Serves twice: as the paw's target and as the sign that the list is open. It is null while
    /// the page is closed.
    /// </summary>
    static Selectable? FreePlace() => Page is { } page ? Find<AquariumDisplayedFishCellView>(page.slotObjs[0], static place => place.Fish is null) : null;
}
