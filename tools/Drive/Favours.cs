using CoreGame;

namespace Tirovan.Tools;

/// <summary>Does what neighbours ask of the player, from their question to their thanks.</summary>
public sealed class Favours(Player player, Habits he)
{
    private readonly Visits visits = new(player, he);

    /// <summary>Accepts a request. The player gets to know a stranger first.</summary>
    public void TakeOn(Quest offer)
    {
        var owner = (NPCAlias)offer.owner;
        visits.GetToKnow(owner);
        for (var talks = 0; !offer.isActive; talks++)
        {
            he.Expect(talks < 3, offer.id);
            visits.Find(owner);
            Choose(owner, new giveQuestAspect(offer, offer.managerType));
        }
    }

    /// <summary>Brings all that is asked for, and pays what is to be paid.</summary>
    public void Finish(Quest quest)
    {
        var owner = (NPCAlias)quest.owner;
        foreach (var thing in ThingsFor(quest))
        {
            visits.Find(owner);
            visits.Give(thing, $"{owner}");
        }
        if (quest.requirement.Find(wish => !wish.OnValidate()) is { } payment)
            Choose(owner, new giveMoneyAspect(quest, payment.money.moneyAmount));
        he.Expect(quest.isDone, quest.id);
    }

    /// <summary>Talks to a person and chooses an option. If the person has other news, he tells only that.</summary>
    public void Choose(NPCAlias who, OptionAspect choice)
    {
        he.Use($"{who}");
        if (Habits.Popup is NPCOptionPopup menu)
        {
            player.Wait(0.1f);
            var place = menu.Tree().OfType<NPCOptionButton>().ToList().FindIndex(button => button.Name == OptionLabels.Of(choice));
            he.Expect(place >= 0, $"\"{OptionLabels.Of(choice)}\" with {who}");
            Answer(place);
        }
        he.ReadOn();
    }

    public static ItemEnum[] ThingsFor(Quest quest) =>
        [.. quest.requirement.Select(wish => wish.item).Where(item => item.itemID >= 0)
            .SelectMany(item => Enumerable.Repeat((ItemEnum)item.itemID, item.countMax - item.countActive))];

    /// <summary>Chooses an option by its number, which needs no scrolling.</summary>
    private void Answer(int place)
    {
        player.Wait(0.3f);
        player.Press($"D{place + 1}", 0.1f);
    }
}
