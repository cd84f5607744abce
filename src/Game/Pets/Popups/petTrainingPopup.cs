/*
 * Fills a page with one pet and a row for each of its skills, and from there hands out a skill's
 * tool or begins a lesson. processStoredData has to come first with the pet, because drawing the
 * page and the confirmed actions read _storedPetData. applySkillItemToPet and trainPet both go
 * through Ask, so nothing is equipped or spent before the player confirms. After that, the first
 * redraws this page, while the second runs Begin, which packs the lesson into
 * GameData.minigameData and changes the scene.
 */
namespace CoreGame;

/// <summary>What a pet can learn: it gets the tool for a skill here, and its lessons begin here.</summary>
[Popup(popupName.petTraining)]
public sealed class petTrainingPopup : menuBase
{
    private const int Rounds = 2, Commands = 3, SpecialTreatWorth = 4;
    /// <summary>
    /// SecondsToLook divides the longest look by the stage that the pet has reached. Experience up
    /// to a third of the ceiling gives 15 seconds, up to two thirds 15 / 2 = 7.5, rounded to 8, and
    /// up to the ceiling 5. Experience counts as at least 1, since a stage of 0 would mean a
    /// division by zero.
    /// </summary>
    private const float LongestLook = 15, Stages = 3;
    internal static readonly WorkCost Lesson = new(30, 10);
    private readonly PetFrame frame;
    private petData _storedPetData = null!;
    private bool wasClicked;

    public petTrainingPopup() => frame = AddClosable(new PetFrame(TextLibrary.showText("tX_petHouse_petTraining")));

    public override void processStoredData(object? storedData)
    {
        // Anything but a pet, null included, closes the menu before the page is drawn, as there
        // would be nothing to draw it from.
        if (storedData is not petData pet)
        {
            closeMenu();
            return;
        }
        _storedPetData = pet;
        refreshInventory();
    }

    /// <summary>The seconds in which the player must learn the commands by heart. The more the pet knows, the fewer there are.</summary>
    public static float SecondsToLook(int experience) =>
        MathF.Round(LongestLook / MathF.Ceiling(Stages * Math.Max(1, experience) / GameData.petTrainingXPCeiling));

    internal void applySkillItemToPet(PetSkill skill) =>
        Ask(TextLibrary.showText("tX_pet_confirmation", itemLibrary.GetItemName(skill.Tool)), skill.Tool, () =>
        {
            skill.Equip(_storedPetData);
            soundLibrary.playSound(PetNature.Of(_storedPetData).Voice);
            refreshInventory();
            TakeFocus();
        });

    internal void trainPet(PetSkill skill)
    {
        // The special treat goes first whenever the player holds one. The choice is made before
        // the question, so the treat in the question is also the one that Begin takes away.
        var treat = itemLibrary.getTotalItemCount(ItemEnum.makananPet4X) > 0
            ? ItemEnum.makananPet4X : PetSkill.getTrainingTreats(_storedPetData);
        Ask(TextLibrary.showText("tX_missionData_petTraining_Confirm"), treat, () => Begin(skill, treat));
    }

    private void Ask(string question, ItemEnum about, Action confirmed) =>
        Add(new ConfirmationPanel(question, confirmed)).frame.Picture = petTrainingButton.IconOf(about);

    private void refreshInventory()
    {
        frame.Card.Show(_storedPetData);
        frame.Card.Below.Add(new Label(JsonConvertionHelper.GetTextArrayOffsetHandler(_storedPetData.NPCOptionDialogue.TextByLanguage),
            Style.Note.Centered) { Size = new(380, 200) });
        // This runs again after a tool was equipped, so the old rows must go or every skill would
        // be listed twice.
        frame.Rows.Clear();
        foreach (var skill in PetSkill.Of(_storedPetData))
            frame.Rows.Add(new petTrainingButton(frame.Rows.RowWidth, _storedPetData, skill, this));
    }

    /// <summary>Begins a lesson. With the special treat the pet learns at once, without the mini-game.</summary>
    private void Begin(PetSkill skill, ItemEnum treat)
    {
        // A second confirmation must not spend the cost and a treat again. The flag is not reset
        // here, so one popup begins one lesson at most.
        if (wasClicked) return;
        wasClicked = true;
        Lesson.Spend();
        itemLibrary.removeFirstItems(treat, 1);
        var isSpecial = treat == ItemEnum.makananPet4X;
        GameData.minigameData = new petTrainingPacket(_storedPetData.alias, Rounds, Commands, skill.Ability,
            isSpecial ? SpecialTreatWorth : 1, SecondsToLook(skill.Experience(_storedPetData)),
            _gamebase.GetSceneName(), _gamebase.PlayerPlace, Direction.front) { isWinning = isSpecial };
        _gamebase.instantlyGoToScene(isSpecial ? nameof(sceneName.breakScene) : nameof(sceneName.minigame_petTraining));
    }
}
