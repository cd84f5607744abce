/*
 * Pins the text of a slot file in both directions. One test saves through saveHelper, decodes the
 * file and holds each key listed in keys.txt against its pattern in forms. The others write an
 * old-style file by hand through Start, which also loads it with DataLoader.CheckStartingData, and
 * then look at the game state that came out. The constructor resets the game data first, so what a
 * stored file leaves out shows its value after a reset or one that loading derives.
 */
using System.Text;
using System.Text.Json;
using System.Text.RegularExpressions;
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests;

/// <summary>What stands in a slot file. Saved games outlive versions, so none of this may change.</summary>
public sealed class SlotContentTests : ContentTest
{
    /// <summary>
    /// The test wraps each pattern in ^( )$, so a value must match as a whole. In the tables a
    /// minus after a comma is a sign and one after a digit starts the next row. A resident table is
    /// thus 34 rows, each an index and 16 numbers.
    /// </summary>
    private static readonly Dictionary<string, string> forms = new()
    {
        ["int"] = @"-?\d+", ["flag"] = "True|False", ["text"] = ".*", ["text list"] = ".*",
        ["int list"] = @"(-?\d+(,-?\d+)*)?", ["flag list"] = "((True|False)(,(True|False))*)?",
        ["int grid"] = @"\d+(,\d+)+(-\d+(,\d+)+)+", ["resident table"] = @"\d+(,-?\d+){16}(-\d+(,-?\d+){16}){33}",
        ["records"] = @"\{""array"":\[.*\]\}",
    };

    public SlotContentTests() => DataLoader.resetData();

    /// <summary>As an early version wrote it: with few keys and without a checksum.</summary>
    private void Start(params (string Key, string Value)[] values)
    {
        // The names key and value of the anonymous type become the JSON member names, so they must
        // stay in lower case.
        var list = values.Append((Key: "PLAYER_NAME", Value: "Ujang")).Select(one => new { key = one.Key, value = one.Value });
        App.Files.Write("save00.sav", MorluDataFormat.Encode(JsonSerializer.SerializeToUtf8Bytes(list)));
        GameData.passedData = new gameSavePacket("");
        Finish(DataLoader.CheckStartingData());
    }

    [Fact]
    public void A_file_is_an_encoded_list_of_the_known_keys_in_their_known_forms()
    {
        DataLoader.adjustTestingSceneData();
        // Two different coordinates show at the end of the test that x and y are both written and
        // not swapped.
        QuestManager.takenChildGrowthQuest = [new() { deliveryCoordinate = new(2, 7) }];
        Finish(saveHelper.savingData(3, toLocalSave: true));

        var text = Encoding.UTF8.GetString(MorluDataFormat.Decode(App.Files.Read("save03.sav"))!);
        Assert.StartsWith("""[{"key":""", text);
        // ToDictionary throws on a repeated key, so this line also proves that no key is written
        // twice.
        var values = JsonSerializer.Deserialize<Dictionary<string, string>[]>(text)!.ToDictionary(one => one["key"], one => one["value"]);
        // In keys.txt a line that begins with "# " names a form, and the keys below it, parted by
        // spaces or line ends, must have that form. A key that is missing from the save is
        // reported like one of the wrong form; a key that only the save has is not noticed here.
        Faults.None(
            from section in File.ReadAllText(Path.Combine(AppContext.BaseDirectory, "Save", "keys.txt")).Split("# ").Skip(1)
            let form = section[..section.IndexOf('\n')]
            from key in section[form.Length..].Split([' ', '\n'], StringSplitOptions.RemoveEmptyEntries)
            where !values.TryGetValue(key, out var value) || !Regex.IsMatch(value, $"^({forms[form]})$")
            select $"{key} is no {form}");
        Assert.Contains("""
            "deliveryCoordinate":{"x":2,"y":7}
            """, values["QUEST_CHILDGROWTH"]);
    }

    /// <summary>
    /// Lists are filled up or cut to their length and numbers are brought into their range:
    /// 2000000001 becomes 2000000000, and -5,9 becomes 0,3. In the grid the 9 is one number too
    /// many for its row, the 3 gets a 0 beside it, and the two rows that are not stored come out as
    /// 0,0 and 4,4.
    /// </summary>
    [Theory]
    [InlineData("GLOVEDATA", "1,,3", "1,0,3")]
    [InlineData("GLOVEDATA", "4", "4,0,0")]
    [InlineData("GLOVEDATA", "1,2,3,4,5", "1,2,3")]
    [InlineData("PARENT_HOUSE_COMPLETE", "true,1", "True,False")]
    [InlineData("GARAGE_COMPLETE", "1", "True")]
    [InlineData("UTILITYBILLISPAID", "0", "False")]
    [InlineData("FURNITURE_LEVEL", "1,2,9-3", "1,2-3,0-0,0-4,4")]
    [InlineData("WIFEROOM_TYPE", "x", "-1")]
    [InlineData("MONEY", "2000000001", "2000000000")]
    [InlineData("FINANCE_SKILL", "-1", "0")]
    [InlineData("CURRENT_COSTUME", "99", "38")]
    [InlineData("WIFE_SKILL", "-5,9", "0,3,0,0,0,0,0")]
    [InlineData("BABY_ROOMREQLEVEL", """{"array":[1,9,3,4]}""", """{"array":[1,5,3]}""")]
    public void Values_are_read_as_well_as_they_can_be(string key, string stored, string read)
    {
        Start((key, stored));
        Assert.Equal(read, saveHelper.Kept.Single(value => value.Key == key).ToText());
    }

    [Fact]
    public void Short_rows_of_residents_are_read_and_the_first_of_two_counts()
    {
        // Resident 5 stands here twice, with 10 numbers and then 8 instead of the 17 that are
        // written now. The 2 and 70 of the first row must win over the 3 and 149 of the second.
        // The row for 6 has three numbers and leaves friendshipStatus at 0, and the row for 99
        // must not stop the loading.
        Start(("NPC_DATA", "5,1,2,70,1,0,0,1,0,1-5,1,3,149,0,0,0,0-6,1,2-99,1,1,9,0,0,0,0"));
        var (known, stranger) = (NPCDataLibrary.getCharacterFromIndex(5)!, NPCDataLibrary.getCharacterFromIndex(6)!);
        Assert.Equal((2, 70, true, true), (known.relationshipLevel, known.relationshipXp, known.firstDateCompleted, known.hasTalkedToday));
        Assert.Equal(0, stranger.friendshipStatus);
    }

    [Fact]
    public void A_game_saved_by_day_goes_on_at_its_hour_in_the_best_car()
    {
        // No key here names a vehicle or a car, so both have to be worked out from the abilities
        // that are owned.
        Start(("CHANGINGDAY", "False"), ("CURRENTTIME", "1500"), ("ABILITIES_DATA", "0,0,1,0,1,0,0,1,0,1"));
        Assert.Equal((dayPart.midnight, carProfileEnum.elitecar), (GameData.daypart, GameData.currentCarProfile));
        Assert.Equal((int)AbilityId.jetpack, GameData.currentVehicle);
    }

    [Fact]
    public void A_game_goes_on_with_the_vehicles_that_were_chosen()
    {
        // The abilities are the same as in the test above, so only the three added keys can make
        // the difference: a stored choice wins over the best that is owned.
        Start(("ABILITIES_DATA", "0,0,1,0,1,0,0,1,0,1"), ("CURRENT_VEHICLE", "2"), ("USING_VEHICLE", "True"), ("CURRENT_CAR", "1"));
        Assert.Equal(((int)AbilityId.bicycle, true, carProfileEnum.junkcar),
            (GameData.currentVehicle, GameData.usingVehicle, GameData.currentCarProfile));
    }

    [Fact]
    public void Old_errands_pay_coupons_and_steps_that_were_over_stay_away()
    {
        // The rewards are stored with money only. After loading, the 100 and the 50 are gone and a
        // third reward of 4 coupons has joined them; the guidance quest, stored as inactive, is
        // dropped.
        Start(("QUEST_DAILY", """{"array":[{"isActive":true,"rewards":[{"money":100},{"money":50}]}]}"""),
            ("QUEST_GUIDANCE", """{"array":[{"questType":23,"isActive":false}]}"""));
        Assert.Equal([(0, 0), (0, 0), (0, 4)], QuestManager.takenDailyQuest[0].rewards.Select(reward => (reward.money, reward.coupon)));
        Assert.Empty(QuestManager.takenGuidanceQuest);
    }
}
