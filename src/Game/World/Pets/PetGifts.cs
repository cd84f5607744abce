/*
 * Decides what happens when the player hands a belt item to a pet. GiveItemToPet opens the naming
 * popup, refuses, or uses up the item and calls Present. Present takes the gain and the line from
 * Reaction, changes the pet's trust, lets PetLife show the joy and queues the talk for afterwards.
 */
namespace CoreGame;

/// <summary>Presents for pets, one a day, with which the player wins their trust.</summary>
public static class PetGifts
{
    private const int ParcelGain = 8, FinestGain = 15, MostHearts = 7;

    private static gameBase Stage => gameBase.instance!;

    public static void GiveItemToPet(petData pet, InventoryItemBase item, int beltIndex)
    {
        // Stops when the belt slot holds something else, since the item is later removed by its
        // index alone.
        if (itemLibrary.getBackpackItem(beltIndex) != item) return;
        // The order matters: the name tag is itself a special item, so it must come before the
        // refusal of those. Refused items stay in the belt and do not count as the day's present.
        switch (item.type)
        {
            // The tag is used up when the name is written on it
            case itemTypeEnum.special when item.libraryIndex == (int)ItemEnum.petNametag:
                if (pet.hasHome) Stage.InstantiatePopup(popupName.petName, pet);
                else Stage.startConversation(TextLibrary.showText("tX_pet_nameTag_notAdopted"));
                break;
            case itemTypeEnum.special or itemTypeEnum.dateGift or itemTypeEnum.marriageProposal:
                PetLife.Of(pet)?.Enjoy(0);
                Refuse("tX_pet_specialItem", pet.alias.ToString(), expressionOption.Sad);
                break;
            case itemTypeEnum.nonInteractable or itemTypeEnum.unused:
                Refuse("tX_itemCannotBeUsed");
                break;
            case var _ when pet.hasReceivedGift:
                Refuse("tX_haveGivenGift_pet");
                break;
            default:
                DataLoader.removeBackpackItemFromIndex(beltIndex);
                Present(pet, item);
                break;
        }
    }

    private static void Refuse(string textKey, string speaker = "Anonim", expressionOption expression = expressionOption.Normal)
    {
        soundLibrary.playSound(soundEnum.zonk);
        Stage.startConversation(TextLibrary.showText(textKey), speaker, expression.ToString());
    }

    private static void Present(petData pet, InventoryItemBase item)
    {
        var (gain, line) = Reaction(pet, item);
        var talk = new Talk(
            [JsonConvertionHelper.GetTextArrayOffsetHandler(line.TextByLanguage)], [pet.alias.ToString()], [line.expression.ToString()]);
        if (pet.alias == petAlias.cat02 && item.libraryIndex == (int)ItemEnum.bebekKaret)
        {
            // Must be set before Enjoy, which reads the pet's look and nature anew and so already
            // shows the cat with its duck.
            GameData.DRUSEL_INDICATOR = true;
            talk = talk with { Texts = [TextLibrary.showText("tX_druselTalk")], Speakers = ["Anonim"] };
        }
        pet.hasReceivedGift = true;
        if (pet.trustXp < GameData.petTrustXPCeiling)
        {
            // Trust does not fall below 0: with 1 point and a gain of -2 it becomes 0, though the
            // effect still shows -2.
            pet.trustXp = Math.Max(0, pet.trustXp + gain);
            effectGenerator.generateEffectFromPet(pet, FormattableString.Invariant($"{TextLibrary.showText("tX_pet_trust")} {gain:+0;-0}"));
            soundLibrary.playSound(gain > 0 ? soundEnum.success : soundEnum.zonk);
        }
        // Also true for a pet that had reached the ceiling before, so its talk gets the extra line
        // too. Points above the ceiling are cut off.
        if (pet.trustXp >= GameData.petTrustXPCeiling)
        {
            (pet.trustLevel, pet.trustXp) = (1, GameData.petTrustXPCeiling);
            talk = talk.With(TextLibrary.showText("tX_pet_trustYouNow"));
        }
        // A gain of 15 shows 7 hearts; one of -2 shows none, and the pet only watches.
        PetLife.Of(pet)?.Enjoy(Math.Min(gain, MostHearts));
        Wait.Run(() => TellAfterALook(talk, pet));
    }

    /// <summary>Opens the talk after the pet's reaction, which the talk would hide.</summary>
    private static async Task TellAfterALook(Talk talk, petData pet)
    {
        await Wait.Seconds(PetLife.JoySeconds);
        PopUpManager.queuePopup(new TalkPacket(talk, $"{pet.alias}"));
    }

    /// <summary>
    /// The item decides first, then the pet's own taste. A parcel for the reindeer falls through to
    /// the tastes, and an item without an entry there gives 1 point and the ordinary line.
    /// </summary>
    private static (int Gain, Dialogue Line) Reaction(petData pet, InventoryItemBase item) => (ItemEnum)item.libraryIndex switch
    {
        // The reindeer does not care for ordinary parcels
        ItemEnum.parcelHadiah when pet.alias != petAlias.rusa02 => (ParcelGain, pet.reactionSpesial),
        ItemEnum.Bolen_Lilit or ItemEnum.parcelHadiahIstimewa => (FinestGain, pet.reactionSpesial),
        _ => Array.Find(item.petReaction, taste => taste.NPCName == pet.alias)?.NPCReaction switch
        {
            reactionEnum.benci => (-2, pet.reactionBenci),
            reactionEnum.suka => (3, pet.reactionSuka),
            reactionEnum.favorit => (5, pet.reactionFavorit),
            reactionEnum.spesial => (8, pet.reactionSpesial),
            _ => (1, pet.reactionBiasa),
        },
    };
}
