using CoreGame;
using Tirovan.Tools;

namespace Tirovan.Tests;

/// <summary>Goes round the town and home, turns to everybody there twice a day and listens to the first thing that is said.</summary>
public sealed class GreetingRoundTests
{
    private static readonly string[][] rounds =
    [
        ["area01", "inside_omegamart", "area02"],
        ["inside_indomarket", "inside_warung", "area03"],
        ["area04", "inside_klinik", "area01"],
    ];

    private readonly Dictionary<string, string> last = [];

    [Theory]
    [InlineData("newcomer", 12), InlineData("midgame", 7), InlineData("father", 7), InlineData("leader", 7)]
    public void Nobody_greets_in_the_same_words_twice_running(string who, int days)
    {
        using var player = new Player(new() { Scene = nameof(sceneName.breakScene) });
        Lives.Become(player, who);
        var he = new Habits(player);
        for (var day = 0; day < days; day++)
        {
            // In the last days the house is dark
            (GameData.money, GameData.utilityBillIsPaid) = (GameData.money + 1000, day < days - 3);
            foreach (var place in rounds[day % rounds.Length].Prepend(gameBase.HomeScene).Where(OpeningHours.IsOpen))
            {
                Shortcuts.BeEarly();
                he.GoTo(place);
                string[] people = [.. player.Scene.All<NPCInteraction>().Where(IsAtHomeHere).Select(person => person.Entity.Name)];
                foreach (var person in people.Concat(people).Where(name => player.Scene.Find($"/characters/{name}") != null))
                {
                    // The clock is set back, so that nobody goes home meanwhile
                    Shortcuts.BeEarly();
                    Meet(player, he, person);
                }
            }
            he.Sleep();
            he.ReadOn();
        }
        Assert.True(last.Count > 12, $"Only {string.Join(", ", last.Keys)}");
    }

    /// <summary>True when the person belongs to this place. Strangers who pass through have only one story each.</summary>
    private static bool IsAtHomeHere(NPCInteraction person) => person.Entity.Tag == "NPC" || person.Entity.Name == ChildPlacer.Name
        || person.NPCFunction == extraNPCFunction.storeKeeper;

    private void Meet(Player player, Habits he, string person)
    {
        he.Use(person);
        player.Wait(0.3f);
        Hear(person);
        if (Habits.Popup?.Tree().OfType<NPCOptionButton>().FirstOrDefault(answer => answer.LeadsTo != null) is { } business)
        {
            player.Until(() => business.IsOnScreen, "the answers", 10);
            player.Wait(0.4f);
            player.Tap(business.ToCanvas(default));
            player.Wait(0.3f);
            Hear(person);
        }
        he.ReadOn();
    }

    private void Hear(string who)
    {
        var words = Habits.Popup switch
        {
            BuyMenu shop => shop.Tree().OfType<ShopFrame>().First().Greeting,
            // A quest repeats what it is about each time, so its words do not count
            DialogueSystem talk and not QuestTalk => talk.currentSentence,
            _ => "",
        };
        if (words.Length == 0) return;
        var moment = $"{who} in {Habits.Popup!.Name}";
        Assert.True(last.GetValueOrDefault(moment) != words, $"{moment} says twice running: {words}");
        last[moment] = words;
    }
}
