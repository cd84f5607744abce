/*
 * Replaces the words of a quest phrase by names, prices and colours, then puts them into the
 * translated text. The first sign of a word chooses the way: WorkOut computes the ones with a
 * dollar sign, and NameOf looks up plain names.
 */
namespace CoreGame;

/// <summary>What the words of quest texts stand for; assets/quests tells how they are written.</summary>
public static class QuestWords
{
    /// <summary>The text in the current language.</summary>
    public static string Say(this Phrase phrase, StoryQuest quest)
    {
        var words = Array.ConvertAll(phrase.Words, word => Say(word, quest));
        // Missing words are filled with empty texts, and words after the third are not used.
        return TextLibrary.showText(
            phrase.Key, words.ElementAtOrDefault(0) ?? "", words.ElementAtOrDefault(1) ?? "", words.ElementAtOrDefault(2) ?? "");
    }

    /// <summary>
    /// A word must not be empty, since its first character is read. The exclamation mark colours
    /// whatever the rest yields: "!$house" becomes the house price in red. A place after @ must be
    /// a sceneName, or Enum.Parse throws.
    /// </summary>
    public static string Say(string word, StoryQuest quest) => word[0] switch
    {
        '!' => ColorText.ToRed(Say(word[1..], quest)),
        '@' => gameBase.GetAreaTx(Enum.Parse<sceneName>(word[1..])),
        '$' => WorkOut(word, quest),
        >= '0' and <= '9' => word,
        _ => string.Join(", ", word.Split(' ').Select(NameOf)),
    };

    private static string WorkOut(string word, StoryQuest quest) => word switch
    {
        "$wanted" => string.Join(", ", quest.ItemToGet.Select(itemLibrary.GetItemName)),
        "$hearts" => TextLibrary.showText("tX_heartTo", NPCDataLibrary.isAnyBacheloreNPCHasDate() ? "4" : "3"),
        "$elder" => NameOf((QuestManager.isKakekSenDie() ? NPCAlias.PakSoleh : NPCAlias.KakekSen).ToString()),
        "$ritual" => TextLibrary.showText(GameData.Wife == NPCAlias.Asih ? "tX_ritualReinkarnasiAsih" : "tX_pernikahanJokoAsih"),
        "$price" => Written.Money(quest.Plan.Price),
        "$debt" => Written.Money(GameData.weeklyDebt.Sum()),
        "$house" => Written.Money(GameData.kosanBuy[3]),
        "$meadows" => (GameData.OwnsHouse ? $"{NameOf(nameof(sceneName.kampungHalaman))}, " : "") + NameOf(nameof(sceneName.area06)),
        _ => word,
    };

    /// <summary>
    /// The first enum that knows the word wins, so a name shared by an item and a resident is read
    /// as the item. A word that none knows is returned unchanged.
    /// </summary>
    private static string NameOf(string word) =>
        word.StartsWith("tX_", StringComparison.Ordinal) ? TextLibrary.showText(word)
        : Enum.TryParse<ItemEnum>(word, out var item) ? itemLibrary.GetItemName(item)
        : Enum.TryParse<NPCAlias>(word, out var resident) ? NPCDataLibrary.getCharacter(resident)?.GetName ?? word
        : Enum.TryParse<sceneName>(word, out var scene) ? gameBase.SceneToTx(scene)
        : Enum.TryParse<costume>(word, out var clothes)
            ? TextLibrary.showText(CostumeLibrary.instance.ReferenceCostumeList[(int)clothes].CostumeName)
        : word;
}
