/*
 * Makes a menu button out of an NPCOption and carries the option out when it is clicked. The label
 * is the option's own buttonText or else the one from OptionLabels, and an option without either
 * is filtered out through MeansSomething. Choose opens the option's destination if it has one;
 * otherwise it closes the menu and acts by the type of the aspect, with the table Functions for a
 * functionAspect.
 */
namespace CoreGame;

/// <summary>A button for one thing that the player can do with the person, animal or thing that he has tapped.</summary>
public sealed partial class NPCOptionButton : AnswerButton
{
    private static gameBase Stage => gameBase.instance!;

    public NPCOptionButton(NPCOption option) : base(LabelOf(option))
    {
        HasNews = OptionLabels.IsNews(option.Aspect);
        LeadsTo = option.Destination?.Popup;
        Clicked += () =>
        {
            soundLibrary.playSound(soundEnum.click01);
            Choose(option);
        };
    }

    public popupName? LeadsTo { get; }

    /// <summary>False for an option that does nothing now; it gets no button.</summary>
    public static bool MeansSomething(NPCOption option) => LabelOf(option).Length > 0;

    private static string LabelOf(NPCOption option) => option.buttonText.Length > 0 ? option.buttonText : OptionLabels.Of(option.Aspect);

    private static void Choose(NPCOption option)
    {
        // A destination goes before the aspect: its popup opens with its data, and the work below
        // is not reached.
        if (option.Destination is { } next)
        {
            Stage.InstantiatePopup(next.Popup, next.Data);
            return;
        }
        // Closed first, so that nothing can be chosen twice
        Stage._popupmanager.CloseCurrentPopup(true);
        // An aspect that is not listed here, such as a reminderAspect without a destination, only
        // closes the menu.
        switch (option.Aspect)
        {
            case giveMoneyAspect payment:
                Pay(payment);
                break;
            case conversationAspect { _npcinteraction: var partner }:
                partner.startConversation();
                break;
            case runCutsceneAspect romance:
                PlayRomance(romance._cutscene);
                break;
            case cutsceneAspect scene:
                Play(scene._cutscene.name);
                break;
            case HiddenObjectAspect search:
                GameData.minigameData = search.hiddenObjectPacket;
                Stage.GoToScene($"HiddenObject_{search.hiddenObjectPacket.investigationName}");
                break;
            case functionAspect ability:
                Functions.GetValueOrDefault(ability.function)?.Do(ability);
                break;
        }
    }

    /// <summary>Pays the money that a quest asks for.</summary>
    private static void Pay(giveMoneyAspect payment)
    {
        if (GameData.money < payment.moneyAmount)
        {
            Tell("tX_dontHaveMoney");
            return;
        }
        GameData.Spend(payment.moneyAmount);
        // Marks one wish for each payment: of two unpaid wishes for 500, the first is marked and
        // the second still has to be paid. This has to come before the check for completion, which
        // would otherwise run with the wish still unpaid.
        payment._quest.requirement
            .Find(wish => !wish.money.hasPayed && wish.money.moneyAmount == payment.moneyAmount)?.money.hasPayed = true;
        QuestManager.DetectIfQuestIsCompleted(payment._quest, QuestManagerType.None);
        soundLibrary.playSound(soundEnum.money);
    }

    private static void PlayRomance(cutsceneTitleEnum title)
    {
        if (CutsceneLibrary.GetCustsceneFromList(title.ToString()) is not { } cutscene)
        {
            Log.Warn($"There is no cutscene \"{title}\"");
            return;
        }
        // A requirement of 6 hearts is counted as f_romance_1, one of 7 as f_romance_2.
        TirovanFirebase.SendCutsceneAnalytic(cutscene.heartRequirement < 7 ? "f_romance_1" : "f_romance_2", cutscene.eventOwner.ToString());
        // Noted before the cutscene starts, and only once it has been found, so an unknown title
        // is not marked as seen.
        GameData.Seen(title) = 1;
        Gallery.unlockRomanceCGScene(title);
        if (Stage.GetSceneName() == $"{cutscene.scene}") Play(cutscene.name);
        else
        {
            // The cutscene plays in another room than the one in which the player has asked
            GameData.passedData = cutscene;
            Stage.GoToScene($"{cutscene.scene}");
        }
    }

    private static void Play(string cutscene) => Stage.instantiateCutscene(cutscene);

    private static void Tell(string textKey) => Stage.startConversation(TextLibrary.showText(textKey), "Anonim", "Normal", null);
}
