/*
 * Checks how a slot file, its backup and a damaged copy take each other's places over a series of
 * writes, damages and reads. Values builds content that its first value identifies, Damage cuts a
 * file short, and State reads a slot and gives its condition with that first value. State may put
 * a backup back in place, so the order of its calls is part of each test.
 */
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests;

public sealed class SlotFilesTests : GameTest
{
    /// <summary>
    /// The number comes first because State reports the first value only. The name tries letters
    /// beyond ASCII, quotes and a line break, and the 250 texts have lengths from 0 to 249.
    /// </summary>
    private static saveObject[] Values(int number) =>
    [
        new("MONEY", $"{number}"), new("PLAYER_NAME", "น้ำ \"Tono\"\n"),
        .. Enumerable.Range(0, 250).Select(i => new saveObject($"KEY{i}", new('x', i))),
    ];

    /// <summary>
    /// The file must exist already. It loses its last 20 bytes, as if the writing had broken off.
    /// </summary>
    private static void Damage(string name) => App.Files.Write(name, [.. App.Files.Read(name)!.SkipLast(20)]);

    private static (SlotState, string?) State(int slot)
    {
        var (state, values) = SlotFiles.Read(slot, restores: true);
        return (state, values.FirstOrDefault().value);
    }

    [Fact]
    public void A_slot_keeps_the_file_before_as_its_backup()
    {
        Assert.Equal((SlotState.Empty, null), State(4));
        SlotFiles.Write(4, Values(1));
        SlotFiles.Write(4, Values(2));
        Assert.Equal(Values(2), SlotFiles.Read(4).Values);

        Damage("save04.sav");
        // The first read finds the damage and restores the backup, so the second finds a good slot
        // with the same content.
        Assert.Equal((SlotState.FromBackup, "1"), State(4));
        Assert.Equal((SlotState.Good, "1"), State(4));
        Assert.Equal((false, true), (App.Files.Exists("save04.bak"), App.Files.Exists("save04.damaged")));

        // The backup was used up by the restoring, so this time nothing is left to fall back on.
        Damage("save04.sav");
        Assert.Equal((SlotState.Damaged, null), State(4));
    }

    [Fact]
    public void A_damaged_file_never_replaces_the_good_backup()
    {
        SlotFiles.Write(2, Values(1));
        SlotFiles.Write(2, Values(2));
        Damage("save02.sav");
        // At this write the slot holds a damaged file. Were it kept as the backup, the good
        // content 1 would be lost, and the last read could not find it.
        SlotFiles.Write(2, Values(3));
        Damage("save02.sav");
        Assert.Equal((SlotState.FromBackup, "1"), State(2));
    }

    /// <summary>A virus scanner or a sync program may hold a file open for a moment.</summary>
    [Fact]
    public void A_file_that_cannot_be_opened_now_is_neither_damaged_nor_replaced()
    {
        LoggedErrors.Expect("cannot be written");
        SlotFiles.Write(2, Values(1));
        SlotFiles.Write(2, Values(2));
        // FileShare.None makes other attempts to open the file fail until the block ends.
        using (new FileStream(App.Files.PathOf("save02.sav"), FileMode.Open, FileAccess.ReadWrite, FileShare.None))
        {
            Assert.Equal((SlotState.Closed, null), State(2));
            Assert.False(Finish(saveHelper.savingData(2, toLocalSave: true)));
        }
        Assert.Equal((SlotState.Good, "2"), State(2));
    }

    [Fact]
    public void A_save_that_cannot_be_written_says_so_and_leaves_the_slot_alone()
    {
        LoggedErrors.Expect("cannot be written");
        SlotFiles.Write(2, Values(1));
        // A folder under the name of the temporary file makes the write fail before the slot
        // itself is touched.
        Directory.CreateDirectory(App.Files.PathOf("save02.sav.new"));
        Assert.False(Finish(saveHelper.savingData(2, toLocalSave: true, toSleepScreen: true)));
        Assert.Equal((SlotState.Good, "1"), State(2));
        Assert.Null(GameData.passedData);
    }

    [Fact]
    public void A_changed_value_is_noticed_even_where_the_text_can_still_be_read()
    {
        var text = MorluDataFormat.Decode(SlotFormat.Encode(Values(5)))!;
        // The first digit 5 becomes a 6. The text stays well formed, so parsing alone would not
        // reveal the change.
        text[Array.IndexOf(text, (byte)'5')]++;
        Assert.Null(SlotFormat.Decode(MorluDataFormat.Encode(text)!));
    }
}
