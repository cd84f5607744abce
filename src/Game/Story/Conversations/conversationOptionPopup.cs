namespace CoreGame;

/// <summary>Julia offers her help against the eviction. She answers a yes, and the player comments on a no.</summary>
public sealed class conversationOptionPopup : ChoiceTalk
{
    public conversationOptionPopup() => LateAnswers = answers;

    public override void Start()
    {
        base.Start();
        answers.ShowYesOrNo(
            () => Reply(portraitOption.Julia, "tX_evictionQuest_Julia_ConfirmOffer"),
            () => Reply(portraitOption.Anonim, "tX_evictionQuest_Julia_DeclineOffer"));
        Greet("tX_evictionQuest_HeartQuest_StartConversation", nameof(NPCAlias.Julia));
    }

    private void Reply(portraitOption speaker, string textKey) =>
        _gamebase.startConversation(TextLibrary.showText(textKey), $"{speaker}");
}
