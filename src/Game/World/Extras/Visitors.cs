namespace CoreGame;

/// <summary>Puts visitors without a fixed place into the scene: the delivery man, Santa and Julia.</summary>
internal static class Visitors
{
    private const string JuliasStreet = nameof(sceneName.area06);

    public static void Come(Scene scene)
    {
        if (QuestManager.takenChildGrowthQuest is [{ questType: ChildGrowthQuestType.deliveryMan, deliveryDone: false } parcel, ..]
            && parcel.deliveryLocation.ToString() == scene.Name && GameData.daypart <= dayPart.night)
        {
            var courier = NPCPlacer.instantiateExtraNPC(new()
            {
                name = "deliveryMan", characterObject = "deliveryMan", tileLocation = parcel.deliveryCoordinate,
                NPCDialogue = [Line("tX_DeliveryMan_name", Turns.Next("tX_DeliveryMan_dialogue"))],
            }, scene);
            courier.passedData = () => HandOver(parcel, courier);
        }

        if (GameData.daypart == dayPart.midnight && timeTool.isOnXMas() && ExtraOccasions.IsOnline && !GameData.RECEIVED_SANTA_GIFT
            && AnyPoint(scene, "delivery") is { } corner)
            NPCPlacer.instantiateExtraNPC(new()
            {
                name = "Santa", characterObject = "Santa", tileLocation = corner,
                NPCFunction = extraNPCFunction.GiveItem, itemToGive = ItemEnum.candyCane,
                giveItemNPCDialogue = [Line("tX_Santa_name", "tX_Santa_GiftNotReceived")],
                itemGivenNPCDialogue = [Line("tX_Santa_name", "tX_Santa_GiftAlreadyReceived")],
            }, scene);
    }

    /// <summary>Turns Julia, who is placed as an extra, into a resident.</summary>
    public static void MeetJulia(NPCInteraction julia, Scene scene)
    {
        if (scene.Name is not (JuliasStreet or nameof(sceneName.inside_joysteak))) return;
        julia.Entity.Tag = "NPC";
        SceneDialogueManager.GiveTalks(julia, NPCDataLibrary.getCharacter(NPCAlias.Julia)!);
        if (scene.Name != JuliasStreet) return;
        julia.Entity.WorldPosition = AnyPoint(scene, nameof(NPCAlias.Julia)) ?? julia.Entity.WorldPosition;
        if (ExtraDialogueLibrary.instance.Find("JuliaExtraDialogue", $"JuliaConvo{App.Random.Next(1, 3)}") is { } evening)
            julia.ConversationList.Insert(0, Talk.Of([.. evening.NPCDialogue.SelectMany(talk => talk.dialogueScript)]));
    }

    /// <summary>Hands over the parcel after the delivery man's talk, and lets him walk on.</summary>
    private static void HandOver(ChildGrowthQuest parcel, NPCInteraction courier)
    {
        // The quest may have run out or been given up since the delivery man came
        if (QuestManager.takenChildGrowthQuest.Contains(parcel))
        {
            parcel.deliveryDone = true;
            QuestManager.finishChildGrowthQuest(parcel);
            effectGenerator.generateEffectFromPlayer(TextLibrary.showText("tX_questDone"));
            soundLibrary.playSound(soundEnum.success);
        }
        var (man, scene) = (courier.Entity, courier.Scene);
        courier.disableInteraction();
        if (AnyPoint(scene, "deliveryManLeaves") is { } corner) scene.First<pedestriansManager>()?.convertToPedestrian(man, corner);
    }

    /// <summary>A random one of the scene's points "name", "name1", "name2" and so on; null when there is none.</summary>
    private static Vector2? AnyPoint(Scene scene, string name)
    {
        var points = scene.First<SceneLayout>()!.File.Points
            .Where(point => point.Key.TrimEnd("0123456789".ToCharArray()) == name).ToArray();
        return points.Length > 0 ? points[App.Random.Next(points.Length)].Value : null;
    }

    private static extraNPCDialogue Line(string nameKey, string textKey) => new()
    {
        dialogueScript =
        [
            new()
            {
                portrait = portraitOption.otherCharacter,
                NameByLanguage = [TextLibrary.showText(nameKey)], TextByLanguage = [TextLibrary.showText(textKey)],
            },
        ],
    };
}
