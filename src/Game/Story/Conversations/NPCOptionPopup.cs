/*
 * Opens the menu for whatever the player has tapped, with a greeting above and one button for each
 * option that has a label. processStoredData takes the packet, lets Greet choose the words and
 * then fills the answers. Greet tries a known resident, a pet, the child, another person with an
 * NPCInteraction and a place to search, in this order, and the first that fits speaks. If none
 * fits, the buttons appear without a greeting.
 */
namespace CoreGame;

/// <summary>A greeting, and below it all that can be done with a resident, a pet, the child,
/// somebody who passes through or a place to search.</summary>
[Popup(popupName.NPCOption)]
public sealed class NPCOptionPopup : ChoiceTalk
{
    private NPCOptionPacket passedData = new();

    public override void processStoredData(object? storedData)
    {
        base.processStoredData(storedData);
        // Other data leaves the empty packet in place, with no greeting and no buttons.
        if (storedData is not NPCOptionPacket packet) return;
        passedData = packet;
        Greet();
        answers.Show(packet.buttonIdentifierList.Where(NPCOptionButton.MeansSomething).Select(option => new NPCOptionButton(option)));
        // An invitation must be answered
        if (packet.buttonIdentifierList.Exists(option =>
            option._otherFunctions is NPCOptionButtonFunctionsEnum.acceptSecondDate or NPCOptionButtonFunctionsEnum.declineSecondDate))
            (closeButton!.Visible, LateAnswers) = (false, answers);
    }

    private void Greet()
    {
        var who = passedData.NPCGameObject;
        var interaction = who?.Get<NPCInteraction>();
        if (interaction != null && NPCDataLibrary.getCharacter(who!.Name) is { } resident) Greet(resident, interaction);
        else if (passedData.petdata is { } pet) Greet(Turns.Next(pet.NPCOptionDialogue), pet.alias.ToString());
        else if (who?.Name == ChildPlacer.Name) Say(Turns.Next(ChildTalks.GreetingKey), nameof(portraitOption.PlayerChild));
        else if (interaction != null) SayNext(interaction);
        else if (passedData.hiddenObjectPacket != null) Say("tX_investigateHint");
    }

    private void Greet(NPCData resident, NPCInteraction interaction)
    {
        // A holiday talk goes before an invitation, and both go before the usual greeting.
        // Greeting.Of counts a greeting for the day each time it is called, so it is left out
        // where its words are not said.
        if (interaction.currentEventType != BigEventTypeName.None) SayNext(interaction);
        else if (!StoryFacts.IsWife(resident.alias) && GameData.currentSecondDateOwnerTalk == (int)resident.alias) AskAgain(resident);
        else Greet(Greeting.Of(resident), resident.alias.ToString());
    }

    /// <summary>Asks for the answer to a second date. If he has missed the last one, she speaks of that first.</summary>
    private void AskAgain(NPCData resident)
    {
        // Greeting.Of also settles the missed date, so on the next opening she asks her question
        // at once.
        var (texts, speakers, expressions) = Talk.Of(Dates.WasStoodUp(resident) ? [Greeting.Of(resident)] : [])
            .With(TextLibrary.showText("tX_secondDateDoneGiveOption"));
        StartConversation(texts, speakers, expressions, "Anonim");
    }

    private void Say(string textKey, string speaker = "Anonim") =>
        StartConversation([TextLibrary.showText(textKey)], [speaker], null, "Anonim");

    private void SayNext(NPCInteraction interaction)
    {
        // Somebody without talks of his own says the line of the rental shop, since there is no
        // next talk to take.
        if (interaction.ConversationList.Count == 0)
        {
            Say("tX_extraNPCRentalShop", interaction.SpeakerName);
            return;
        }
        var (texts, speakers, expressions) = interaction.NextTalk();
        StartConversation(texts, speakers, expressions, "Anonim");
    }
}
