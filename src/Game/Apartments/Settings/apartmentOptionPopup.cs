/*
 * Edits the settings object of the player's own room in place, both the two general switches and
 * the list of exceptions. A change only sets GameData.APARTMENT_UNSENT through NoteChange;
 * closeMenu then asks inside_apartment to save the room if that flag is set. Rows open a
 * FilteredPanel on the same list, and its Closed event refills them.
 */
using CoreGame.Locations;

namespace CoreGame;

/// <summary>Settings of who may enter the player's room and write to him: one rule for all, and exceptions for single neighbours.</summary>
[Popup(popupName.apartmentOptionPopup)]
public sealed class apartmentOptionPopup : menuBase
{
    private const float Width = 1000, SlideSeconds = 0.5f;
    /// <summary>
    /// Without a room this is a loose object: the switches still work on it, but NoteChange leaves
    /// the flag false and nothing is kept.
    /// </summary>
    private readonly ApartmentSetting settings = ApartmentManager.OwnRoom?.Settings ?? new();
    private readonly ScrollList mainFilteredContent;

    public apartmentOptionPopup()
    {
        var frame = AddClosable(new PanelFrame(TextLibrary.showText("tX_apartment_setting"), new(1100, 880)));
        Switch(330, "tX_apartment_receiveMessage", () => settings.CAN_RECEIVE_MESSAGE, on => settings.CAN_RECEIVE_MESSAGE = on);
        Switch(226, "tX_apartment_entering", () => settings.CAN_ENTERING_ROOM, on => settings.CAN_ENTERING_ROOM = on);
        frame.Add(new Label(TextLibrary.showText("tX_FilteredCaption"), Style.Name with { MaxLines = 1 })
        {
            Size = new(Width, 56), Position = new(0, 140),
        });
        mainFilteredContent = frame.Add(new ScrollList { Name = "rules", Size = new(Width, 390), Position = new(0, -92) });
        frame.Add(new EmptyNote(mainFilteredContent) { TextKey = "tX_FilteredEmpty" });
        frame.Add(new PushButton(TextLibrary.showText("tX_newFiltered"), () => onFilteredButtonClick(new()), ButtonKind.Other)
        {
            Name = "new rule", Size = new(420, 88), Position = new(0, -356),
        });

        void Switch(float height, string key, Func<bool> isOn, Action<bool> set) =>
            frame.Add(new SettingRow(Width - ScrollList.BarRoom, TextLibrary.showText(key), isOn, () =>
            {
                soundLibrary.playSound(soundEnum.click01);
                set(!isOn());
                NoteChange();
            }) { Position = new(-ScrollList.BarRoom / 2, height) });
    }

    public override void Start()
    {
        base.Start();
        fillFilteredList();
        var place = mainFilteredContent.Position;
        // Slides up from 60 below the resting place, so y runs from -152 to -92. Each step counts
        // from the stored place, so the offsets do not add up.
        App.Tweens.Run(mainFilteredContent, -60, 0, SlideSeconds, up => mainFilteredContent.Position = place + new Vector2(0, up));
    }

    public override void closeMenu()
    {
        base.closeMenu();
        // The flag may also be left from an earlier save that failed, so closing without a change
        // can send too. With no inside_apartment instance it stays set, and
        // ApartmentManager.SendWhatIsLeft sends the room later.
        if (GameData.APARTMENT_UNSENT) inside_apartment.instance?.saveCurrentApartment();
    }

    /// <summary>Notes that the settings have changed. They are sent to the database later, and only then do other players' games know
    /// them.</summary>
    internal static void NoteChange() => GameData.APARTMENT_UNSENT = ApartmentManager.OwnRoom != null;

    private void fillFilteredList()
    {
        mainFilteredContent.Clear();
        foreach (var rule in settings.LIST_FILTERED)
            mainFilteredContent.Add(new apartmentFilteredButton(rule, mainFilteredContent.RowWidth, () => onFilteredButtonClick(rule)));
    }

    private void onFilteredButtonClick(ApartmentFilteredSetting rule)
    {
        soundLibrary.playSound(soundEnum.click01);
        Add(new FilteredPanel(rule, settings.LIST_FILTERED)).Closed += fillFilteredList;
    }
}
