/*
 * Builds and runs the row of tools, vehicle and key in the bag window. AddTools creates the
 * buttons once, and showTools, which needs them, fills them from the current game data. Pressing a
 * tool or the vehicle opens its selection popup, which gets the bag as its origin. StartLesson
 * narrows the window to one tool while a tutorial about it runs.
 */
namespace CoreGame;

/// <summary>The player's tools, his vehicle and the key to his home.</summary>
public sealed partial class bagPopUp
{
    /// <summary>
    /// Same order as ToolKind.All, because StartLesson uses one index for the lesson, the kind and
    /// the button.
    /// </summary>
    private static readonly (tutorialEnum Name, string Request)[] lessons =
    [
        (tutorialEnum.specialToolScavenging, "tX_clickGloveIcon"), (tutorialEnum.specialToolFishing, "tX_clickFishrodIcon"),
        (tutorialEnum.specialToolGardening, "tX_clickGardeningIcon"), (tutorialEnum.specialToolCrafting, "tX_clickCraftingIcon"),
    ];
    private readonly Row tools = new(15) { Name = "tools", Position = new(Right, Lower) };
    private (tutorialEnum Name, string Request)? lesson;
    private ToolSlot bikeButton = null!, keyButton = null!;

    private void AddTools()
    {
        frame.Add(tools);
        frame.Add(new IconTextLanguage("tX_myTools", captionStyle) { Size = new(Half, 40), Position = new(Right, Lower - 82) });
        // The tools go in before the vehicle and the key, so that child i of the row belongs to
        // ToolKind.All[i].
        foreach (var kind in ToolKind.All) AddTool($"{(AbilityId)kind.Index}", () => Choose(kind));
        bikeButton = AddTool("vehicle", showVehicleInfo);
        // The key has nothing to open; a press only makes the click sound.
        keyButton = AddTool("key", () => { });
    }

    private ToolSlot AddTool(string name, Action pressed)
    {
        var tool = tools.Add(new ToolSlot(name, 100));
        tool.Clicked += () =>
        {
            soundLibrary.playSound(soundEnum.click02);
            pressed();
        };
        return tool;
    }

    private void showTools()
    {
        foreach (var (i, kind) in ToolKind.All.Index()) ((ToolSlot)tools.Children[i]).ShowTool(kind);
        bikeButton.Enabled = vehicleUIScript.CanRideIn(_gamebase);
        // Must come before ShowVehicle, which looks up the vehicle by this number; 0 is replaced
        // by the result of getMaxVehicleIndex.
        if (GameData.currentVehicle == 0) GameData.currentVehicle = vehicleUIScript.getMaxVehicleIndex();
        bikeButton.ShowVehicle();
        keyButton.ShowKey();
    }

    /// <summary>Prepares the window for a running tutorial about a tool, in which the player must press the tool's button.</summary>
    private void StartLesson()
    {
        var tool = Array.FindIndex(lessons, one => tutorialManager.IsRunning(one.Name));
        // FindIndex gives -1 when no such tutorial runs. A tool that is not owned would not open
        // its popup, so its lesson is not started either.
        if (tool < 0 || !ToolKind.All[tool].IsOwned) return;
        (lesson, closeButton!.Visible) = (lessons[tool], false);
        tools.Children[tool].Add(new TutorialArrow { Visible = true });
        tutorialManager.ReportPacket();
    }

    private void Choose(ToolKind kind)
    {
        // The index travels as the packet's passedData, from which abilitySelectionPopup finds the
        // kind again.
        if (kind.IsOwned) _popupmanager.InstantiatePopup(popupName.abilitySelection, new popupOriginPacket(popupName.bagPopup, kind.Index));
    }

    private void showVehicleInfo()
    {
        if (vehicleUIScript.gotVehicle())
            _popupmanager.InstantiatePopup(popupName.vehicleSelection, new vehicleSelectionPacket(vehicleSelectionOrigin.bagPopup));
    }
}
