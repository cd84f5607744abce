namespace CoreGame;

/// <summary>The player's favourites, one row for each.</summary>
public sealed class RoomList : ScrollList
{
    /// <summary>Called when the player clicks a row, with the room and the number of its place.</summary>
    public required Action<Apartment, int> Chosen { get; init; }
    public bool ShowsFree { get; init; }

    public async Task Fetch(Window owner)
    {
        var rooms = await WaitingPanel.Over(owner, ApartmentManager.getAllApartmentByReference());
        Clear();
        foreach (var (place, room) in rooms.Index())
            if (Row(room, place, GameData.onlineApartmentsReferences[place].roomId ?? "") is { } row) Add(row);
    }

    /// <summary>A row for one favourite. It is also shown when the room cannot be loaded; null for a free place that is not to be
    /// shown.</summary>
    private ShopRow? Row(Apartment room, int place, string number)
    {
        var isFree = number.Length == 0;
        if (isFree && !ShowsFree) return null;
        var name = isFree ? TextLibrary.showText("tX_emptySlot") : room.Name.Length > 0 ? room.Name : "...";
        var row = new ShopRow(RowWidth, isFree ? null : Icons.Get("key"), name,
            isFree ? "" : $"{TextLibrary.showText("tX_apartmentPopup_info")} {number}", () =>
            {
                soundLibrary.playSound(soundEnum.click01);
                Chosen(room, place);
            });
        row.Name = $"place {place + 1}";
        if (ShowsFree) row.Show(new Label($"{place + 1}", Style.Name) { Color = Style.Soft });
        return row;
    }
}
