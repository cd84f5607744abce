/*
 * Edits one rule object, with the list it belongs to passed in by the caller. The switches write
 * into the rule at once, so for a rule already listed the save button only closes the panel. A new
 * rule stays outside the list until its room number has been found in the database and Store
 * inserts it. Saving and a confirmed deletion both end in Finish, and the panel's removal raises
 * Closed, on which apartmentOptionPopup refills its rows.
 */
namespace CoreGame;

/// <summary>The rule for one neighbour: whether he may come in and write. For a new rule, the player first types the neighbour's room
/// number.</summary>
public sealed class FilteredPanel : ConfirmationPanel
{
    private const float RowWidth = 760;
    private const int LongestNumber = 12;
    private readonly ApartmentFilteredSetting rule;
    private readonly List<ApartmentFilteredSetting> rules;
    private readonly TextField? filteredIdText;

    public FilteredPanel(ApartmentFilteredSetting rule, List<ApartmentFilteredSetting> rules)
    {
        (this.rule, this.rules) = (rule, rules);
        var isNew = rule.ROOMID.Length == 0;
        frame.Title = isNew ? TextLibrary.showText("tX_newFiltered") : $"ID : {rule.ROOMID}";
        var lines = frame.Things.Add(new Column(14));
        if (isNew)
            filteredIdText = lines.Add(new TextField(Style.Name with { Size = 46 })
            {
                Name = "room", Size = new(RowWidth, 96), MaxLength = LongestNumber, DigitsOnly = true,
                Hint = TextLibrary.showText("tX_roomNumber"),
            });
        Switch("tX_apartment_sendMessage", () => rule.CAN_SEND_MESSAGE, on => rule.CAN_SEND_MESSAGE = on);
        Switch("tX_apartment_entering", () => rule.CAN_ENTERING_ROOM, on => rule.CAN_ENTERING_ROOM = on);
        yesButton.Text = TextDisplayHelper.DisplayUIText(UITextDisplay.SAVE);
        yesButton.OnClick(saveNewFiltered);
        (noButton.Text, noButton.Visible) = (TextLibrary.showText("tX_delete"), !isNew);
        noButton.OnClick(deleteFilteredConfirm);
        filteredIdText?.Submitted += _ => saveNewFiltered();
        if (isNew) TakeFocus(filteredIdText);

        void Switch(string key, Func<bool> isOn, Action<bool> set) =>
            lines.Add(new SettingRow(RowWidth, TextLibrary.showText(key), isOn, () =>
            {
                soundLibrary.playSound(soundEnum.click01);
                set(!isOn());
                // A new rule is not in the list yet, so there is nothing to send; Store notes the
                // change once it goes in.
                if (!isNew) apartmentOptionPopup.NoteChange();
            }));
    }

    public event Action? Closed;

    protected override void Removed()
    {
        base.Removed();
        Closed?.Invoke();
    }

    private void saveNewFiltered()
    {
        if (filteredIdText == null) Finish(soundEnum.saveLoad);
        else Run(async _ =>
        {
            var room = filteredIdText.Text;
            // Null means no answer, false means no such room. Either way the panel stays open with
            // its number and switches, so the player can try again.
            var exists = await WaitingPanel.Over(this, ApartmentManager.checkRoomExist(room));
            if (exists == true) Store(room);
            else Tell(this, TextLibrary.showText(exists == null ? "tX_message_noAnswer" : "tX_confirmationPopup_alertNoRoom"));
        });
    }

    /// <summary>Saves the rule. It replaces an older one for the same room.</summary>
    private void Store(string room)
    {
        rule.ROOMID = room;
        // Looked up before the removal, so that the rule takes over the old one's place: with
        // rooms 11, 22, 33 a new 22 finds place 1, the list shrinks to 11, 33, and inserting at 1
        // restores the order. An unknown number gives -1 and goes to the end.
        var place = rules.FindIndex(other => other.ROOMID == room);
        rules.RemoveAll(other => other.ROOMID == room);
        rules.Insert(place < 0 ? rules.Count : place, rule);
        apartmentOptionPopup.NoteChange();
        Finish(soundEnum.saveLoad);
    }

    private void deleteFilteredConfirm()
    {
        soundLibrary.playSound(soundEnum.click01);
        Add(new ConfirmationPanel(TextLibrary.showText("tX_apartmentOption_delete"), () =>
        {
            rules.RemoveAll(other => other.ROOMID == rule.ROOMID);
            apartmentOptionPopup.NoteChange();
            Finish(soundEnum.garbageThrow);
        }).NoFirst());
    }

    private void Finish(soundEnum sound)
    {
        soundLibrary.playSound(sound);
        FadeAway();
    }
}
