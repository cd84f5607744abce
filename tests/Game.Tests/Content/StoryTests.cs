/*
 * Searches the game's written content for gaps: residents and pets without lines, texts that are
 * too long, lost placeholders, missing translations and forms of address that do not suit the
 * speaker. The static properties gather dialogues from the content libraries, Talk keeping the
 * speaker and Lines reducing each dialogue to its array of texts by language. Most tests turn
 * these into a query for offenders and hand it to Faults.None, so an empty query is a pass. The
 * last test looks up second-date talks directly.
 */
using System.Text.RegularExpressions;
using CoreGame;

namespace Tirovan.Tests;

/// <summary>Everything that people say and do is there and fits its box.</summary>
public sealed partial class StoryTests : ContentTest
{
    /// <summary>
    /// Counted in chars after zero-width spaces are taken out; a text of exactly 150 still fits.
    /// </summary>
    private const int longestLine = 150;

    private static CharacterConversation[] Conversations => ConversationLibrary.instance.ReferenceConversationList;
    private static IEnumerable<CutsceneItem> Steps =>
        CutsceneLibrary.instance.ReferenceCutsceneList.SelectMany(scene => scene.cutsceneList);

    /// <summary>
    /// A step's choice dialogue is added whether or not the step offers a choice, so a query that
    /// reads the first text must allow for an empty array.
    /// </summary>
    private static IEnumerable<Dialogue> Talk =>
        Conversations.SelectMany(resident => resident.characterDialogues).SelectMany(talk => talk.dialogueScript)
            .Concat(OwnLines)
            .Concat(Steps.SelectMany(step => step.dialogues.Append(step.ChoiceDialogue)
                .Concat(step.choices.SelectMany(choice => choice.ReactionDialogues))));

    /// <summary>Every line that is said, in all languages.</summary>
    private static IEnumerable<string[]> Lines =>
    [
        .. Talk.Select(line => line.TextByLanguage),
        .. CGSceneLibrary.instance.ReferenceCGSceneList.SelectMany(scene => scene.cutsceneDialogues).Select(line => line.TextByLanguage),
    ];

    [Fact]
    public void Residents_and_pets_have_lines_of_their_own()
    {
        // Reflection finds the public Dialogue fields, so a field added to either class is checked
        // without a change here. The cast to object lets residents and pets share one query. In
        // the exemption below, && binds before ||: the field fast is excused for whoever speaks,
        // the wife prefixes only for residents who cannot be married and for Imas and Asih.
        var lines = from speaker in NPCDataLibrary.NPCDataList.Cast<object>().Concat(NPCDataLibrary.petDataList)
                    from field in speaker.GetType().GetFields()
                    where field.FieldType == typeof(Dialogue) && !IsForWives(speaker, field.Name)
                    where ((Dialogue)field.GetValue(speaker)!).TextByLanguage.Length == 0
                    select $"{(speaker as NPCData)?.alias.ToString() ?? ((petData)speaker).alias.ToString()} has no {field.Name}";
        Faults.None(lines);

        // Imas takes several lines to say yes to a date, and Asih to a honeymoon
        static bool IsForWives(object speaker, string field) =>
            speaker is NPCData { isWifeCandidate: false } or NPCData { alias: NPCAlias.Imas or NPCAlias.Asih }
            && ((string[])["Wife", "ngidam", "date", "ring", "afterSecondDate", "wedding", "honeymoon", "firstBill"]).Any(of => field.StartsWith(of, StringComparison.Ordinal))
            || field == nameof(NPCData.fast);
    }

    /// <summary>Only residents with a shop need words for the counter, and only those who can be married need the
    /// words of a bride, or of a woman deceived or let down.</summary>
    [Fact]
    public void Everybody_greets_in_his_own_way_and_has_heard_of_the_town_s_events()
    {
        // The alias none is skipped, as it stands for no resident. The workplace lookup decides
        // whether the counter greeting is needed, and isWifeCandidate decides it for engaged,
        // caught and stoodUp.
        Faults.None(from resident in NPCDataLibrary.NPCDataList
                    where resident.alias != NPCAlias.none
                    from field in typeof(GreetingLines).GetFields()
                    where ((Dialogue)field.GetValue(resident.greetings)!).TextByLanguage.Length == 0
                        && (field.Name != nameof(GreetingLines.counter) || NPCDataLibrary.getWorkplace(resident.alias.ToString()) != null)
                        && (field.Name is not (nameof(GreetingLines.engaged) or nameof(GreetingLines.caught) or nameof(GreetingLines.stoodUp))
                            || resident.isWifeCandidate)
                    select $"{resident.alias} has no greeting {field.Name}");
        // News keys may carry a suffix: of "engaged_x" only "engaged" has to be in TownNews.Names.
        // Except also removes duplicates, so a wrong name is reported once per speaker.
        Faults.None(from speaker in NPCDataLibrary.NPCDataList.Select(resident => ($"{resident.alias}", resident.news))
                        .Concat(Strangers.Select(stranger => (stranger.name, stranger.news)))
                    from key in speaker.Item2.Keys.Select(name => name.Split('_')[0]).Except(TownNews.Names)
                    select $"{speaker.Item1} speaks of {key}, which never happens");
    }

    /// <summary>Hearts match exactly, so a resident needs something to say at each of them, again and again.</summary>
    [Fact]
    public void Everybody_has_something_to_say_at_every_heart() => Assert.All(Conversations, resident =>
        Assert.All(Enum.GetValues<heartOption>(), heart => Assert.True(resident.characterDialogues.Any(talk =>
            (talk.heart == heart || talk.heart == heartOption.any) && talk is
            {
                // These values mean that no place, time, day or condition stands in the way and
                // that the talk can be repeated. The loop also visits heartOption.any, which only
                // a talk marked any can match, so each resident needs one such free talk.
                location: sceneName.any, TimeOfDay: dayPart.any, Day: DayOption.Any, IsToldOnce: false,
                NPCCondition: DialogueBundle.NPCOption.none, otherCondition: DialogueBundle.specialConditionOption.none,
            }), $"{resident.dialogueFor} is silent at heart {heart}")));

    /// <summary>
    /// The first text of a line is the measure for its placeholders. They are compared as sets, so
    /// a translation may change their order or repeat one, but may not drop or add one. An empty
    /// array yields no text, and its first element is never read.
    /// </summary>
    [Fact]
    public void Lines_fit_their_box_in_every_language_and_keep_their_placeholders() =>
        Faults.None(from line in Lines
                    from text in line
                    where text.Replace("\u200b", "").Length > longestLine || !Placeholders(text).SetEquals(Placeholders(line[0]))
                    select text);

    /// <summary>The game shows English for a missing translation without telling.
    /// A line that is the same in Indonesian stays the same everywhere.</summary>
    [Fact]
    public void Lines_are_translated() =>
        Faults.None(from line in Lines
                    where line.Length > 0 && line[0] != line[(int)languageCode.Indonesia] && !Translations.Have(line[0])
                    select $"not translated, see tools/lines.py: {line[0]}");

    /// <summary>A translation belongs to the English words, whoever says them. Thai and Vietnamese show who speaks to whom, so what several
    /// people say may only hold forms of address that each of them uses elsewhere, too.</summary>
    [Fact]
    public void Nobody_addresses_people_as_only_others_do()
    {
        // A speaker with fewer distinct lines than this is left out, since a rare form proves
        // little among so few.
        const int enoughToJudge = 30;
        // English texts spoken under more than one portrait; only these can carry a form of
        // address that suits one speaker and not another.
        var shared = Talk.Where(line => line.TextByLanguage.Length > 0).GroupBy(line => line.TextByLanguage[0])
            .Where(line => line.DistinctBy(version => version.portrait).Count() > 1).Select(line => line.Key).ToHashSet();
        // A form counts once per line, however often it occurs there. It is rare if it is found in
        // at most one line, or in one of a hundred for big parts: 30 to 199 lines allow 1, 250
        // lines allow 2. A rare form is reported only where the line is shared.
        Faults.None(from speaker in Talk.Where(line => line.TextByLanguage.Length > 0 && !line.HideExpression()).GroupBy(line => line.portrait)
                    let lines = speaker.Select(line => line.TextByLanguage).DistinctBy(line => line[0]).ToArray()
                    where lines.Length >= enoughToJudge
                    from uses in lines.SelectMany(line => Address().Matches(In(line, languageCode.Thai) + In(line, languageCode.Vietname))
                        .Select(form => form.Value.ToLowerInvariant()).Distinct().Select(form => (form, line))).GroupBy(use => use.form)
                    where uses.Count() <= Math.Max(1, lines.Length / 100)
                    from use in uses
                    where shared.Contains(use.line[0])
                    select $"{speaker.Key} never says \"{uses.Key}\" but in: {use.line[0]}");

        // The line break keeps the end of the Thai text apart from the start of the Vietnamese
        // one; without it the word boundary before a Vietnamese form would be lost.
        static string In(string[] line, languageCode language) => line[(int)language].Replace("\u200b", "") + "\n";
    }

    [Fact]
    public void Talks_about_a_second_date_are_found_by_whose_date_it_is()
    {
        const DialogueBundle.specialConditionOption start = DialogueBundle.specialConditionOption.SecondDateQuestStart;
        // Both the condition and the owner must fit: the same resident and condition give nothing
        // for Joko, nor does the default condition with the owner "none".
        var talk = ConversationLibrary.instance.getSecondDateConversation((int)NPCAlias.BangTigor, start, "Nabila");
        Assert.Equal((start, NPCAlias.Nabila), (talk?.otherCondition, talk?.questSecondDateOwner));
        Assert.Null(ConversationLibrary.instance.getSecondDateConversation((int)NPCAlias.BangTigor, start, "Joko"));
        Assert.Null(ConversationLibrary.instance.getSecondDateConversation((int)NPCAlias.BangTigor, default, "none"));
    }

    private static HashSet<string> Placeholders(string text) => [.. Placeholder().Matches(text).Select(match => match.Value)];

    /// <summary>
    /// A placeholder ends at the first character that is not a plain letter, so "$name2" counts as
    /// "$name".
    /// </summary>
    [GeneratedRegex(@"\$[a-zA-Z]+")]
    private static partial Regex Placeholder();

    /// <summary>
    /// The Thai forms match anywhere, as Thai writes no spaces between words, while the Vietnamese
    /// ones must be whole words. The lookahead leaves out "chú rể", which means bridegroom and
    /// addresses nobody.
    /// </summary>
    [GeneratedRegex(@"ครับ|ค่ะ|คะ|จ้ะ|ผม|ฉัน|หนู|ลูก|หลาน|เธอ|\b(em|anh|chị|bố|mẹ|con|cháu|bác|ông|thầy|cậu|mình|tôi|chú(?! rể))\b", RegexOptions.IgnoreCase)]
    private static partial Regex Address();
}
