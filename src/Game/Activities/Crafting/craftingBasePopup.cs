/*
 * Opens one of the built stations for crafting, or asks for the materials to build or improve it.
 * The packet given to processStoredData chooses the station, and initiatePopup then picks one of
 * three ways: a notice when the toolbox is missing, a building question at level 0, or the normal
 * crafting table. The level is not kept here but read and written in GameData through
 * craftingPlace_level, so craftingPlace_index must be set before anything touches it.
 */
namespace CoreGame;

/// <summary>The workbench, the smelter and the seedbed: they have to be built, and can be improved.</summary>
[Popup(popupName.craftingMenu)]
public sealed class craftingBasePopup : RecipePopup
{
    private const int CraftingLesson = 9;
    private readonly PushButton upgradeButton;
    /// <summary>
    /// Station 0 stands in until processStoredData sets station and index together; the two must
    /// always name the same place.
    /// </summary>
    private CraftingPlace station = CraftingPlace.Stations[0];
    private int craftingPlace_index;

    public craftingBasePopup() : base(UITextDisplay.CRAFT, "tX_SeeCraftRecipe") =>
        upgradeButton = table.Add(new PushButton("", clickUpgradeButton, ButtonKind.Other)
        {
            Name = "upgrade", Size = new(350, 104), Position = new(-197, -236),
        });

    protected override (popupName, string) RecipeHint => (popupName.craftingHint, station.Name);
    protected override soundEnum WorkSound => soundEnum.construction;
    protected override (string, string) Lesson => ("tX_craftTutorial01", "tX_craftTutorial02");
    protected override ref int LessonDone => ref GameData.TUTORIAL_COMPLETED[CraftingLesson];
    private ref int craftingPlace_level => ref GameData.CRAFTING_PLACE[craftingPlace_index];
    private int MostLevels => GameData.CRAFTING_PLACE_maxLevel[craftingPlace_index];

    public override void processStoredData(object? storedData)
    {
        base.processStoredData(storedData);
        if (storedData is not craftingObjectPacket packet)
        {
            // Without a packet there is no station to show, so the popup closes before any level
            // is read or changed.
            closeMenu();
            return;
        }
        (craftingPlace_index, station) = (packet.craftingPlace_index, CraftingPlace.Stations[packet.craftingPlace_index]);
        // Writes the clamped level back to GameData: with a maximum of 3, a stored 5 becomes 3.
        // This needs the new index, since both the level and the maximum are looked up by it.
        craftingPlace_level = Math.Clamp(craftingPlace_level, 0, MostLevels);
        initiatePopup();
    }

    private void initiatePopup()
    {
        if (GameData.ABILITIES_DATA[(int)AbilityId.toolbox] < 1)
            _gamebase.summonNotice(TextLibrary.showText("tX_needToolbox", station.ShownName));
        else if (craftingPlace_level < 1) AskToBuild();
        else
        {
            // Hidden at the highest level, where no next cost should be asked for, and until the
            // crafting lesson is done.
            upgradeButton.Visible = craftingPlace_level < MostLevels && LessonDone > 0;
            // The button stands below the station
            if (upgradeButton.Visible) (work.Position, placeGraphic.Size) = (new(0, -24), new(350, 270));
            upgradeButton.Text = TextLibrary.showText("tX_info_upgradeCraftingplace", $"{craftingPlace_level + 1}")
                + $"\n{TextLibrary.showText("tX_info_upgradeCraftingplace2")}";
            startCraftingFunction(station, craftingPlace_level, NameAt(craftingPlace_level));
        }
    }

    /// <summary>Asks whether to build the station. A "no" closes the popup, since there is nothing to do at a station that is not
    /// built yet.</summary>
    private void AskToBuild()
    {
        // Must come before Ask, which reads the frame's visibility to choose how dark the
        // background gets.
        frame.Visible = false;
        Ask("tX_completedRequirement", "tX_didntcompletedRequirement").Declined += closeMenu;
    }

    private void clickUpgradeButton()
    {
        // Empties the table first. Nothing is lost, since things laid out are still in the bag.
        returnItems();
        Ask("tX_completedRequirementUpgrade", "tX_didntcompletedRequirementUpgrade");
    }

    private BuildQuestion Ask(string question, string missing)
    {
        // The current level is the index of the cost for the next one: at level 0, Costs[0] pays
        // for level 1, which is also the level in the title and picture.
        var materials = station.Costs[craftingPlace_level];
        var panel = Add(new BuildQuestion(
            materials, TextLibrary.showText(question, station.ShownName), TextLibrary.showText(missing, materials.Text),
            () => startConstructionFunction(materials)) { Darkness = frame.Visible ? 0.42f : 0 });
        panel.frame.Title = NameAt(craftingPlace_level + 1);
        (panel.frame.Picture, panel.frame.PictureSize) = (station.PictureAt(craftingPlace_level + 1), new(320, 220));
        return panel;
    }

    private string NameAt(int level) => $"{station.ShownName} {TextDisplayHelper.DisplayLevel(level)}";

    private void startConstructionFunction(Materials materials)
    {
        // From here Costs[craftingPlace_level] would be the price of the following level, so the
        // materials chosen in Ask are passed along instead of being looked up again.
        craftingPlace_level++;
        itemLibrary.updateSceneCraftingPlaces(craftingPlace_index);
        WorkBreak.Build(this, materials, Construction.Cost);
    }
}
