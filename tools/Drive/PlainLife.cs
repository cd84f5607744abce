using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tools;

/// <summary>Plays the first weeks like somebody who knows nothing of the game: he takes the lessons, works, delivers his letters, talks
/// to a number of people each day, his friends first, and looks into what glitters.</summary>
public sealed class PlainLife(Player player, int talksADay)
{
    private const int Evening = 21 * 60, OfficeHours = 9 * 60, Noon = 12 * 60, Tired = 12, FewLetters = 2;
    private const ItemEnum Letter = ItemEnum.SuratWarga, Fritter = ItemEnum.Gorengan;
    private static readonly string[] streets = ["area01", "area02", "area03", "area04", "area05", "area06"];

    private readonly Newcomer newcomer = new(player, byKeys: false);
    private readonly Habits he = new(player, learns: true);
    private int talksLeft;

    /// <summary>Plays the part of the opening that leads the player step by step.</summary>
    public void Arrive()
    {
        newcomer.BeginNewGame();
        newcomer.FollowUntil(() => GameData.OPENING == OpeningStep.QuickSale);
    }

    /// <summary>Reads what the morning has to tell, and spends the day until the evening.</summary>
    public void SpendTheDay()
    {
        talksLeft = talksADay;
        he.ReadOn();
        if ((GameData.CURRENT_WEEK, GameData.DAY) == (1, (int)dayEnum.Saturday)) he.GoTo("garden_gudang");
        if (GameData.currentTime < Noon)
        {
            he.GoTo(streets[0]);
            GreetAll();
            HearStory();
            VisitLastReaders();
            new SensiblePlayer(player, he).SpendTheDay();
            GreetAll();
        }
        HearStory();
        if (LetterGuide.Waiting.Count() > FewLetters) Try(new LetterRound(player, newcomer).CarryOn);
        foreach (var street in streets.OrderBy(_ => App.Random.Next()))
            if (GameData.currentTime < Evening) LookRound(street);
    }

    public void Sleep() => he.Sleep();

    /// <summary>Takes the last letters to where their readers work, which the phone tells.</summary>
    private void VisitLastReaders()
    {
        if (LetterGuide.Waiting.ToArray() is not { Length: > 0 and <= FewLetters } last) return;
        foreach (var reader in last)
        {
            if ((NPCPlacer.FirstMeetingPlace(reader) ?? NPCDataLibrary.getWorkplace($"{reader}")) is not { } work
                || NPCScheduleLibrary.NextHourAt(work, reader) == null) continue;
            // The clock stands still indoors, so the player waits in the street
            he.GoTo(streets[0]);
            for (; !IsThere() && GameData.currentTime < Noon; player.Wait(1))
                he.ReadOn();
            if (!IsThere()) continue;
            he.GoTo(work);
            Hand(Letter, $"{reader}");

            bool IsThere() => $"{NPCScheduleLibrary.GetCurrentSchedule(reader)?.scene}" == work && OpeningHours.IsOpen(work);
        }
    }

    /// <summary>Goes to a friend's next story. The town book says where and when it waits; an office may not be open yet.</summary>
    private void HearStory()
    {
        var stories = NPCDataLibrary.NPCDataList.Where(friend => friend.relationshipLevel > 0)
            .SelectMany(friend => Enumerable.Range(1, friend.relationshipLevel)
                .Select(heart => CutsceneLibrary.GetCustsceneFromList($"{friend.alias}HeartEvent{heart}"))).OfType<CutScene>()
            .Where(story => GameData.EVENT_COMPLETED[(int)story.cutsceneFor] == 0 && IsTime(story)
                && !NPCScheduleLibrary.checkIsPlaceClosedThisDay($"{story.scene}", -1)).ToArray();
        for (; stories.Length > 0 && !stories.Any(IsOpen) && GameData.currentTime < OfficeHours; player.Wait(1)) he.ReadOn();
        if (stories.FirstOrDefault(IsOpen) is { } next && Ways.Lead(player.Scene.Name, $"{next.scene}")) he.GoTo($"{next.scene}");
        he.ReadOn();

        static bool IsOpen(CutScene story) => OpeningHours.IsOpen($"{story.scene}");
        static bool IsTime(CutScene story) => (story.timeOfDays.Length == 0 || story.timeOfDays.Contains(GameData.daypart))
            && (story.days.Length == 0 || story.days.Contains((DayOption)GameData.DAY));
    }

    private void LookRound(string street)
    {
        he.GoTo(street);
        GreetAll();
        if (!scavengingManager.HasGlove) return;
        foreach (var heap in player.Scene.All<garbage>().ToArray()) Search(heap);
    }

    private void GreetAll()
    {
        string[] neighbours =
        [
            .. player.Scene.Find("/characters")!.Children.Select(person => person.Name)
                .Where(name => NPCDataLibrary.getCharacter(name) is { hasTalkedToday: false })
                .OrderByDescending(name => NPCDataLibrary.getCharacter(name)!.relationshipXp).Take(talksLeft),
        ];
        talksLeft -= neighbours.Length;
        foreach (var name in neighbours) Greet(name);
    }

    private void Greet(string name)
    {
        if (player.Scene.Find($"/characters/{name}")?.Get<ITappable>() is not { Entity.ActiveInScene: true } neighbour) return;
        if (!Try(() => he.Use(neighbour))) return;
        if (Habits.Popup is NPCOptionPopup)
        {
            player.Wait(0.3f);
            player.Press("1", 0.1f);
        }
        he.ReadOn();
        if (name == nameof(NPCAlias.PakTatang) && itemLibrary.checkBackpackItem(Fritter)) Hand(Fritter, name);
    }

    /// <summary>Tries something. Returns false when it fails, for example because a person has gone home before
    /// the player is there.</summary>
    private static bool Try(Action deed)
    {
        try
        {
            deed();
            return true;
        }
        catch (CannotException)
        {
            return false;
        }
    }

    private void Hand(ItemEnum thing, string name)
    {
        if (itemLibrary.getTotalItemCount(thing) == 0 || player.Scene.Find($"/characters/{name}") is not { ActiveInScene: true } neighbour) return;
        newcomer.Approach(neighbour.Get<ITappable>()!);
        Shortcuts.PutOnBelt(thing);
        newcomer.Give(thing, neighbour);
        he.ReadOn();
    }

    private void Search(garbage heap)
    {
        if (!heap.IsAlive || !heap.Entity.ActiveInScene || !heap.Glitters || GameData.energy < Tired) return;
        he.Use(heap);
        he.ReadOn();
    }
}
