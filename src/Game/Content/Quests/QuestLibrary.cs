/*
 * Turns the quest records of two JSON files into QuestPlan objects and answers lookups by quest
 * type. Load fills one dictionary for guidance quests and one for stories; both go through Read
 * and differ in how they build the default text keys they pass to it. Find never returns null:
 * before loading, or for a type without a record, it hands out QuestPlan.None with its empty
 * rewards, and GameData.guidanceItemRewards relies on that.
 */
namespace CoreGame;

/// <summary>The quests of assets/quests.</summary>
public sealed class QuestLibrary : ContentLibrary
{
    private Dictionary<GuidanceQuestType, QuestPlan> guidance = [];
    private Dictionary<CommonQuestType, QuestPlan> stories = [];

    private QuestLibrary() { }

    public static QuestLibrary instance { get; } = new();

    public QuestPlan Find(GuidanceQuestType type) => guidance.GetValueOrDefault(type, QuestPlan.None);
    public QuestPlan Find(CommonQuestType type) => stories.GetValueOrDefault(type, QuestPlan.None);

    /// <summary>
    /// Both dictionaries start afresh, because on a second load Enter would otherwise report each
    /// quest as a duplicate.
    /// </summary>
    protected override void Load()
    {
        (guidance, stories) = ([], []);
        ContentFile.Read("quests/guidance.json", record =>
        {
            var type = record.One("type", GuidanceQuestType.None);
            // The enum's number picks the texts: a type with value 3 gets
            // tX_guidanceQuestSmsTitle_3, so renumbering the enum moves quests to other texts.
            var number = (int)type;
            return record.Enter(guidance, type, Read(record, $"tX_guidanceQuestSmsTitle_{number}", $"tX_guidanceQuestSmsDetail_{number}",
                $"tX_guidanceQuestReminder_{number}", $"tX_guidanceQuestRewards_{number}"));
        });
        ContentFile.Read("quests/stories.json", record =>
        {
            var texts = record.Text("texts");
            return record.Enter(stories, record.One("type", CommonQuestType.None),
                Read(record, $"tX_{texts}SmsTitle", $"tX_{texts}SmsDetail", $"tX_{texts}QuestReminder", $"tX_{texts}Rewards"));
        });
    }

    private static QuestPlan Read(ContentRecord record, string title, string detail, string reminder, string finish)
    {
        var words = record.Words("words");
        return new()
        {
            Owner = record.One("owner", NPCAlias.none), Speaker = record.Text("speaker"),
            IsByPhone = record.Flag("byPhone"),
            Wants = Wants(record), Each = record.Number("each", 1), Price = record.Number("price"),
            CouponPrice = record.Number("couponPrice"),
            Items = record.Many<ItemEnum>("items"), Money = Amount("money"), Coupons = Amount("coupons"),
            Access = record.One("access", RewardType.Money), IsPaidLater = record.Flag("paidLater"), LeadsOn = record.Flag("leadsOn"),
            Place = record.One("place", sceneName.none),
            Title = Text(record, "title", title), Detail = Text(record, "detail", detail), Reminder = Text(record, "reminder", reminder),
            Finish = Text(record, "finish", finish), Start = Text(record, "start", ""), Ending = record.Text("ending"),
            Later = record.Has("later")
                ? record.Inner("later", later => (Text(later, "detail", detail), Text(later, "reminder", reminder)))
                : null,
            News = [.. record.Records("news").Select(News)],
        };

        // A missing field gives an empty array, meaning no such reward, where Number alone would
        // give 0.
        int[] Amount(string field) => record.Has(field) ? [record.Number(field)] : [];
        // A missing field keeps the default key, one entry replaces the key, and further entries
        // also replace the record's shared words: ["a", "b"] gives key a with the words [b].
        Phrase Text(ContentRecord from, string field, string key) => from.Words(field) switch
        {
            [] => new(key, words),
            [var own] => new(own, words),
            [var own, .. var ownWords] => new(own, ownWords),
        };
    }

    internal static QuestNews News(ContentRecord news)
    {
        var texts = news.Text("texts");
        return new(news.One<Condition>("stage"), news.Text("from"), new($"tX_{texts}SmsTitle", []), new($"tX_{texts}SmsDetail", []));
    }

    /// <summary>
    /// The field names are themselves item names. Inner yields null when the field is missing or
    /// holds no record, and that becomes an empty dictionary.
    /// </summary>
    private static Dictionary<ItemEnum, int> Wants(ContentRecord record) => record.Inner("wants", wants =>
    {
        var found = new Dictionary<ItemEnum, int>();
        foreach (var name in wants.Fields)
            if (Enum.TryParse<ItemEnum>(name, out var item)) found[item] = wants.Number(name);
            else wants.Complain(name, "there is no such item");
        return found;
    }) ?? [];
}
