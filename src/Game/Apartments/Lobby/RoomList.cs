namespace CoreGame;

/// The player's favourites, one row for each.
public sealed class RoomList : ScrollList
{
    /// What a click on a row does, with the place that it stands for. Free places are shown only where they can be chosen.
    public required Action<Apartment, int> Chosen { get; init; }
    public bool ShowsFree { get; init; }

    public async Task Fetch(Window owner)
    {
        var rooms = await WaitingPanel.Over(owner, ApartmentManager.getAllApartmentByReference());
        Clear();
        foreach (var (place, room) in rooms.Index())
            if (ShowsFree || room.RoomId.Length > 0) Add(Row(room, place));
    }

    private ShopRow Row(Apartment room, int place)
    {
        var isFree = room.RoomId.Length == 0;
        var row = new ShopRow(RowWidth, isFree ? null : Icons.Get("key"), isFree ? TextLibrary.showText("tX_emptySlot") : room.Name,
            isFree ? "" : $"{TextLibrary.showText("tX_apartmentPopup_info")} {room.RoomId}", () =>
            {
                soundLibrary.playSound(soundEnum.click01);
                Chosen(room, place);
            });
        row.Name = $"place {place + 1}";
        if (ShowsFree) row.Show(new Label($"{place + 1}", Style.Name) { Color = Style.Soft });
        return row;
    }
}
