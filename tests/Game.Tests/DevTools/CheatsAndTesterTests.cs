/*
 * Works the developer tools as a writer would, by filling in their fields and calling their
 * commands, and then looks at the game's own data. DevCheats changes the state of a running game:
 * single fields, relationship levels and toy quests. The testingEditor starts a cutscene, picture
 * scene or conversation by kind and name, and its answer tells whether it found one. The
 * constructor opens a scene first, so that both have a game to work on.
 */
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests;

public sealed class CheatsAndTesterTests : SceneTest
{
    private readonly DevCheats cheats = new() { targetNPC = NPCAlias.Isma };
    private readonly testingEditor tester = new();

    public CheatsAndTesterTests() => Open(nameof(sceneName.area01));

    /// <summary>
    /// A value of the wrong kind leaves the field as it was: "twelve" keeps week 1. A null name
    /// becomes an empty text, while the popup queue and the pet data version keep their values
    /// whatever is written.
    /// </summary>
    [Theory]
    [InlineData("CURRENT_WEEK", "12", "12")]
    [InlineData("CURRENT_WEEK", "twelve", "1")]
    [InlineData("COUNTDOWN_WEEK_KAKEKSEN", "[1, 4]", "[1,4]")]
    [InlineData("RECEIVED_SANTA_GIFT", "true", "true")]
    [InlineData("BABY_NAME", "\"Melati\"", "\"Melati\"")]
    [InlineData("BABY_NAME", "null", "\"\"")]
    [InlineData("popupQueue", "[{}]", "[]")]
    [InlineData("jsonPetDataVersion", "\"9\"", "\"1.0.1\"")]
    public void A_field_takes_only_a_value_of_its_kind(string name, string written, string stored)
    {
        (cheats.fieldName, cheats.fieldValue) = (name, written);
        cheats.ReplaceGameData();
        // The tool puts the value that the game now holds back into fieldValue, which is why [1,
        // 4] returns without its space.
        Assert.Equal(stored, cheats.fieldValue);
    }

    [Fact]
    public void A_level_goes_up_and_comes_down_again()
    {
        var isma = NPCDataLibrary.getCharacter(NPCAlias.Isma)!;
        (isma.relationshipLevel, isma.relationshipXp) = (3, 200);
        cheats.SubtractNPCRelationLevel();
        Assert.Equal(2, cheats.targetNPCRelationshipLevel);
        cheats.AddNPCRelationshipLevel();
        Assert.Equal(3, cheats.targetNPCRelationshipLevel);
    }

    [Fact]
    public void Finished_toy_quests_bring_their_plans()
    {
        cheats.TriggerToyQuest();
        // Completing works on quests that have been taken, so the test takes all that are on
        // offer, as a player would.
        QuestManager.takenAbilityToyQuest.AddRange(QuestManager.AvailableAbilityToyQuest);
        cheats.CompleteToyQuest();
        Assert.Equal([1, 1, 1], GameData.CHILD_ABILITY);
        Assert.Empty(QuestManager.takenAbilityToyQuest);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_resident_is_where_the_writer_arrives(bool firstMeet)
    {
        (tester.firstMeet, tester.conversationHearts) = (firstMeet, heartOption.five);
        Assert.True(tester.Test("conversation", "Isma"));
        UntilIn($"{tester.location}");
        var isma = NPCDataLibrary.getCharacter(NPCAlias.Isma)!;
        Assert.NotNull(App.Scenes.Current!.Find("/characters/Isma"));
        // Five hearts mean level 5 with 499 points, and only a first meeting leaves the resident
        // without an earlier talk.
        Assert.Equal((5, 499, !firstMeet), (isma.relationshipLevel, isma.relationshipXp, HeardTalks.HasTalked(isma)));
    }

    /// <summary>
    /// A bare number must not pass as a kind, even beside a resident who exists.
    /// </summary>
    [Theory]
    [InlineData("cutscene", "nothing")]
    [InlineData("cgscene", "nothing")]
    [InlineData("conversation", "nothing")]
    [InlineData("7", "Isma")]
    public void An_unknown_name_changes_nothing(string kind, string name)
    {
        Assert.False(tester.Test(kind, name));
        Assert.False(App.Scenes.IsLoading);
        Assert.Equal(0, NPCDataLibrary.getCharacter(NPCAlias.Isma)!.relationshipLevel);
    }

    /// <summary>
    /// Assert.All goes through the whole list and reports each cutscene that fails, instead of
    /// stopping at the first.
    /// </summary>
    [LongFact]
    public void Every_cutscene_begins_by_its_name() => Assert.All(CutsceneLibrary.instance.ReferenceCutsceneList, cutscene =>
    {
        var begun = false;
        // Once the line has been heard the flag stays true, whatever is logged after it.
        void Hear(string line) => begun |= line.EndsWith($"Cutscene {cutscene.name}", StringComparison.Ordinal);
        Log.Written += Hear;
        // Each cutscene gets a new game, so none meets the state that the one before has left.
        DataLoader.BeginNewGame(withOpening: false);
        Assert.True(tester.Test("cutscene", cutscene.name));
        Host.Run(0.1f);
        Log.Written -= Hear;
        Assert.True(begun, cutscene.name);
    });
}
