using static CoreGame.Chain;

namespace CoreGame;

/// <summary>The bell on the desk of the restored hotel.
/// On Thursdays it begins a talk of its own, because the player has promised Joko to come then.</summary>
public sealed class HotelBell(SceneThing thing) : interactiveObject(thing)
{
    private const string Talks = nameof(sceneName.inside_hotelRusak);

    private static bool IsAsihsHusband => IsMarriedTo(NPCAlias.Asih);
    private static bool IsThursday => GameData.DAY == (int)dayEnum.Thursday && !(IsAsihsHusband && gameBase.IsWifeKidnapped());

    public override void Start()
    {
        base.Start();
        Entity.Active = StoryFacts.IsHotelOpen;
    }

    public override void interactWithBuilding()
    {
        soundLibrary.playSound(soundEnum.deskBell);
        if (IsThursday && OnceADay.IsFirst("hotel bell"))
            gameBase.StartExtraDialogue(Talks, IsAsihsHusband ? "bellThursdayAtHome" : "bellThursday", null);
        else _gamebase.startConversation(Talk.Of(Turns.Next(OnOtherDays()).dialogueScript), "", null);
    }

    private static IEnumerable<extraNPCDialogue> OnOtherDays() =>
        new[] { "bell", "guestBook" }.Take(IsAsihsHusband ? 1 : 2)
            .SelectMany(talk => ExtraDialogueLibrary.instance.Find(Talks, talk)!.NPCDialogue);
}
