namespace CoreGame;

/// <summary>Sends changes of the player's room to the database.</summary>
public static partial class ApartmentManager
{
    private static int latestSave;

    /// <summary>Sends the room in the background. If that fails, the player is told, and it is sent again the next morning or in the
    /// lobby.</summary>
    public static void saveLocalApartmentToOnline(Apartment room) => Wait.Run(async () =>
    {
        if (room._id.Length > 0 && !await Save(room)) Tell("tX_apartment_notSent");
    });

    /// <summary>Sends again what did not reach the database earlier.</summary>
    public static void SendWhatIsLeft() => Wait.Run(async () =>
    {
        await AbandonedRooms.TakeBack();
        if (OwnRoom is { } room && await Settle(room) && GameData.APARTMENT_UNSENT) await Save(room);
    });

    /// <summary>True when the player may neither visit nor write to others. While the database does not answer, the last known state
    /// counts.</summary>
    public static async Task<bool> IsBanned()
    {
        if (OwnRoom is not { } room) return false;
        await Settle(room);
        return room.isHaveBan;
    }

    /// <summary>Updates the number of the player's room, and whether he is banned, from the database. In a new database the old number may
    /// belong to another player. False when there is no answer.</summary>
    internal static async Task<bool> Settle(Apartment room)
    {
        if (room._id.Length == 0) return false;
        var own = rooms with { filter = new() { ["_id"] = room._id } };
        var found = await MongoHelper.FindOne(own);
        if (found is { Success: true, hasData: false } && await PutBack(room)) found = await MongoHelper.FindOne(own);
        if (!found.Success) Fail(found.ErrorText);
        if (RoomDocument.Read(found.Data) is not { } stored) return false;
        (room.RoomId, room.isHaveBan, room.BanExpiredDate) = (stored.RoomId, stored.isHaveBan, stored.BanExpiredDate);
        // The room was sold, and this is an older saved game that still has it
        if (OwnRoom == room && stored.Settings.CAN_RECEIVE_MESSAGE != room.Settings.CAN_RECEIVE_MESSAGE) GameData.APARTMENT_UNSENT = true;
        return true;
    }

    /// <summary>Writes the room into the database. If another save starts meanwhile, writes it again, so that the newest state is the last
    /// one written.</summary>
    internal static async Task<bool> Save(Apartment room)
    {
        if (OwnRoom == room) GameData.APARTMENT_UNSENT = true;
        int turn;
        bool hasArrived;
        latestSave++;
        do
        {
            turn = latestSave;
            hasArrived = await Send(room);
        }
        while (turn != latestSave);
        if (OwnRoom == room) GameData.APARTMENT_UNSENT = !hasArrived;
        return hasArrived;
    }

    private static async Task<bool> Send(Apartment room)
    {
        if (!await Settle(room)) return false;
        var written = await MongoHelper.UpdateOne(rooms with
        {
            filter = new() { ["_id"] = room._id }, update = RequestPipeline.Set(RoomDocument.Changes(room)),
        });
        if (written.Success) resultString = "";
        else Fail(written.ErrorText);
        return written.Success;
    }

    /// <summary>Writes the room into a database that does not know it. It may have lost it, or the player has changed to another database.
    /// False when it is not certain that the room is there now.</summary>
    private static async Task<bool> PutBack(Apartment room)
    {
        Log.Warn("The database does not know the player's room and gets it anew");
        var neighbour = await getOtherApartment(room.RoomId);
        if (!neighbour.Success) return false;
        var number = neighbour.Data == null ? room.RoomId : $"{await GetNextSequenceValue()}";
        if (number == "-1") return false;
        await MongoHelper.InsertOne(rooms with
        {
            document = new Dictionary<string, object?>(RoomDocument.Changes(room))
            {
                ["_id"] = room._id, ["RoomId"] = number, ["isHaveBan"] = room.isHaveBan, ["BanExpiredDate"] = room.BanExpiredDate,
            },
        });
        return true;
    }

    private static void Fail(string reason)
    {
        resultString = reason;
        Log.Warn(reason);
    }

    private static void Tell(string textKey) =>
        PopUpManager.Queue(popupName.generalNotice, new noticePacket(TextLibrary.showText(textKey)));
}
