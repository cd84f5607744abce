/*
 * Lets two players meet through one server: Ani buys a room, Budi visits it by number and keeps it
 * as a favourite, and Ani sells it. Neighbours has one player at a time, and GameData always
 * belongs to that one, so what the other needs is kept in local variables.
 */
using CoreGame;
using Tirovan.Tools;

namespace Tirovan.Tests;

/// <summary>Two players whose games meet in one served stand-in. One buys a room, the other finds it.</summary>
public sealed class NeighbourTests : IDisposable
{
    private readonly Neighbours town = new();

    public void Dispose() => town.Dispose();

    [Fact]
    public void One_buys_furnishes_and_keeps_a_room_and_the_other_visits_it_and_notes_it_down()
    {
        town.Begin("Ani", sceneName.inside_lobby);
        town.BuyRoom("Kamar Ani");
        var number = GameData.localApartments.Single().RoomId;

        town.Begin("Budi", sceneName.inside_lobby);
        town.BuyRoom("Kamar Budi");
        Assert.NotEqual(number, GameData.localApartments.Single().RoomId);
        // Buying ends inside the new room, and the lift that Visit uses is in the lobby.
        new Habits(town.Player).GoTo(nameof(sceneName.inside_lobby));
        town.Visit(number);
        town.See("Kamar Ani");
        town.Play("key k");
        town.See("Empty");
        town.Play("""
            tap "place 3"
            wait 0.5
            tap yes
            """);
        town.See($"Room {number}");
        // Place 3 is the third entry, so the two before it must stay empty.
        Assert.Equal(["", "", number], GameData.onlineApartmentsReferences.Take(3).Select(place => place.roomId));

        town.Return("Ani");
        Assert.Equal((number, "Kamar Ani"), (GameData.localApartments.Single().RoomId, GameData.localApartments[0].Name));
        new Habits(town.Player).GoTo(nameof(sceneName.inside_lobby));
        var money = GameData.money;
        new Habits(town.Player).Use("lift");
        // Answering no to the first question leads on to the sale, and the yes confirms it.
        town.Play("""
            wait 1
            tap ownRoom
            wait 0.5
            tap no
            wait 0.5
            tap yes
            wait 3
            """);
        Assert.Empty(GameData.localApartments);
        Assert.Equal(money + 22500, GameData.money);
    }
}
