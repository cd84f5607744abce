namespace CoreGame;

/// <summary>A player's room, the same in the save slot and in the database.</summary>
public sealed class Apartment
{
    public string _id = "";
    /// <summary>The number that other players type to visit the room.</summary>
    public string RoomId = "";
    public string Name = "";
    public int Language;
    /// <summary>Columns of tiles, each named by the three digits of its place in the list of furniture.</summary>
    public List<List<string>> Flooring = [];
    public List<List<string>> Wallpaper = [];
    public List<ApartmentItems> Furnitures = [];
    public ApartmentSetting Settings = new();
    public bool isHaveBan;
    public string BanExpiredDate = "";

    /// <summary>True when the visitor may come in. `visitor` is the number of his own room; the owner's last rule for it decides.</summary>
    public bool LetsIn(string? visitor) => Settings.CAN_ENTERING_ROOM && RuleFor(visitor)?.CAN_ENTERING_ROOM != false;

    /// <summary>True when the visitor may leave a message. He has to be in the room for that, so he must be allowed to come in.</summary>
    public bool TakesWordsFrom(string? visitor) =>
        LetsIn(visitor) && Settings.CAN_RECEIVE_MESSAGE && RuleFor(visitor)?.CAN_SEND_MESSAGE != false;

    private ApartmentFilteredSetting? RuleFor(string? visitor) => Settings.LIST_FILTERED.FindLast(rule => rule.ROOMID == visitor);
}

/// <summary>A piece of furniture in its place.</summary>
public sealed class ApartmentItems
{
    public int itemId;
    public float positionX;
    public float positionY;
    public int rotation;
}

public sealed class ApartmentSetting
{
    public bool CAN_RECEIVE_MESSAGE { get; set; } = true;
    public bool CAN_ENTERING_ROOM { get; set; } = true;
    public List<ApartmentFilteredSetting> LIST_FILTERED { get; set; } = [];
}

/// <summary>What one visitor may do, known by his own room.</summary>
public sealed class ApartmentFilteredSetting
{
    public string ROOMID { get; set; } = "";
    public bool CAN_SEND_MESSAGE { get; set; }
    public bool CAN_ENTERING_ROOM { get; set; }
}

/// <summary>A room of another player that is worth coming back to.</summary>
public sealed class ApartmentReference
{
    public string guid = "";
    public string roomId = "";
    public string roomName = "";
}
