namespace CoreGame;

/// Reads the people who are no residents: assets/people/extras may hold a file for each scene. What somebody does stands in
/// a record of its own: "request", "rewards", "holiday" or "present".
internal static class ExtraPeople
{
    public static Dictionary<string, extraNPC[]> ReadAll() =>
        Assets.List("people/extras", "*.json")
            .Select(file => (Scene: Path.GetFileNameWithoutExtension(file), People: ContentFile.Read(file, Read).ToArray()))
            .Where(scene => scene.People.Length > 0).ToDictionary();

    public static extraNPC Read(ContentRecord record)
    {
        record.Needs("who", "at");
        var person = new extraNPC
        {
            characterObject = record.Text("who"),
            NPCFunction = record.One<extraNPCFunction>("function"),
            specialCondition = record.One<specialConditionEnum>("when"),
            days = record.Many<DayOption>("days"),
            dayparts = record.Many<dayPart>("times"),
            isSpawnByLanguage = record.Has("language"),
            spawnByLanguage = record.One<languageCode>("language"),
            checkBeforeInstantiate = record.Has("check"),
            instantiateCheck = record.Text("check"),
            direction = record.One<Direction>("facing"),
            usingOldCoordinate = false,
            tileLocation = record.Point("at"),
            popupToOpen = record.One<popupName>("popup"),
            NPCDialogue = record.Talks("talks"),
            wifeDialogues = record.Inner("wives", wives => Enum.GetValues<WifeAlias>().Where(wife => wives.Has(wife.ToString()))
                .ToDictionary(wife => wife, wife => wives.Talks(wife.ToString()))) ?? [],
        };
        record.Inner("request", request => Request(person, request));
        record.Inner("holiday", holiday => (person.eventtype, person.eventNumber, person.NPCDialogueEvent) =
            (holiday.One("event", BigEventTypeName.None), holiday.Number("number", -1), holiday.Talks("talks")));
        record.Inner("present", present => (person.itemToGive, person.giveItemNPCDialogue, person.itemGivenNPCDialogue) =
            (present.One("item", ItemEnum.none), present.Talks("talks"), present.Talks("after")));
        foreach (var reward in record.Records("rewards")) AddReward(person, reward);
        return person;
    }

    private static extraNPC Request(extraNPC person, ContentRecord request)
    {
        (person.requirementType, person.itemType, person.moneyAmount) = Goods(request);
        (person.requestDialogue, person.requestUnDoneDialogue) = (request.Talks("talks"), request.Talks("waiting"));
        (person.requestDoneDialogue, person.questRequirementRejectedDialogue) = (request.Lines("thanks"), request.Lines("refusal"));
        person.AfterRequestDialogue = request.Talks("after");
        (person.CheckIfRequestIsDone, person.RequestMissionStatusCheck) = (request.Has("check"), request.Text("check"));
        person.onMissionCompleteCheck = request.Text("done");
        (person.behaviourAfterRequest, person.leaveTargetLocation) = (request.One<afterQuestBehaviour>("then"), request.Point("to"));
        return person;
    }

    private static void AddReward(extraNPC person, ContentRecord reward)
    {
        var (kind, item, money) = Goods(reward);
        person.conditionQuests = [.. person.conditionQuests, reward.One<conditionQuest>("for")];
        person.NPCDialogueCondition = [.. person.NPCDialogueCondition, new() { dialogueScript = reward.Lines("say") }];
        person.conditionQuestsRewards = [.. person.conditionQuestsRewards, kind];
        person.itemConditionRewardType = [.. person.itemConditionRewardType, item];
        person.conditionRewardMoneyAmount = [.. person.conditionRewardMoneyAmount, money];
        person.extraItemConditionRewardType = [.. person.extraItemConditionRewardType, new() { items = reward.Many<ItemEnum>("more") }];
    }

    private static (extraNPCRequirementType Kind, ItemEnum Item, int Money) Goods(ContentRecord record) =>
        (record.Has("money") ? extraNPCRequirementType.money : extraNPCRequirementType.item,
            record.One("item", ItemEnum.none), record.Number("money"));
}
