/*
 * Repairs a player's gallery in an online save, using the text that the player has copied for the
 * support. loadCGData finds the player in that text and fills eventToggles, and saveCGData writes
 * the toggles back to the same player. A save without a successful load before it does nothing.
 */
using System.Text;
using CoreGame;

namespace Tirovan.Tests;

public sealed class GalleryEditorTests : GameTest
{
    private const int Slot = 1;
    private readonly ServedFolder served;
    private readonly galleryEditor editor = new() { slotTouse = Slot, usernameInput = SupportText("ani") };

    public GalleryEditorTests()
    {
        Finish(GameManager.Initialize());
        served = new();
    }

    /// <summary>
    /// The served folder goes first, because the base then ends the host and deletes the data
    /// folder.
    /// </summary>
    public override void Dispose()
    {
        served.Dispose();
        base.Dispose();
    }

    [Fact]
    public void Only_the_gallery_changes_and_only_for_the_player_who_was_loaded()
    {
        Put("ani", new("CGDATA", "1,0,1"), new("MONEY", "7"));
        Finish(editor.loadCGData());
        Assert.Equal([true, false, true, false], editor.eventToggles[..4]);
        (editor.eventToggles[0], editor.eventToggles[1], editor.usernameInput) = (false, true, SupportText("budi"));
        // The input already names another player, but the save still goes to the one who was
        // loaded.
        Finish(editor.saveCGData());
        Assert.StartsWith("ONLINE SAVE SUCCESSFUL", editor.Outcome, StringComparison.Ordinal);
        // The short list 1,0,1 becomes 0,1,1 and is filled up with zeros to the full length.
        var flags = string.Join(',', [0, 1, 1, .. new int[GameData.CGDATA_length - 3]]);
        Assert.Equal([new("MONEY", "7"), new("CGDATA", flags)], SlotOf("ani"));
        Assert.Empty(SlotOf("budi"));
    }

    [Fact]
    public void The_player_finds_the_picture_in_the_game_that_he_had_saved()
    {
        (GameData.coupon, editor.usernameInput) = (12, SupportText(SYSTEM.User.ID));
        Assert.True(Finish(saveHelper.savingData(Slot, toLocalSave: false)));
        Finish(editor.loadCGData());
        editor.eventToggles[5] = true;
        Finish(editor.saveCGData());

        // The reset empties the coupons, so the 12 below can only come from the save.
        GameData.Reset();
        Finish(saveHelper.initializeOnlineServices());
        Assert.True(saveHelper.Load(new($"_{Slot}", isOfflineSave: false)));
        Assert.Equal((12, 1), (GameData.coupon, GameData.CGDATA[5]));
    }

    /// <summary>
    /// In turn: no gallery in the save, a flag that is no number, a text from elsewhere, and an
    /// empty input.
    /// </summary>
    [Theory]
    [InlineData("MONEY", "7", null)]
    [InlineData("CGDATA", "1,x", null)]
    [InlineData("CGDATA", "1", "no support text")]
    [InlineData("CGDATA", "1", "")]
    public void What_cannot_be_loaded_cannot_be_saved_and_locks_nothing(string key, string value, string? input)
    {
        Put("ani", new saveObject(key, value));
        editor.usernameInput = input ?? editor.usernameInput;
        Finish(editor.loadCGData());
        Assert.False(editor.IsLoaded || editor.IsBusy);
        Finish(editor.saveCGData());
        Assert.Equal([new(key, value)], SlotOf("ani"));
    }

    /// <summary>
    /// Has the same layout as the text that the menu's copyId button puts on the clipboard.
    /// </summary>
    private static string SupportText(string id) =>
        Convert.ToBase64String(MorluDataFormat.Encode(Encoding.UTF8.GetBytes($"ID Google : \n{id}\n\nFacebook not login yet"), 37)!);

    private void Put(string id, params saveObject[] values) =>
        Assert.True(Finish(new SaveService { Owner = id }.Upload(Slot, false, values)).IsSuccess);

    private List<saveObject> SlotOf(string id) => Finish(new SaveService { Owner = id }.Download(Slot)).Result!;
}
