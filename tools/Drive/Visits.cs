using System.Numerics;
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tools;

/// <summary>How a player keeps an appointment, finds a person and gives him things. The clock is set to the right hour, and the player is
/// given what he needs: strength, money, fuel and the things themselves.</summary>
public sealed class Visits(Player player, Habits he)
{
    private const int LastHour = 23, Fortnight = 14;

    /// <summary>The scenes at the ends of the roads, and what the car is called in each.</summary>
    private static readonly (string Scene, string Car)[] carParks =
    [
        ("garasi_rumah", "normalcar"), ("bojongLima_rumahOrangtua", "travelObject"), ("outdoor_downtown", "mobil"),
        ("outdoor_kampus", "mobil"), ("Outdoor_Jembatan", "mobil"), ("Outdoor_RumahBrandon", "mobil"),
    ];

    public static string[] CarParks => [.. carParks.Select(park => park.Scene)];

    /// <summary>Sleeps a night and reads what the morning has to tell.</summary>
    public void Sleep()
    {
        Travel(gameBase.HomeScene, GameData.currentTime);
        Shortcuts.Provide();
        he.Sleep();
        he.ReadOn();
    }

    /// <summary>Sleeps for at least one night, until the given day. A story that begins in the morning may end this earlier.</summary>
    public void SleepUntil(dayEnum day, Func<bool>? orUntil = null)
    {
        do Sleep();
        while (GameData.DAY != (int)day && orUntil?.Invoke() != true);
    }

    /// <summary>Enters a scene in the next hour in which it is open and the part of the day is right.</summary>
    public void Enter(string scene, Func<dayPart, bool> suits) => Enter(part => suits(part) ? scene : null);

    /// <summary>Enters a place that depends on the part of the day.</summary>
    public void Enter(Func<dayPart, string?> placeAt)
    {
        for (var days = 0; days < Fortnight; days++, Sleep())
            for (var time = GameData.currentTime; time <= LastHour * 60; time += 60 - time % 60)
            {
                var now = GameData.currentTime;
                GameData.currentTime = time;
                if (timeTool.DayPartAt(time) is { } part && placeAt(part) is { } scene && OpeningHours.IsOpen(scene))
                {
                    if (player.Scene.Name == scene) Travel(WayOut(scene), time);
                    Travel(scene, time);
                    return;
                }
                GameData.currentTime = now;
            }
        throw new CannotException("the right hour never comes");
    }

    /// <summary>A neighbouring scene that is open, or home when all are closed.</summary>
    private static string WayOut(string scene) => SceneFile.Load(scene).Exits
        .FirstOrDefault(exit => exit.By == "portal" || (exit.By == "door" && OpeningHours.IsOpen(exit.To)))?.To ?? gameBase.HomeScene;

    /// <summary>Comes to the place of a cutscene, at one of its times, until it has played.</summary>
    public void Attend(string title, Func<bool> hasPlayed)
    {
        var story = CutsceneLibrary.GetCustsceneFromList(title) ?? throw new CannotException($"there is no cutscene {title}");
        // Other stories at the same place may play first
        for (var visits = 0; !hasPlayed(); visits++)
        {
            if (visits > 8) throw new CannotException($"{title} does not come in {story.scene}");
            Enter($"{story.scene}", part => (story.timeOfDays.Length == 0 || story.timeOfDays.Contains(part))
                && (story.days.Length == 0 || story.days.Contains((DayOption)GameData.DAY)));
            he.EndLesson();
        }
    }

    /// <summary>Drives off in the morning, even if the road ends before the goal.</summary>
    public void SetOut(string to)
    {
        Travel(carParks[0].Scene, 7 * 60);
        Drive(carParks[0].Car, to);
        he.ReadOn();
    }

    /// <summary>Goes to where a person will be next in his week, or waits for him in one place.</summary>
    public void Find(NPCAlias who, string? place = null)
    {
        for (var visits = 0; player.Scene.Find($"/characters/{who}") == null; visits++)
        {
            if (visits > 8) throw new CannotException($"{who} is not in {player.Scene.Name}");
            Enter(part => NPCScheduleLibrary.getSchedule($"{who}")!.schedule
                .Where(entry => entry.NPCStatus == NPCstatus.normal && entry.daypart == part
                    && (entry.day == DayOption.Any || (int)entry.day == GameData.DAY))
                .Select(entry => $"{entry.scene}").FirstOrDefault(scene => (place ?? scene) == scene));
        }
        Shortcuts.BeEarly();
    }

    /// <summary>Talks to a person until he is no longer a stranger.</summary>
    public void GetToKnow(NPCAlias who)
    {
        for (var talks = 0; NPCDataLibrary.getCharacter(who)!.friendshipStatus < 1; talks++)
        {
            if (talks > 3) throw new CannotException($"{who} remains a stranger");
            Find(who);
            he.Use($"{who}");
            if (Habits.Popup is NPCOptionPopup)
            {
                player.Wait(0.3f);
                player.Press(nameof(Key.D1), 0.1f);
            }
            he.ReadOn();
        }
    }

    /// <summary>Wins one heart after the other, and sees the celebration of each.</summary>
    public void Befriend(NPCAlias who, int hearts)
    {
        var friend = NPCDataLibrary.getCharacter(who)!;
        friend.friendshipStatus = Math.Max(1, friend.friendshipStatus);
        for (var heart = friend.relationshipLevel + 1; heart <= hearts; heart++)
        {
            Shortcuts.TalkOften(friend, heart);
            friend.relationshipXp++;
            DataLoader.ReviewNPCRelationship(friend);
            he.ReadOn();
        }
    }

    /// <summary>Drags a thing from the belt onto a person in this scene. His answer is still to be read.</summary>
    public void Hand(ItemEnum thing, string who)
    {
        he.ReadOn();
        var (game, other) = (gameBase.instance!, player.Scene.Find($"/characters/{who}") ?? throw new CannotException($"{who} has gone"));
        var time = GameData.currentTime;
        game.Aim.WalkTo(other.Get<ITappable>()!.GetEntryPoint());
        player.Wait(0.2f);
        var legs = game.playerObject!.Get<MoveAndAnimateCharacter>()!;
        player.Until(() => (GameData.currentTime = time) > 0 && !legs.PlayerIsWalking(), $"the way to {who}", 60);
        Shortcuts.PutOnBelt(thing);
        he.ReadOn(() => game.PopUpObject is { IsQuickBelt: true });
        player.Wait(0.6f);
        player.Drag(Sight.Place(player.Scene, itemLibrary.GetItemName(thing), forTap: false),
            player.Scene.Camera.ToCanvas(other.Get<PersonFigure>()!.Bounds.Center));
        player.Wait(0.1f);
    }

    /// <summary>Gives a thing to a person. It is an error when he does not take it.</summary>
    public void Give(ItemEnum thing, string who, Func<bool>? until = null)
    {
        var before = Math.Max(1, itemLibrary.getTotalBackPackItem(thing));
        Hand(thing, who);
        if (itemLibrary.getTotalBackPackItem(thing) >= before)
            throw new CannotException($"{who} does not take {thing}: {string.Join(" | ", Sight.Texts(player.Scene))}");
        he.ReadOn(until);
    }

    /// <summary>Chooses the last answer that fits in the open menu of a resident.</summary>
    public void Choose(Func<NPCOptionButton, bool> fits)
    {
        he.ReadOn(() => Habits.Popup is NPCOptionPopup);
        player.Until(() => Answer() is { IsOnScreen: true }, "the answer", 10);
        player.Wait(0.4f);
        player.Tap(Answer()!.ToCanvas(Vector2.Zero));
        player.Wait(0.1f);

        NPCOptionButton? Answer() => Habits.Popup?.Tree().OfType<NPCOptionButton>().LastOrDefault(fits);
    }

    /// <summary>Goes to a scene on foot or by car.</summary>
    public void Travel(string scene) => Travel(scene, GameData.currentTime);

    /// <summary>Goes to a scene so that the player is there at the given time.</summary>
    private void Travel(string scene, int time)
    {
        if (!Ways.Lead(player.Scene.Name, scene))
        {
            var from = carParks.First(park => Ways.Lead(player.Scene.Name, park.Scene));
            Travel(from.Scene, time);
            GameData.currentTime = 9 * 60;
            Shortcuts.Provide();
            Drive(from.Car, carParks.First(park => Ways.Lead(park.Scene, scene)).Scene, time);
        }
        he.ReadOn();
        for (var doors = 0; player.Scene.Name != scene; doors++)
        {
            if (doors > 20) throw new CannotException($"the way to {scene} leads round in circles, by {player.Scene.Name}");
            GameData.currentTime = time;
            Shortcuts.Provide();
            he.EndLesson();
            he.GoTo(Ways.First(player.Scene.Name, scene).To);
        }
    }

    private void Drive(string car, string to, int? arrival = null)
    {
        var start = player.Scene;
        Shortcuts.Provide();
        he.Use(car);
        he.Reach(popupName.carTravelingMenu);
        he.Press(to);
        he.Press("yes");
        if (Habits.Popup?.Tree().OfType<FamilyQuestion>().Any() == true) he.Press("yes");
        if (GameData.passedData is travelingPacket journey) GameData.currentTime = arrival - journey.travelTime ?? GameData.currentTime;
        // A story at the end of the road may take the player further
        he.ReadOn(() => player.Scene != start && gameBase.instance is { gameIsReady: true });
    }
}
