/*
 * Drives the game with small scripts, one command to a line, and compares the bag, money and
 * energy in GameData afterwards. StartIn must come first, because it makes the player that Play
 * and Dispose work with. Play fails the test when a script does not succeed, and shows what the
 * script has told. Later scripts in a test go on from the state the earlier ones left.
 */
using System.Numerics;
using CoreGame;
using Tirovan.Tools;

namespace Tirovan.Tests;

/// <summary>Plays the real game by pointing, dragging and pressing keys.</summary>
public sealed class BagAndMapTests : IDisposable
{
    private Player player = null!;

    /// <summary>
    /// A negative number is an empty place. Leaving those out lets the tests compare only the items
    /// and their order.
    /// </summary>
    private static int[] Bag => [.. GameData.BACKPACK_ITEM.Where(item => item >= 0)];

    public void Dispose() => player.Dispose();

    private void StartIn(sceneName scene)
    {
        player = new(new() { Scene = scene.ToString() });
        player.Wait(3);
    }

    private void Play(string script)
    {
        var told = new StringWriter();
        Assert.True(Script.Run(player, new StringReader(script), told), told.ToString());
    }

    [Fact]
    public void Things_go_through_the_players_hands_and_none_is_lost()
    {
        StartIn(sceneName.inside_gudangPakRT);
        const int bread = (int)ItemEnum.Roti, coffee = (int)ItemEnum.Kopi, ring = (int)ItemEnum.CincinNikah, candy = (int)ItemEnum.Permen;
        // Fills places 0 to 3 with bread, ring, coffee and candy, each with 3 as its expiry.
        foreach (var (place, item) in new[] { bread, ring, coffee, candy }.Index())
            Play($"set BACKPACK_ITEM[{place}] {item}\nset BACKPACK_ITEM_EXPIRED[{place}] 3");

        // Dropping one item on another exchanges them: bread and coffee swap places 0 and 2, and
        // the ring stays at 1.
        Play("""
            key b
            wait 0.5
            drag Bread Coffee
            """);
        Assert.Equal([coffee, ring, bread, candy], Bag);

        // The bin asks before it takes the ring, and "no" must leave the bag as it was.
        Play("""
            drag "Wedding Ring" bin
            wait 0.3
            tap no
            """);
        Assert.Equal([coffee, ring, bread, candy], Bag);

        // The ring goes after a "yes", while the candy is chosen by a tap and goes without a
        // question. The coffee is sold, so only bread is left.
        Play("""
            drag "Wedding Ring" bin
            wait 0.3
            tap yes
            tap Candy
            tap bin
            drag Coffee sell
            key escape
            wait 0.3
            """);
        Assert.Equal([bread], Bag);
        Assert.True(GameData.money > 0);

        Play("""
            tap lemari
            wait 5
            drag Bread shelf
            """);
        // The cupboard counts pieces for each kind of item, and the expiry of 3 has to move along
        // with the bread.
        Assert.Equal((1, 3), (GameData.INVENTORY_ITEM[bread], GameData.INVENTORY_ITEM_EXPIRED[bread]));
        Assert.Empty(Bag);

        // The bread comes back from the cupboard and is then given to the player. Energy is set to
        // 50 in between, so that eating shows as a rise.
        Play("""
            drag 1x tray
            key escape
            set energy 50
            wait 0.5
            drag Bread player
            """);
        Assert.Empty(Bag);
        Assert.True(GameData.energy > 50);
    }

    [Fact]
    public void The_bag_needs_no_pointer()
    {
        StartIn(sceneName.inside_gudangPakRT);
        int[] things = [(int)ItemEnum.Roti, (int)ItemEnum.CincinNikah, (int)ItemEnum.Kopi, (int)ItemEnum.Permen];
        (GameData.money, GameData.energy) = (0, 50);
        foreach (var (place, item) in things.Index()) GameData.Backpack[place] = new(item, 3);
        // Makes one script line of each word, so "b enter" becomes "key b" and "key enter".
        void Keys(string keys) => Play(string.Concat(keys.Split(' ').Select(key => $"key {key}\n")));

        // Each time an item is chosen, and then a button in the row below
        Keys("b enter enter down enter");
        Assert.True(GameData.energy > 50);
        Keys("up enter down right right enter");
        Play("expect Somebody may still need it");
        // "No" is marked
        Keys("left enter left left up enter down right enter");
        Assert.True(GameData.money > 0);
        // The bread is eaten and the ring and coffee are gone, so the candy alone remains.
        Assert.Equal([(int)ItemEnum.Permen], Bag);
        Keys("escape");
        Assert.IsNotType<bagPopUp>(gameBase.instance!.PopUpObject);
    }

    [Fact]
    public void More_pockets_are_there_at_once()
    {
        StartIn(sceneName.area03);
        GameData.money = 1500;
        gameBase.instance!.InstantiatePopup(popupName.UpgradeBagPopup);
        Play("""
            wait 0.5
            tap "Bag with 10 places"
            wait 0.3
            tap yes
            key escape
            wait 0.3
            key b
            """);

        // The larger bag costs 1,000 of the 1,500. The new places must show in the save and also
        // as visible slots in the open bag.
        Assert.Equal((10, 500), (GameData.BACKPACK_SLOT, GameData.money));
        Assert.Equal(10, gameBase.instance!.PopUpObject!.Tree().OfType<ItemSlot>().Count(slot => slot.Visible));
    }

    [Fact]
    public void The_map_sends_the_player_on_his_bicycle()
    {
        StartIn(sceneName.area03);
        Play("""
            set ABILITIES_DATA[2] 1
            wait 0.1
            key v
            key m
            wait 0.5
            tap "Notice Board"
            wait 8
            """);

        // He must still be riding on arrival and stand within one unit of the expected place.
        Assert.True(GameData.usingVehicle);
        Assert.InRange(Vector2.Distance(player.Scene.Find("/characters/player")!.WorldPosition, new(-4.5f, -1.5f)), 0, 1);
    }
}
