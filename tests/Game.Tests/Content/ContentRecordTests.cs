/*
 * Runs the content readers on small JSON records and checks what they report or build. The theory
 * picks a reader by its key, lets it read, then has the record report the fields left unread and
 * searches ContentProblems.All for the message. The facts check the texts, lines and passers-by
 * that come out of valid records. ContentTest loads the game's content first, and the names in the
 * records are looked up in it.
 */
using System.Text.Json;
using CoreGame;

namespace Tirovan.Tests;

public class ContentRecordTests : ContentTest
{
    /// <summary>
    /// The keys are the first argument of the theory's cases. A reader's result is thrown away
    /// there, since only the reported problems count. The fields entry reads name, pay and day and
    /// nothing else, so pya stays unread.
    /// </summary>
    private static readonly Dictionary<string, Func<ContentRecord, object?>> readers = new()
    {
        ["fields"] = record => (record.Text("name"), record.Number("pay", 5), record.One<dayEnum>("day")),
        ["tool"] = ResourceLibrary.Tool,
        ["pot"] = plantLibrary.Pot,
        ["furniture"] = itemLibrary.Furnishing,
        ["finds"] = ItemTables.Finds,
        ["recipe"] = record => itemData.Recipe(record),
        ["taste"] = record => new Tastes().Add(record),
        ["resident"] = NPCDataLibrary.Resident,
        ["week"] = WeekLines.Read,
        ["talk"] = ConversationLibrary.Talk,
        ["step"] = CutsceneSteps.Read,
        ["extra"] = ExtraPeople.Read,
        ["news"] = QuestLibrary.News,
    };

    private static ContentRecord Record(string json) => new("test.json", JsonElement.Parse(json));

    /// <summary>
    /// A problem names the file, the record and the field. In these cases the record goes by the
    /// value of its first field, so {"station": "oven"} is told as oven, and a record inside
    /// another adds its path, as in Rain/when/6. The day "3" is refused although Enum.TryParse
    /// would take digits for a value.
    /// </summary>
    [Theory]
    [InlineData("fields", """{"name": "Guard", "pay": "much"}""", "Guard, pay: \"much\" is not a whole number")]
    [InlineData("fields", """{"name": "Guard", "day": "Moonday"}""", "Guard, day: \"Moonday\" is not dayEnum")]
    [InlineData("fields", """{"name": "Guard", "day": "3"}""", "Guard, day: \"3\" is not dayEnum")]
    [InlineData("fields", """{"name": "Guard", "pya": 7}""", "Guard, pya: nothing knows this field")]
    [InlineData("fields", """{"name": "Guard", "pay": 7, "pay": 8}""", "Guard, pay: another field has this name")]
    [InlineData("tool", """{"name": "glove"}""", "glove, name: a tool is named by two numbers")]
    [InlineData("pot", """{"note": "tub"}""", "tub, drawings: a pot needs a drawing")]
    [InlineData("furniture", """{"piece": "home/throne"}""", "home/throne, piece: there is no piece")]
    [InlineData("finds", """{"name": "heap", "rows": [["Paku", "Mug"]]}""", "heap, rows: \"Paku\" is no weight")]
    [InlineData("finds", """{"name": "heap", "rows": [100]}""", "heap, rows: 100 is not a list")]
    [InlineData("recipe", """{"station": "oven"}""", "oven, station: \"oven\" is not Station")]
    [InlineData("recipe", """{"station": "stove", "ingredients": ["Telor"]}""", "stove, ingredients: there is no item Telor")]
    [InlineData("recipe", """{"station": "stove"}""", "stove, results: the field is missing")]
    [InlineData("taste", """{"who": "Tyo"}""", "Tyo, who: nobody is called")]
    [InlineData("taste", """{"who": "Tio", "suka": ["@cakes"]}""", "Tio, suka: there is no group @cakes")]
    [InlineData("taste", """{"who": "Isma"}""", "Isma, who: another record has this name")]
    [InlineData("resident", """{"alias": "Tio", "birthDate": [9, 1]}""", "Tio, birthDate: a birthday is")]
    [InlineData("week", """{"who": "Tio", "week": ["Fri-Mon day: area01 stand1"]}""", "Tio, week: Fri-Mon are no days")]
    [InlineData("week", """{"who": "Tio", "week": ["Mon day: area01 roof"]}""", "Tio, week: area01 has no point roof")]
    [InlineData("talk", """{"name": "Rain", "when": {"heart": 6}}""", "Rain/when/6, heart: there are 0 to 5 hearts")]
    [InlineData("talk", """{"name": "Rain", "say": [["Tyo", "Hi", "Hai"]]}""", "Rain, say: nobody is called \"Tyo\"")]
    [InlineData("step", """{"run": "player"}""", "player, run: there is no such step")]
    [InlineData("extra", """{"who": "ibu", "talks": ["Hi"]}""", "ibu, talks: \"Hi\" is not a list")]
    [InlineData("extra", """{"who": "ibu", "at": ["a", 1]}""", "ibu, at: [\"a\", 1] is not a point")]
    [InlineData("extra", """{"who": "ibu", "rewards": [7]}""", "ibu, rewards: 7 is not a record")]
    [InlineData("extra", """{"who": "ibu", "check": "fast|isMaried"}""", "ibu, check: there is no condition isMaried")]
    [InlineData("extra", """{"who": "ibu", "check": "news/ledaer"}""", "ibu, check: there is no condition news/ledaer")]
    [InlineData("extra", """{"who": "ibu", "when": "onXmass"}""", "ibu, when: \"onXmass\" is not specialConditionEnum")]
    [InlineData("news", """{"stage": "hisDegre"}""", "hisDegre, stage: \"hisDegre\" is not Condition")]
    public void What_does_not_fit_is_told_with_file_record_and_field(string reader, string json, string problem)
    {
        var record = Record(json);
        readers[reader](record);
        // Must follow the reader, because a field counts as unknown only when nothing has asked
        // for it.
        record.ReportUnread();
        // Only the start is compared, as some expected texts stop in mid-sentence, such as "nobody
        // is called". Other problems of the same record may stand beside it.
        Assert.Contains(ContentProblems.All, told => told.StartsWith($"test.json, {problem}", StringComparison.Ordinal));
    }

    [Fact]
    public void English_stands_in_for_a_missing_language()
    {
        // Three entries are given for eight places. Telur keeps index 1, and Egg from index 0
        // fills 2 to 7.
        var texts = Record("""{"name": ["Egg", "Telur", ""]}""").Texts("name");
        Assert.Equal(["Egg", "Telur", "Egg", "Egg", "Egg", "Egg", "Egg", "Egg"], texts);
    }

    [Fact]
    public void A_line_finds_its_translations_by_its_English()
    {
        var lines = Record("""{"say": [["Player", "What do I owe you?", "Jadi berapa?"], ["Tio/Sad", "Zzz.", "Grok."]]}""").Lines("say");
        // The record holds two texts of this line, so eight different ones show that the other six
        // came from the loaded content. The second line finds nothing there and falls back to its
        // English.
        Assert.Equal(8, lines[0].TextByLanguage.Distinct().Count());
        Assert.Equal(["Zzz.", "Grok.", "Zzz.", "Zzz.", "Zzz.", "Zzz.", "Zzz.", "Zzz."], lines[1].TextByLanguage);
        Assert.Equal((portraitOption.Tio, expressionOption.Sad), (lines[1].portrait, lines[1].expression));
    }

    [Fact]
    public void Somebody_who_passes_through_can_ask_and_reward()
    {
        var person = ExtraPeople.Read(Record("""
            {"who": "ibu", "at": [2, 3], "times": ["night"],
             "request": {"money": 20, "talks": [[["Player", "Well?", "Gimana?"]]]},
             "rewards": [{"for": "haveChicken", "item": "Telur"}, {"for": "haveCow", "money": 5, "more": ["susu"]}]}
            """));
        Assert.Equal((new(2, 3), false, dayPart.night), (person.tileLocation, person.usingOldCoordinate, Assert.Single(person.dayparts)));
        Assert.Equal((extraNPCRequirementType.money, 20, 1), (person.requirementType, person.moneyAmount, person.requestDialogue.Length));
        // Rewards land in parallel lists: index 0 is the Telur, index 1 the money. The type
        // follows from the field that is present, and a reward without "more" gets an empty list,
        // not null.
        Assert.Equal([extraNPCRequirementType.item, extraNPCRequirementType.money], person.conditionQuestsRewards);
        Assert.Equal([[], [ItemEnum.susu]], person.extraItemConditionRewardType.Select(more => more.items));
    }
}
