/*
 * Lists the residents with the gifts they like best, read from the reactions stored on each item.
 * One entry can be free: the resident in scrollTo, as long as PLAYER_HINT_FIRST_TIME is false.
 * Buying a hint uses up that offer through hintBought, which changes both the rows on screen and
 * the saved flag.
 */
namespace CoreGame;

/// <summary>The favourite gifts of each resident. The first one is free for a player who comes here from a talk.</summary>
[Popup(popupName.giftingHint)]
public sealed class giftingHintMenu() : HintTopic("tX_GiftingHintMenuTitle")
{
    public const string Topic = "Gifting";

    protected override IEnumerable<HintEntry> Entries =>
        from resident in TownRoster.Residents
        where IsListed(resident)
        let alias = resident.alias
        select new HintEntry(Topic, $"{alias}", TextLibrary.showText(resident.completeName), () => HintPictures.Of(alias),
            page => Write(page, alias))
        {
            // Without a resident in scrollTo nothing equals it, so no entry is free.
            Subject = alias, IsFree = !GameData.PLAYER_HINT_FIRST_TIME && alias.Equals(scrollTo),
        };

    protected override void hintBought(HintItemButton row)
    {
        base.hintBought(row);
        // Rows still marked free become paid at once, and the flag keeps later lists from offering
        // one again. If no row was free, the flag stays as it is.
        foreach (var free in PricedRows.Where(other => other.IsFree)) (free.IsFree, GameData.PLAYER_HINT_FIRST_TIME) = (false, true);
    }

    /// <summary>
    /// Julia is listed after her first meeting, or earlier if both the letter state is set and
    /// LandLordEvent has been seen.
    /// </summary>
    private static bool IsListed(NPCData resident) => resident.alias switch
    {
        NPCAlias.Julia => resident.firstMeetCutscenePlayed
            || (GameData.JULIA_UNKNOWN_LETTER_STATE && GameData.HasSeen(cutsceneTitleEnum.LandLordEvent)),
        _ => true,
    };

    private static void Write(HintPage page, NPCAlias resident)
    {
        soundLibrary.playSound(soundEnum.money);
        var (special, favourite) = (Presents(resident, reactionEnum.spesial), Presents(resident, reactionEnum.favorit));
        page.Group(Text("tX_SpecialGift"), special, Icons.Get("heart"));
        page.Group(Text("tX_FavoriteGift"), favourite, Icons.Get("gift"));
        // The note needs both lists to be empty; one gift in either is enough to leave it out.
        if (special.Length + favourite.Length == 0) page.Note(Text("tX_hintNoFavourite"));
    }

    private static ItemEnum[] Presents(NPCAlias resident, reactionEnum reaction) =>
    [
        .. from item in itemLibrary.instance.ReferenceItemList
           where item.type is itemTypeEnum.consumable or itemTypeEnum.gift or itemTypeEnum.trash
           where item.NPCReaction.Contains(new(resident, reaction))
           select (ItemEnum)item.libraryIndex,
    ];
}
