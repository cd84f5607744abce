/*
 * Lets the player move into a place to live by answering its owner's question. processStoredData
 * keeps the packet and starts the talk with the question, and EndDialogue puts up the yes and no
 * buttons. No only closes the popup; yes runs goRent, which takes the entry fee, moves the player,
 * queues the owner's welcome and changes the scene if the packet names one.
 */
namespace CoreGame;

/// <summary>The owner of a place to live asks whether the player wants to stay.</summary>
[Popup(popupName.livingspace)]
public sealed class LivingspacePopup : DialogueSystem
{
    private readonly AnswerList buttons;
    private livingspacePacket? module;
    private bool wasClicked;

    public LivingspacePopup()
    {
        LateAnswers = buttons = Add(new AnswerList());
        Back += closeMenu;
    }

    public override bool HasFollowUp => false;
    protected override bool EndsInChoice => true;

    public override void processStoredData(object? storedData)
    {
        base.processStoredData(storedData);
        module = storedData as livingspacePacket;
        if (module != null) StartConversation([module.livingspaceQuestion], [module.livingspaceOwner.ToString()], null, "Anonim");
    }

    public override void EndDialogue() => buttons.ShowYesOrNo(goRent, closeMenu);

    /// <summary>Shows the answers as soon as the question has been typed out.</summary>
    protected override void Update()
    {
        base.Update();
        if (!StillTalking) DisplayNextSentence();
    }

    private void goRent()
    {
        // A second click on yes would otherwise take the fee twice. Without a packet there is no
        // price and no place to move to.
        if (wasClicked || module == null) return;
        wasClicked = true;
        // Money equal to the fee is enough: with 500 and a fee of 500 the player moves in and has
        // nothing left.
        if (GameData.money < module.entryFee)
        {
            _gamebase.startConversation(
                TextLibrary.showText("tX_noMoneyKosan"), module.livingspaceOwner.ToString(), nameof(expressionOption.Sad), null);
            return;
        }
        GameData.Spend(module.entryFee);
        Moving.To(module.LivingspaceLevel);
        Welcome($"{module.livingspaceOwner}");
        soundLibrary.playSound(soundEnum.money);
        _popupmanager.CloseCurrentPopup(true);
        if (module.sceneToLoad.Length > 0) _gamebase.GoToScene(module.sceneToLoad);
    }

    /// <summary>An owner whom the player has not met introduces herself first.</summary>
    private void Welcome(string owner)
    {
        var talk = Talk.Of([]);
        if (NPCDataLibrary.getCharacter(owner) is { } landlady)
        {
            // Raises a status of 0 to 1 and leaves a higher one, such as 3, as it is.
            landlady.friendshipStatus = Math.Max(1, landlady.friendshipStatus);
            talk = SceneDialogueManager.Introduce(landlady, _gamebase.Scene.Name) ?? talk;
        }
        if (TextLibrary.showText($"tX_movedIn_{owner}") is { Length: > 0 } welcome) talk = talk.With(welcome, owner);
        // With neither an introduction nor a welcome text for this owner the talk is still empty,
        // and no popup is queued.
        if (talk.Texts.Count > 0) PopUpManager.queuePopup(new TalkPacket(talk, owner));
    }
}
