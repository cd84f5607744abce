namespace CoreGame;

public sealed partial class NPCDataLibrary
{
    public static bool isCurrentNPCHaveBirthday(NPCData? npcData) =>
        npcData != null && (npcData.birthDate[0], npcData.birthDate[1]) == timeTool.getTirovanDate();

    /// <summary>Only of friends.</summary>
    public static bool isCurrentNPCHaveBirthday(NPCAlias npcAlias) =>
        getCharacter(npcAlias) is { friendshipStatus: 1 } resident && isCurrentNPCHaveBirthday(resident);

    /// <summary>Notes the day's birthdays, for the phone to tell.</summary>
    public static void setNPCBirthDayNotif()
    {
        foreach (var resident in NPCDataList.Where(resident => resident.alias != NPCAlias.Joko))
            GameData.listBirthDayNPCStatus[(int)resident.alias] = isCurrentNPCHaveBirthday(resident.alias);
    }

    /// <summary>The phone asks in every frame.</summary>
    public static bool checkAnyBirthDayNPC()
    {
        foreach (var (who, isToday) in GameData.listBirthDayNPCStatus)
            if (isToday && IsCelebrated((NPCAlias)who)) return true;
        return false;
    }

    public static bool isCurrentNPCHaveBirthdayDict(NPCAlias npcAlias) =>
        GameData.listBirthDayNPCStatus.GetValueOrDefault((int)npcAlias) && (npcAlias != NPCAlias.Asih || StoryFacts.IsWife(npcAlias));

    /// <summary>The day always stands before the month in Indonesian, and behind it everywhere else.</summary>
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
