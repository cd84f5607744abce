namespace CoreGame;

/// Gives the residents of the scene something to say that fits the place, the hour and how well they know the player.
public static class SceneDialogueManager
{
    private static readonly DialogueBundle.specialConditionOption[] ofSecondDates =
    [
        DialogueBundle.specialConditionOption.SecondDateQuestStart, DialogueBundle.specialConditionOption.SecondDateQuestDone,
        DialogueBundle.specialConditionOption.SecondDateAccept, DialogueBundle.specialConditionOption.SecondDateReject,
    ];

    public static void generateNPCDialogueForTheScene()
    {
        if (App.Scenes.Current is not { } scene) return;
        foreach (var character in scene.WithTag("NPC"))
        {
            if (character.Get<NPCInteraction>() is not { } interaction) continue;
            if (NPCDataLibrary.getCharacter(character.Name) is not { } resident) continue;
            GiveTalks(interaction, resident);
            NPCPortraitLibrary.PrepareAsset(character.Name);
        }
    }

    /// Begins anew with what there is to say now.
    internal static void GiveTalks(NPCInteraction interaction, NPCData resident) =>
        interaction.SetConversations(TalksOf(resident, interaction.Scene.Name).Select(talk => Talk.Of(talk.dialogueScript)));

    private static IEnumerable<DialogueBundle> TalksOf(NPCData resident, string scene) =>
        from conversation in ConversationLibrary.instance.ReferenceConversationList
        where conversation.dialogueFor == resident.alias && (resident.alias != NPCAlias.TehImas || IsForWidow(conversation) == IsWidow)
        from talk in conversation.characterDialogues
        where resident.relationshipXp < 1
            ? talk.NPCCondition == DialogueBundle.NPCOption.FirstMeet
            : FitsRole(talk, resident.alias, scene) && FitsHere(talk, scene)
                && FitsHeart(talk, resident) && FitsFamily(talk, resident.alias, scene)
        select talk;

    /// Teh Imas after the old man's death.
    private static bool IsWidow =>
        !GameData.IS_TEH_IMAS_BECOME_BACHELOR && GameData.EVENT_COMPLETED[(int)cutsceneTitleEnum.KakekSenDieEvent] > 0;
    private static bool IsForWidow(CharacterConversation conversation) => conversation.name == "ImasJanda";

    private static bool FitsRole(DialogueBundle talk, NPCAlias alias, string scene) => talk.NPCCondition switch
    {
        DialogueBundle.NPCOption.none => true,
        DialogueBundle.NPCOption.NPCIsMarried => GameData.MARRIED > 0 && GameData.WIFE_ID == (int)alias,
        DialogueBundle.NPCOption.NPCIsWorking => NPCDataLibrary.getWorkplace(alias.ToString()) == scene,
        _ => false,
    };

    private static bool FitsHere(DialogueBundle talk, string scene) =>
        (talk.location == sceneName.any || talk.location.ToString() == scene)
        && (talk.TimeOfDay == GameData.daypart || talk.TimeOfDay is dayPart.none or dayPart.any);

    /// Others than the wife keep their distance from a married man.
    private static bool FitsHeart(DialogueBundle talk, NPCData resident)
    {
        var most = !DataLoader.isBachelorette(resident) ? GameData.maxNormalNPCLevel
            : GameData.MARRIED == 1 && GameData.WIFE_ID != (int)resident.alias ? 2 : GameData.maxRelationshipLevel;
        return talk.heart == heartOption.any || (int)talk.heart == Math.Min(resident.relationshipLevel, most);
    }

    private static bool FitsFamily(DialogueBundle talk, NPCAlias alias, string scene)
    {
        var wife = GameData.MARRIED > 0 ? (NPCAlias)GameData.WIFE_ID : NPCAlias.none;
        return talk.otherCondition switch
        {
            DialogueBundle.specialConditionOption.PlayerIsBachelor => wife == NPCAlias.none,
            DialogueBundle.specialConditionOption.PlayerIsMarried => wife != NPCAlias.none,
            DialogueBundle.specialConditionOption.PlayerIsMarriedToMilah => wife == NPCAlias.Milah,
            DialogueBundle.specialConditionOption.PlayerIsMarriedToIsma => wife == NPCAlias.Isma,
            _ when alias == NPCAlias.Milah && wife == NPCAlias.Milah => scene != "bojongLima_rumahOrangtua",
            _ when alias == NPCAlias.UstadzDidi && wife == NPCAlias.Isma => false,
            var condition => !ofSecondDates.Contains(condition),
        };
    }
}
