using CoreGame;
using Tirovan.Tools;

namespace Tirovan.Tests;

/// Two players of one served stand-in write to each other, until one has had enough.
public sealed class LetterTests : IDisposable
{
    private readonly Neighbours town = new();

    public void Dispose() => town.Dispose();

    [Fact]
    public void One_writes_is_reported_answered_and_blocked()
    {
        var ani = MoveIn("Ani");
        var budi = MoveIn("Budi");
        VisitAndWriteTo(ani, "Kamar Ani", "Nice floor bastard");

        town.Return("Ani");
        town.GoHome();
        town.Play("key n");
        town.See("Nice floor *******");
        var coupons = GameData.coupon;
        town.Play("tap \"Nice floor *******\"");
        town.Player.Until(() => GameData.coupon == coupons + GameData.READING_MESSAGE_COUPON_REWARD, "the reward", 1000);
        town.Play("""
            wait 0.5
            tap report
            wait 0.5
            tap "Rude language"
            tap yes
            wait 0.5
            tap yes
            """);
        town.See("We'll look into it");
        town.Play("""
            key Enter
            wait 1
            tap visit
            """);
        town.See("Kamar Budi");
        Write("It is only a floor");

        town.GoHome();
        town.Play($"""
            key o
            wait 0.5
            tap "new rule"
            wait 0.5
            type {budi}
            tap "May enter"
            tap yes
            """);
        town.See($"ID : {budi}");
        town.Play("key Escape");
        town.Player.Until(() => !GameData.APARTMENT_UNSENT, "the new rule at the server", 1000);

        town.Return("Budi");
        town.GoHome();
        town.Play("key n");
        town.See("It is only a floor");
        town.Play("key Escape");
        new Habits(town.Player).GoTo(nameof(sceneName.inside_lobby));
        town.Visit(ani);
        town.See("Kamar Ani");
        town.Play("key n");
        town.See("The owner isn't receiving messages.");
    }

    private string MoveIn(string name)
    {
        town.Begin(name, sceneName.inside_lobby);
        town.BuyRoom($"Kamar {name}");
        return GameData.localApartments.Single().RoomId;
    }

    private void VisitAndWriteTo(string room, string name, string text)
    {
        new Habits(town.Player).GoTo(nameof(sceneName.inside_lobby));
        town.Visit(room);
        town.See(name);
        Write(text);
    }

    private void Write(string text)
    {
        Send(text);
        town.See("on its way");
        town.Play("key Enter");
        town.Player.Wait(1);
    }

    private void Send(string text)
    {
        town.Play("key n");
        town.See("Messages left today");
        town.Play($"""
            type "{text}"
            tap send
            wait 0.5
            tap yes
            """);
    }
}
