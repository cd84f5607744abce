/*
 * Builds the extra people from JSON files and groups them by scene. Posts makes one person for
 * each scene that a record names, Read fills in the person, and the nested parts are added by
 * Request, AddReward and the small lambdas in Read. The nested readers change the person they are
 * handed, so the object must exist before they run. Goods is shared by requests and rewards, as
 * both deal in an item or in money.
 */
namespace CoreGame;

/// <summary>Reads the people who are no residents. The README in assets/people/extras explains the fields.</summary>
internal static class ExtraPeople
{
    /// <summary>The people by scene. A record that names no scenes belongs to the scene after which its file is named.</summary>
    public static Dictionary<string, extraNPC[]> ReadAll() => Assets.List("people/extras", "*.json")
        .SelectMany(file => ContentFile.Read(file, record => Posts(record, Path.GetFileNameWithoutExtension(file))))
        .SelectMany(posts => posts).GroupBy(post => post.Scene, post => post.Person)
        .ToDictionary(scene => scene.Key, scene => scene.ToArray());

    /// <summary>
    /// The record is read anew for each scene, not once for all. Each scene thus has its own
    /// object, and a named point is looked up in the scene where the person will stand.
    /// </summary>
    private static (string Scene, extraNPC Person)[] Posts(ContentRecord record, string file)
    {
        string[] scenes = record.Has("scenes") ? [.. record.Many<sceneName>("scenes").Select(scene => scene.ToString())] : [file];
        return [.. scenes.Select(scene => (scene, Read(record, scene)))];
    }

    /// <summary>
    /// For a record outside any scene. A "point" would then be looked up with an empty scene name.
    /// </summary>
    public static extraNPC Read(ContentRecord record) => Read(record, "");

    private static extraNPC Read(ContentRecord record, string scene)
    {
        // The place may be a named "point" or coordinates in "at". When neither is there, "at" is
        // the one asked for.
        record.Needs("who", record.Has("point") ? "point" : "at");
        // Several fields have a fallback: the look is the name in "who" unless given, and missing
        // days or times mean any day or any part of it. "away" is turned round, so a person is
        // active unless the record says otherwise.
        var person = new extraNPC
        {
            name = record.Text("who"),
            characterObject = record.Text("look", record.Text("who")),
            isActive = !record.Flag("away"),
            NPCFunction = record.One<extraNPCFunction>("function"),
            specialCondition = record.One<specialConditionEnum>("when"),
            days = record.Has("days") ? record.Many<DayOption>("days") : [DayOption.Any],
            dayparts = record.Has("times") ? record.Many<dayPart>("times") : [dayPart.any],
            isSpawnByLanguage = record.Has("language"),
            spawnByLanguage = record.One<languageCode>("language"),
            checkBeforeInstantiate = record.Has("check"),
            instantiateCheck = record.Conditions("check"),
            standsInFor = record.Many<NPCAlias>("standsInFor"),
            direction = record.One<Direction>("facing"),
            usingOldCoordinate = false,
            tileLocation = record.Has("point") ? ScenePoints.Find(record, "point", scene, record.Text("point")) : record.Point("at"),
            popupToOpen = record.One<popupName>("popup"),
            NPCDialogue = record.Talks("talks"),
            news = record.Inner("news", OwnLines.ByName) ?? [],
            wifeDialogues = record.Inner("wives", wives => Enum.GetValues<WifeAlias>().Where(wife => wives.Has(wife.ToString()))
                .ToDictionary(wife => wife, wife => wives.Talks(wife.ToString()))) ?? [],
        };
        // The result of Inner is not needed here or in the next calls, because the lambdas write
        // into the person. Without the field, the person keeps the values it was created with.
        record.Inner("request", request => Request(person, request));
        record.Inner("holiday", holiday =>
        {
            (person.eventtype, person.eventNumber) = (holiday.One("event", BigEventTypeName.None), holiday.Number("number", -1));
            return (person.NPCDialogueEvent, person.NPCDialogueAfterEvent) = (holiday.Talks("talks"), holiday.Talks("after"));
        });
        record.Inner("present", present => (person.itemToGive, person.giveItemNPCDialogue, person.itemGivenNPCDialogue) =
            (present.One("item", ItemEnum.none), present.Talks("talks"), present.Talks("after")));
        // One call for each reward, in the order of the file, which becomes the order in the
        // person's arrays.
        foreach (var reward in record.Records("rewards")) AddReward(person, reward);
        return person;
    }

    private static extraNPC Request(extraNPC person, ContentRecord request)
    {
        (person.requirementType, person.itemType, person.moneyAmount) = Goods(request);
        (person.requestDialogue, person.requestUnDoneDialogue) = (request.Talks("talks"), request.Talks("waiting"));
        (person.requestDoneDialogue, person.questRequirementRejectedDialogue) = (request.Lines("thanks"), request.Lines("refusal"));
        person.AfterRequestDialogue = request.Talks("after");
        (person.CheckIfRequestIsDone, person.RequestMissionStatusCheck) = (request.Has("key"), request.Text("key"));
        // The check that is set on completion is the same as the one that is asked about, unless
        // "done" names another. With "key": "A" and no "done", both are "A".
        person.onMissionCompleteCheck = request.Text("done", request.Text("key"));
        (person.behaviourAfterRequest, person.leaveTargetLocation) = (request.One<afterQuestBehaviour>("then"), request.Point("to"));
        return person;
    }

    /// <summary>
    /// The six arrays run in parallel: entry 1 in each belongs to the second reward. Every call
    /// must therefore add exactly one entry to all of them, even where a reward has no item, money
    /// or text, or later rewards would be paired with the wrong values.
    /// </summary>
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

    /// <summary>
    /// The presence of "money" decides the kind, not its amount, so "money": 0 still counts as
    /// money. Item and amount are both read either way, and a record with neither is of the kind
    /// item with ItemEnum.none.
    /// </summary>
    private static (extraNPCRequirementType Kind, ItemEnum Item, int Money) Goods(ContentRecord record) =>
        (record.Has("money") ? extraNPCRequirementType.money : extraNPCRequirementType.item,
            record.One("item", ItemEnum.none), record.Number("money"));
}
