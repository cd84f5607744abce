/*
 * Chooses the wife's words for a child's need by its type. Of gives her spoken line, a hint and a
 * task, with the line depending on whether the quest has been taken, while Message gives the title
 * and body for the phone. Both read the child's name and level from GameData at the time of the
 * call, so the words can change while a quest is open.
 */
namespace CoreGame;

/// <summary>How the wife asks for what the child needs, and how she reminds the player of it.</summary>
public sealed record ChildGrowthWords(string Line, string Hint, string Task)
{
    public static ChildGrowthWords Of(ChildGrowthQuest quest, bool isTaken)
    {
        var (love, child) = (NPCDataLibrary.lovecall(), GameData.BABY_NAME);
        var place = TextDisplayHelper.DisplaySceneName(quest.deliveryLocation.ToString());
        // Only food and the room fill in Task; parcels and things to find fill in Hint instead.
        // For a secret parcel the place is left out of both line and hint. An unknown type gives
        // three empty strings.
        return quest.questType switch
        {
            ChildGrowthQuestType.giveFood => new(Ask("giveFood", love, child), "", Text("InfoDetail_giveFood", child)),
            ChildGrowthQuestType.buildRoom => new(Ask("buildRoom", love, child), "", Text("InfoDetail_buildRoom", child)),
            ChildGrowthQuestType.deliveryMan when IsSecret =>
                new(isTaken ? Text("Remind_delivery_noHint", love) : Text("Start_delivery_noCLue", love, child),
                    Text("Hint_delivery_noHint"), ""),
            ChildGrowthQuestType.deliveryMan =>
                new(isTaken ? Text("Remind_delivery", love, place) : Text("Start_delivery", love, child, place),
                    Text("Hint_delivery", place), ""),
            ChildGrowthQuestType.huntShoppingItem => About("huntItem", quest.itemToShop),
            ChildGrowthQuestType.findRegularItem => About("regularItem", quest.itemToGet),
            _ => new("", "", ""),
        };

        // The item's name goes into line and hint alike, so the item must be chosen before the
        // words are made.
        ChildGrowthWords About(string kind, int item)
        {
            var name = itemLibrary.GetItemName((ItemEnum)item);
            return new(Ask(kind, love, name), TextLibrary.showText(Turns.Next($"tX_childGrowthHint_{kind}"), name), "");
        }

        // Builds the key from state and kind: a taken "huntItem" asks for
        // "tX_childGrowthRemind_huntItem", an untaken one for "tX_childGrowthStart_huntItem". The
        // child's name is passed third in either case.
        string Ask(string kind, string first, string second) =>
            TextLibrary.showText(Turns.Next($"tX_childGrowth{(isTaken ? "Remind" : "Start")}_{kind}"), first, second, child);
    }

    /// <summary>The message that the wife writes to the player's phone.</summary>
    public static (string Title, string Text) Message(ChildGrowthQuest quest)
    {
        // The kind is the ending of the text key, and the word is the single value put into the
        // text. Types not listed are treated as building a room.
        var (kind, word) = quest.questType switch
        {
            ChildGrowthQuestType.giveFood => ("giveFood", GameData.BABY_NAME),
            ChildGrowthQuestType.deliveryMan when IsSecret => ("delivery_noHint", ""),
            ChildGrowthQuestType.deliveryMan => ("delivery", TextDisplayHelper.DisplaySceneName(quest.deliveryLocation.ToString())),
            ChildGrowthQuestType.huntShoppingItem => ("huntItem", itemLibrary.GetItemName((ItemEnum)quest.itemToShop)),
            ChildGrowthQuestType.findRegularItem => ("regularItem", itemLibrary.GetItemName((ItemEnum)quest.itemToGet)),
            _ => ("buildRoom", GameData.BABY_NAME),
        };
        var text = Text($"InfoDetail_{kind}", word);
        // Building a room has no separate title, so its detail text becomes the title and the body
        // stays empty.
        return kind == "buildRoom" ? (text, "") : (Text($"Info_{kind}", word), text);
    }

    /// <summary>True for a child with a room of its own, for which the parcels are harder to find.</summary>
    private static bool IsSecret => GameData.CHILD_GROWTHLEVEL > GameData.ChildsmallLevel && GameData.CHILDROOM_COMPLETE;

    /// <summary>
    /// The prefix ends without an underscore, so callers pass the rest of the key, such as
    /// "Hint_delivery".
    /// </summary>
    private static string Text(string key, string first = "", string second = "", string third = "") =>
        TextLibrary.showText($"tX_childGrowth{key}", first, second, third);
}
