/*
 * Chooses what a call brings, by going through the resident's situation from the most pressing
 * case to the most ordinary one. Of sends the wife and everyone else down separate paths, and the
 * first case that fits ends the search. Both paths return null when the resident can't be reached,
 * which Of turns into the text about a missing contact. Answers without a speaker of their own
 * keep the default one and are the player's thoughts.
 */
namespace CoreGame;

/// <summary>The result of a call: the resident's answer, or what the player thinks when nobody answers.</summary>
public sealed record CallAnswer(string Text, string Speaker = "Anonim", expressionOption Expression = expressionOption.Normal)
{
    public static CallAnswer Of(NPCData resident, bool isOutsideTown) =>
        (StoryFacts.IsWife(resident.alias) ? OfWife(resident, isOutsideTown) : OfFriend(resident))
        ?? new(TextLibrary.showText("tX_contactMissing", resident.GetName));

    private static CallAnswer? OfWife(NPCData wife, bool isOutsideTown)
    {
        if (gameBase.IsWifeKidnapped()) return null;
        // This comes before the search for a place, because a wife who is along on the trip is not
        // to be looked up in town. When she follows the player, the text is a thought; otherwise
        // she answers herself.
        if (isOutsideTown && GameData.WifeIsAlong)
            return GameData.WIFE_FOLLOW_STATUS ? new(TextLibrary.showText("tX_outsideTirovanCallWifeFollow"))
                : Glad(wife, TextLibrary.showText("tX_outsideTirovanCallWife"));
        if (GameData.daypart == dayPart.midnight) return new(TextLibrary.showText("tX_storeCallWifeSleep"));
        return TownRoster.OpenPlaceOf(wife.alias) is { } place ? Glad(wife, TextLibrary.showText("tX_storeCallWife", NameOf(place))) : null;
    }

    private static CallAnswer? OfFriend(NPCData friend)
    {
        // Grief is tested before the place, so this text appears even when no open place is found
        // for her. From night on she is treated like the others.
        if (friend.alias == NPCAlias.TehImas && gameBase.isKakekSenGrieving() && GameData.daypart < dayPart.night)
            return new(TextLibrary.showText("tX_KakekSenDie_skipDayText"));
        // From here on place is set, and the texts below can name it.
        if (CheatingFoundOut.HurtsStill(friend.alias) || TownRoster.OpenPlaceOf(friend.alias) is not { } place) return null;
        if (IsAtWork(friend, place)) return new(TextLibrary.showText("tX_bacheloretteWorking", friend.GetName, NameOf(place)));
        // Worry comes before dates, so a worried friend does not speak of a date planned for the
        // same morning.
        if (TownNews.IsWorried(friend))
            return new(TextLibrary.showText($"{TownNews.Worry}_call", NameOf(place)), friend.alias.ToString(), expressionOption.Sad);
        var isTimeForDates = GameData.DAY == (int)dayEnum.Sunday && GameData.daypart == dayPart.morning;
        if (isTimeForDates && friend.scheduledForDating)
            return Glad(friend, TextLibrary.showText("tX_bacheloretteDate", GameData.playerName, NameOf(place)));
        if (isTimeForDates && friend.scheduledForDating_SecondDate)
            return Glad(friend, TextLibrary.showText("tX_bacheloretteSecondDate", GameData.playerName, NameOf(place)));
        // The resident's own phone text is used if there is one and the player did not stand the
        // resident up. Otherwise a general text names the place, with the normal expression.
        return friend.phone.TextByLanguage.Length > 0 && !Dates.WasStoodUp(friend)
            ? new(TextLibrary.showText(friend.phone.TextByLanguage, NameOf(place)), friend.alias.ToString(), friend.phone.expression)
            : new(TextLibrary.showText("tX_contactCall", NameOf(place)), friend.alias.ToString());
    }

    private static bool IsAtWork(NPCData friend, sceneName place) =>
        (DataLoader.isBachelorette(friend.alias) && NPCDataLibrary.getWorkplace(friend.alias.ToString()) == place.ToString())
        || (friend.alias, place) is (NPCAlias.Nissa, sceneName.inside_kelasSD);

    private static CallAnswer Glad(NPCData resident, string text) => new(text, resident.alias.ToString(), expressionOption.Happy);

    private static string NameOf(sceneName place) => TextDisplayHelper.DisplaySceneName(place.ToString());
}
