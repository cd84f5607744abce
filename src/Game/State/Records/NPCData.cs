namespace CoreGame;

/// <summary>A resident: who he or she is, what they say, and what the player has lived through with them.</summary>
public sealed class NPCData
{
    public NPCAlias alias = NPCAlias.none;
    public string icon = "";
    public string[] name = [];
    public string[] completeName = [];
    /// <summary>Day and month of the game's calendar.</summary>
    public int[] birthDate = [0, 0];
    public string[] job = [];
    public string[] hobby = [];
    public cutsceneTitleEnum[] cutscenes = [];
    public bool isWifeCandidate;

    // Kept in the slot
    public int friendshipStatus;
    public int relationshipLevel;
    public int relationshipXp;
    public bool firstMeetCutscenePlayed;
    public bool scheduledForDating;
    public bool scheduledForDatingNextWeek;
    public bool firstDateCompleted;
    public bool hasReceivedGift;
    public bool hasTalkedToday;
    public bool secondDateCompleted;
    public bool scheduledForDating_SecondDate;
    public bool scheduledForDatingNextWeek_SecondDate;
    public bool honeymoonCompleted;
    public bool scheduledForHoneymoon;
    public bool scheduledForHoneymoonNextWeek;
    public int secondDateAnswer;

    // Answers to gifts, from hated to special
    public Dialogue reactionBenci = new();
    public Dialogue reactionBiasa = new();
    public Dialogue reactionSuka = new();
    public Dialogue reactionFavorit = new();
    public Dialogue reactionSpesial = new();
    /// <summary>Thanks for food and drink before sunset in Ramadan; only some have words of their own.</summary>
    public Dialogue fast = new();
    // Thanks on his birthday: for gifts that he does not hate, and for those that he hates
    public Dialogue birthdayThanks = new();
    public Dialogue birthdayOhWell = new();

    // A first date: she says yes, for this Sunday or the next; the two meet; the player thinks back
    public Dialogue dateYes = new();
    public Dialogue dateLater = new();
    public Dialogue dateMeeting = new();
    public Dialogue dateEvening = new();
    /// <summary>Her last words on the second date.</summary>
    public Dialogue afterSecondDate = new();
    // The ring: she says yes, for this Sunday or the next
    public Dialogue ringYes = new();
    public Dialogue ringLater = new();
    /// <summary>The player's thoughts when he comes home from the wedding and finds her asleep.</summary>
    public Dialogue weddingNight = new();
    /// <summary>Her answer when the player asks her on a honeymoon.</summary>
    public Dialogue honeymoonYes = new();
    /// <summary>The wife's reminder of the bills on the first Tuesday after the wedding.</summary>
    public Dialogue firstBill = new();

    public Dialogue NPCOptionDialogue = new();
    public GreetingLines greetings = new();
    /// <summary>What he says about the events of the town, by their names in `TownNews`. NAME_WIFE is for a player who is married to that
    /// wife.</summary>
    public Dictionary<string, Dialogue> news = [];
    /// <summary>What he says at each new heart, and as friend4 and friend5 to a man who is married to somebody else.</summary>
    public Dictionary<string, Dialogue> hearts = [];
    /// <summary>What he says on the phone. VAR1 is the place where he is.</summary>
    public Dialogue phone = new();
    /// <summary>The answers to the invitation, as a stranger and as a friend.</summary>
    public Dialogue letter = new();
    public Dialogue letterFriend = new();
    public Dialogue jobQuestDialogue = new();
    public Dialogue jobQuestFinishDialogue = new();
    public Dialogue fishQuestDialogue = new();
    public Dialogue fishQuestFinishDialogue = new();
    public Dialogue itemQuestDialogue = new();
    public Dialogue itemQuestFinishDialogue = new();

    // The same lines, when she is the player's wife
    public Dialogue WifeOptionDialogue = new();
    /// <summary>On a journey, by day.</summary>
    public Dialogue WifeJourneyDialogue = new();
    public Dialogue WifeFishQuestDialogue = new();
    public Dialogue WifeFishQuestFinishDialogue = new();
    public Dialogue WifeItemQuestDialogue = new();
    public Dialogue WifeItemQuestFinishDialogue = new();
    // What she craves while she is expecting. Each version of a question has its own thanks, in the same order
    public Dialogue ngidamFishDialogue01 = new();
    public Dialogue ngidamFishThanks = new();
    public Dialogue ngidamVeggieDialogue01 = new();
    public Dialogue ngidamVeggieThanks = new();

    public NPCAlias ID { get => alias; set => alias = value; }
    public string GetName => TextsByLanguage.Current(name);
}
