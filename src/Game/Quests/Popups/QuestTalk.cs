/*
 * Joins a conversation with a quest panel for several kinds of quest. A derived class calls the
 * Show overload for its quest, which fills the panel and then starts the talk, and it decides in
 * Agree what the yes button does. Once a quest is taken, the opening words give way to a reminder
 * or to a remark that the wanted things are in the bag.
 */
namespace CoreGame;

/// <summary>Somebody talks about a quest, and a panel beside him shows what it is about.</summary>
public abstract class QuestTalk : DialogueSystem
{
    protected readonly QuestPanel panelquest;
    protected readonly PushButton yesButton;

    protected QuestTalk()
    {
        // The panel has to exist before the button can be added to it. It also serves as
        // LateAnswers, so both names mean the same object.
        LateAnswers = panelquest = Add(new QuestPanel());
        yesButton = panelquest.Answer("yes", UITextDisplay.OK);
        yesButton.Clicked += Agree;
    }

    // What comes later waits until the quest is settled
    public override bool HasFollowUp => false;
    protected override bool EndsInChoice => true;

    protected abstract void Agree();

    protected void Talk(string speaker, expressionOption expression, params string[] lines)
    {
        // Empty lines are dropped before speakers and expressions are made from the rest, so the
        // three arrays keep equal lengths.
        lines = [.. lines.Where(line => line.Length > 0)];
        StartConversation(
            lines, [.. lines.Select(_ => speaker)], [.. lines.Select(_ => expression.ToString())], nameof(portraitOption.Anonim));
    }

    protected void Show(Quest quest, bool isTaken)
    {
        panelquest.Show(quest, isTaken);
        Talk(((NPCAlias)quest.owner).ToString(), expressionOption.Normal,
            isTaken ? SeenInBag(quest) ?? quest.Texts.QuestMidConversation : quest.Texts.QuestStartConversation);
    }

    protected void Show(StoryQuest quest, bool isTaken)
    {
        panelquest.Show(quest, isTaken);
        var isHere = _gamebase.Scene.Find($"/characters/{quest.Speaker}") is { ActiveInScene: true };
        // The remark about the bag needs a speaker who is present and a quest already announced;
        // otherwise a taken quest gets its reminder.
        var words = !isTaken ? quest.startDialogue
            : (isHere && quest.isAlreadyAnnounce ? SeenInBag(quest) : null) ?? quest.reminderDialogue;
        // A quest by phone is still told face to face when its speaker is active in the scene.
        if (quest.Plan.IsByPhone && !isHere) Call(quest, words);
        else Talk(quest.Speaker, expressionOption.Normal, words);
    }

    /// <summary>
    /// Null lets the callers fall back to their usual words.
    /// </summary>
    private static string? SeenInBag(object quest) =>
        WantedThings.IsInBag(quest) ? TextLibrary.showText(Turns.Next("tX_quest_inBag")) : null;

    private void Call(StoryQuest quest, string words)
    {
        soundLibrary.playSound(soundEnum.electronicOpen);
        var caller = NPCDataLibrary.getCharacter((NPCAlias)quest.owner)?.GetName ?? "";
        // The first line announces the call without a speaker's portrait name, and only the second
        // belongs to the quest's speaker.
        StartConversation([TextLibrary.showText("tX_phoneRings", caller), words], [nameof(portraitOption.Anonim), quest.Speaker], null,
            nameof(portraitOption.Anonim));
    }

    protected void Show(SecondDateQuest quest, bool isTaken)
    {
        // The panel is filled as for a quest not yet taken in either case; here isTaken only
        // chooses the words.
        panelquest.Show(quest, isTaken: false);
        if (isTaken && SeenInBag(quest) is { } seen)
        {
            Talk($"{(NPCAlias)quest.owner}", expressionOption.Happy, seen);
            return;
        }
        // The type needs its namespace because the method Talk hides it inside this class. When no
        // conversation is found, an empty script is used.
        var talk = CoreGame.Talk.Of(ConversationLibrary.instance.getSecondDateConversation(
            quest.owner, DialogueBundle.specialConditionOption.SecondDateQuestStart, quest.linkName)?.dialogueScript ?? []);
        StartConversation(talk.Texts, talk.Speakers, talk.Expressions, nameof(portraitOption.Anonim));
    }

    /// <summary>The wife says what the child needs, and where it can be had.</summary>
    protected void Show(ChildGrowthQuest quest, bool isTaken)
    {
        var words = ChildGrowthWords.Of(quest, isTaken);
        panelquest.Task = words.Task;
        panelquest.Show(quest, isTaken);
        // Line and hint are separate lines of the talk, and an empty one is left out by Talk.
        Talk(nameof(portraitOption.Wife), expressionOption.Sad, words.Line, words.Hint);
    }
}
