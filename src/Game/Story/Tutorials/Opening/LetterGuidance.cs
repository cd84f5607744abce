/*
 * Runs the first letter delivery as a chain of numbered steps, each of which starts the next
 * through GoTo. Run first skips steps that the player's bag or past has made needless, then sets
 * up the current one; Refresh sets up those that depend on the scene. Progress rests on the two
 * letter quests, the letter in the bag and CITIZEN_LETTERS_QUEST[0], which is how
 * CheckAfterLoadgame finds the point to continue from. Losing the letter on the way leads back to
 * GoHome.
 */
using static CoreGame.LetterStep;

namespace CoreGame;

/// <summary>The steps of the lesson in which the player delivers his first letter.</summary>
public enum LetterStep
{
    /// <summary>
    /// The order matters, because Run compares steps by range. None is -1 so that ReadMessage is 0;
    /// TakeLetter to AskForGuide are then 4 to 6.
    /// </summary>
    None = -1, ReadMessage, GoHome, OpenCupboard, PutIn, TakeLetter, CloseCupboard, AskForGuide, FindReader, HandOver, Delivered, Done,
}

/// <summary>Pak Soleh's letters: from the message on the phone to the cupboard, and on to the first neighbour.</summary>
[Lesson(tutorialEnum.CitizensLetter)]
public sealed class LetterGuidance : Guidance
{
    private const ItemEnum Letter = ItemEnum.SuratWarga, Drink = ItemEnum.MinumanEnergi;
    /// <summary>
    /// Set at OpenCupboard and read at PutIn, where it chooses between the text about the drink and
    /// the usual one.
    /// </summary>
    private bool hasFoundDrink;

    /// <summary>True when the player has taken letters out of the cupboard before.</summary>
    private static bool KnowsTheCupboard => GameData.CITIZEN_LETTERS_QUEST[0] != 0;

    /// <summary>Continues the lesson at the point that its quests have reached.</summary>
    public static void CheckAfterLoadgame()
    {
        // Done sets this mark, so a finished lesson only moves the opening on. With the first
        // quest, GoHome is right even if a letter is in the bag, since Run then goes on to
        // AskForGuide.
        if (GameData.TUTORIAL_COMPLETED[(int)tutorialEnum.CitizensLetter] > 0) Opening.Reach(OpeningStep.CupboardApp);
        else if (QuestManager.isAnyGuidanceQuestTaken(GuidanceQuestType.CitizenLetters01)) GoTo(GoHome);
        else if (QuestManager.isAnyGuidanceQuestTaken(GuidanceQuestType.CitizenLetters02))
            GoTo(itemLibrary.checkBackpackItem(Letter) ? FindReader : GoHome);
    }

    public override void Run(int step)
    {
        // Whoever has taken letters out before need not practise putting something in. The return
        // keeps the skipped step from being set up over the new one.
        if ((LetterStep)step == PutIn && KnowsTheCupboard)
        {
            GoTo(TakeLetter);
            return;
        }
        // The player has taken the letters before he was sent to fetch them
        if ((LetterStep)step == GoHome && itemLibrary.checkBackpackItem(Letter))
        {
            GoTo(AskForGuide);
            return;
        }
        // Praises what led to this step: entering TakeLetter (4) rewards the drag of PutIn (3),
        // but entering PutIn itself gives nothing.
        if ((LetterStep)step is > PutIn and <= AskForGuide) Praise(isLast: false);
        Manager.clearObjectives();
        switch ((LetterStep)step)
        {
            case ReadMessage: OpenThePhone(); break;
            case GoHome or FindReader:
                Manager.Release();
                Refresh(step);
                break;
            case OpenCupboard: OpenTheCupboard(); break;
            case PutIn:
                ShowDrag(Spot.InPopup<ItemSlot>(slot => slot.Item != null), Spot.InPopup<PageGrid>());
                SpawnConversationBox(Text(hasFoundDrink ? "tX_lesson_drinkForYou" : "tX_TutorialCitizenLetter1"));
                break;
            case TakeLetter: PointAtLetters(); break;
            case CloseCupboard:
                PointAt(Spot.InPopup("close"));
                SpawnConversationBox(Text("tX_TutorialCitizenLetter3"));
                // Things can be used again once the cupboard popup has closed, which is the sign
                // that the player has followed the hand.
                When(() => Stage.CanUseThings, () => GoTo(AskForGuide));
                break;
            case AskForGuide: ReportTheLetters(); break;
            case LetterStep.HandOver: HandItOver(); break;
            case Delivered:
                Manager.Release();
                ShowMessagesSoon();
                break;
            case Done:
                Complete((int)Name);
                // The lesson must end before Resume, which returns at once while a tutorial is
                // running. The new step is noted in between, so that Resume goes on with the
                // cupboard app and not with the errands.
                End();
                Opening.Reach(OpeningStep.CupboardApp);
                Opening.Resume();
                break;
        }
    }

    public override void Refresh(int step)
    {
        switch ((LetterStep)step)
        {
            case GoHome:
                // The arrow leads home; there, the hand points at the cupboard
                if (Stage.GetSceneName() == gameBase.HomeScene) PointAtCupboard(Stage.Scene.Find("/objects/lemari")!);
                else Lead(Text("tX_lesson_lettersAtHome"), () => ArrowPointer.SetTargetHomeIndoor("lemari"));
                break;
            case FindReader:
                Lead(Text("tX_lesson_findNeighbour"), () => ArrowPointer.SetFindNPC(() => GoTo(LetterStep.HandOver)));
                // The letter can leave the bag before a reader is found. The player is then sent
                // home for another one.
                When(static () => !itemLibrary.checkBackpackItem(Letter), () => GoTo(GoHome));
                break;
            case Delivered:
                ShowMessagesSoon();
                break;
        }
    }

    public static void PointAtLetters()
    {
        // An empty tile has a null item and does not match, so the hand waits for a tile that
        // holds the letter.
        PointAt(Spot.InPopup<StoredItem>(tile => tile.Item?.libraryIndex == (int)Letter, new(0, -42)));
        SpawnConversationBox(Text("tX_TutorialCitizenLetter2"));
    }

    private static void GoTo(LetterStep step) => TutorialManagerGlobal.StartCitizensLetter((int)step);

    private void OpenThePhone()
    {
        TirovanFirebase.SendStartTutorialAnalytic(Name);
        Hold(tutorialStyle.restricted, HudPart.BottomRight);
        SpawnInstruction(Text("tX_TutorialCitizenLetter0"));
        PointAt(Spot.Of(Stage.hud!.HapeButton));
    }

    private static void PointAtCupboard(Entity cupboard)
    {
        ArrowPointer.DisableTarget();
        CloseAllWays();
        SpawnInstruction(Text("tX_lesson_openCupboard"));
        Manager.AddTarget(cupboard.Name);
        PointAt(Spot.Of(cupboard, new(0, 1)));
    }

    /// <summary>Makes sure that there is something to put into the cupboard, and a letter to take out.</summary>
    private void OpenTheCupboard()
    {
        ArrowPointer.DisableTarget();
        Hold(tutorialStyle.restricted);
        // Raises a stock of 0 to 1 and leaves a larger one, such as 5, as it is; without a letter
        // TakeLetter would have nothing to point at.
        GameData.INVENTORY_ITEM[(int)Letter] = Math.Max(1, GameData.INVENTORY_ITEM[(int)Letter]);
        // Only a player who will reach PutIn with an empty bag needs a gift. One who knows the
        // cupboard skips that step.
        hasFoundDrink = !KnowsTheCupboard && itemLibrary.IsBackpackEmpty();
        if (hasFoundDrink) StoryThings.Give(Drink);
    }

    private void ReportTheLetters()
    {
        // From here on KnowsTheCupboard is true, so a second trip home passes over PutIn.
        GameData.CITIZEN_LETTERS_QUEST[0] = 1;
        Manager.Release();
        // After such a second trip there may be no first quest left to finish; null is then passed
        // over.
        if (QuestManager.GetGuidanceQuest(GuidanceQuestType.CitizenLetters01) is { } quest) QuestManager.finishGuidanceQuest(quest);
        QuestManager.StartCitizenLettersQuest(false);
        // Pak Soleh's thanks come before his next message
        When(() => Stage.CanUseThings && GameData.popupQueue.Count == 0, () =>
        {
            Hold(tutorialStyle.restricted);
            Stage.InstantiatePopup(popupName.smsQuest);
        });
    }

    private static void HandItOver()
    {
        // The chosen reader may not be in this scene at the moment; the search then starts again.
        if (Stage.Scene.Find($"/characters/{TutorialManagerGlobal.NPCTargetCitizensLetter}") is not { } reader) GoTo(FindReader);
        else HoldFor(Letter, reader, "tX_TutorialCitizenLetter4", () => GoTo(Delivered));
    }

    /// <summary>Opens the message app, which ends the lesson.</summary>
    private static void ShowMessagesSoon()
    {
        Stage.SetActivePortalAndBuilding(true, sceneName.none);
        When(() => Stage.CanUseThings, () => Stage.InstantiatePopup(popupName.smsQuest));
    }
}
