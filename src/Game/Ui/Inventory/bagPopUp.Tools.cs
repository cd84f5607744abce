namespace CoreGame;

/// The player's tools, his vehicle and the key to his home.
public sealed partial class bagPopUp
{
    private static readonly string[] homes = ["tX_kosan1Info", "tX_kosan2Info", "tX_kosan3Info", "tX_rumahInfo"];
    private static readonly string[] keyTags = ["stone", "clay", "teal", "rose"];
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
        foreach (var kind in ToolKind.All) AddTool($"{(AbilityId)kind.Index}", () => Choose(kind));
        bikeButton = AddTool("vehicle", showVehicleInfo);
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
        foreach (var (i, kind) in ToolKind.All.Index())
            if (kind.InHand is { } tool)
                ((ToolSlot)tools.Children[i]).Show(Picture.Load(tool.iconSprite), kind.IsOwned, TextLibrary.showText(tool.names),
                    kind.IsOwned ? TextLibrary.showText(tool.deskripsi) : kind.Hint,
                    kind.IsOwned ? kind.UsesLeft(tool.alternativeIndex) : "");

        bikeButton.Enabled = vehicleUIScript.CanRideIn(_gamebase);
        if (GameData.currentVehicle == 0) GameData.currentVehicle = vehicleUIScript.getMaxVehicleIndex();
        if (Array.Find(vehicleLibrary.VehicleList, ride => ride.AbilityID == GameData.currentVehicle) is { } mine)
            bikeButton.Show(Picture.Load(mine.vehicleIcon), true, TextLibrary.showText(mine.VehicleName),
                TextLibrary.showText(mine.description));
        else bikeButton.Show(Icons.Get("walk"), true, "", TextLibrary.showText("tX_getVehicle"));

        var tag = new Recolour(Enumerable.Range(1, 4)
            .ToDictionary(tone => Palette.Get("clay", tone), tone => Palette.Get(keyTags[GameData.KOSAN], tone)));
        keyButton.Show(Picture.Load("art/ui/key.svg", tag), true,
            TextDisplayHelper.DisplaySceneName(GameData.HOME_SCENE_NAME[GameData.KOSAN].ToString()),
            TextLibrary.showText(homes[GameData.KOSAN]));
    }

    /// Each tool has a lesson, in which the way on leads over its button.
    private void StartLesson()
    {
        var tool = Array.FindIndex(lessons, one => tutorialManager.IsRunning(one.Name));
        if (tool < 0 || !ToolKind.All[tool].IsOwned) return;
        (lesson, closeButton!.Visible) = (lessons[tool], false);
        tools.Children[tool].Add(new TutorialArrow { Visible = true });
        tutorialManager.ReportPacket();
    }

    private void Choose(ToolKind kind)
    {
        if (kind.IsOwned) _popupmanager.InstantiatePopup(popupName.abilitySelection, new popupOriginPacket(popupName.bagPopup, kind.Index));
    }

    private void showVehicleInfo()
    {
        if (vehicleUIScript.gotVehicle())
            _popupmanager.InstantiatePopup(popupName.vehicleSelection, new vehicleSelectionPacket(vehicleSelectionOrigin.bagPopup));
    }
}
