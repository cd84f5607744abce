namespace CoreGame;

public sealed partial class NPCDataLibrary
{
    public static bool isCurrentNPCHaveBirthday(NPCData? npcData) =>
        npcData != null && (npcData.birthDate[0], npcData.birthDate[1]) == timeTool.getTirovanDate();

    /// <summary>True when a friend has his birthday today; false for residents who are not friends.</summary>
    public static bool isCurrentNPCHaveBirthday(NPCAlias npcAlias) =>
        getCharacter(npcAlias) is { friendshipStatus: 1 } resident && isCurrentNPCHaveBirthday(resident);

    /// <summary>Notes whose birthday it is today, so that the phone can show it.</summary>
    public static void setNPCBirthDayNotif()
    {
        foreach (var resident in NPCDataList.Where(resident => resident.alias != NPCAlias.Joko))
            GameData.listBirthDayNPCStatus[(int)resident.alias] = isCurrentNPCHaveBirthday(resident.alias);
    }

    /// <summary>True when the phone has a birthday to show. It asks in every frame, so this is a plain loop.</summary>
    public static bool checkAnyBirthDayNPC()
    {
        foreach (var (who, isToday) in GameData.listBirthDayNPCStatus)
            if (isToday && IsCelebrated((NPCAlias)who)) return true;
        return false;
    }

    public static bool isCurrentNPCHaveBirthdayDict(NPCAlias npcAlias) =>
        GameData.listBirthDayNPCStatus.GetValueOrDefault((int)npcAlias) && (npcAlias != NPCAlias.Asih || StoryFacts.IsWife(npcAlias));

    /// <summary>The birthday as text. The day stands before the month in Indonesian and Vietnamese, and behind it in the other
    /// languages.</summary>
    public static string getBirthdayNPC(NPCData? npcData)
    {
        if (npcData == null) return "";
        var (day, month) = (npcData.birthDate[0], TextDisplayHelper.showMonthName(npcData.birthDate[1], false));
        return (languageCode)GameData.language is languageCode.Indonesia or languageCode.Vietname ? $"{day} {month}" : $"{month} {day}";
    }

    public static string getBirthDayReactionDialogue(reactionEnum react) => TextLibrary.showText(react switch
    {
        reactionEnum.benci => "tX_birthdayReaction_Benci",
        reactionEnum.biasa => "tX_birthdayReaction_Biasa",
        _ => "tX_birthdayReaction_Suka",
    });

    private static bool IsCelebrated(NPCAlias alias) => alias switch
    {
        NPCAlias.KakekSen => !StoryFacts.HasKakekSenDied,
        NPCAlias.Asih => StoryFacts.IsWife(alias),
        _ => !IsOtherImas(alias),
    };
}
