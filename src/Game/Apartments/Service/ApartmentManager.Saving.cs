using System.Globalization;
using System.Text.Json.Nodes;

namespace CoreGame;

/// <summary>Keeps the room in the database like the one in the game.</summary>
public static partial class ApartmentManager
{
    private static int latestSave;

    /// <summary>Goes on by itself. What cannot be sent is told to the player, and sent again in the mornings and in the lobby.</summary>
    public static void saveLocalApartmentToOnline(Apartment room) => Wait.Run(async () =>
    {
        if (room._id.Length > 0 && !await Save(room)) Tell("tX_apartment_notSent");
    });

    /// <summary>What did not arrive earlier.</summary>
    public static void SendWhatIsLeft() => Wait.Run(async () =>
    {
        await AbandonedRooms.TakeBack();
        if (GameData.APARTMENT_UNSENT && OwnRoom is { _id.Length: > 0 } room) await Save(room);
    });

    /// <summary>Whether the player may neither visit nor write to others.
    /// The last that was heard holds while the database is silent.</summary>
    public static async Task<bool> IsBanned()
    {
        if (OwnRoom is not { } room) return false;
        if ((await getApartment(room.RoomId)).Data is { } stored && stored._id == room._id) TakeOverBan(room, stored);
        return room.isHaveBan;
    }

    /// <summary>A save that was overtaken by another writes once more, so that the last word is the newest.</summary>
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
        var own = rooms with { filter = new() { ["_id"] = room._id } };
        var found = await MongoHelper.FindOne(own);
        if (found.Data?["document"] is not JsonObject { Count: > 0 })
        {
            if (found.Success) return await PutBack(room);
            Fail(found.ErrorText);
            return false;
        }
        if (RoomDocument.Read(found.Data) is { } stored) TakeOverBan(room, stored);
        var written = await MongoHelper.UpdateOne(own with { update = RequestPipeline.Set(RoomDocument.Changes(room)) });
        if (written.Success) resultString = "";
        else Fail(written.ErrorText);
        return written.Success;
    }

    /// <summary>The database has lost the room, or the player has taken his saved games to another one.
    /// The number may be somebody else's by now.</summary>
    private static async Task<bool> PutBack(Apartment room)
    {
        Log.Warn("The database does not know the player's room and gets it anew");
        var neighbour = await getOtherApartment(room.RoomId);
        if (!neighbour.Success) return false;
        if (neighbour.Data != null)
        {
            var number = await GetNextSequenceValue();
            if (number < 0) return false;
            room.RoomId = number.ToString(CultureInfo.InvariantCulture);
        }
        var written = await MongoHelper.InsertOne(rooms with { document = room });
        if (!written.Success) Fail(written.ErrorText);
        return written.Success;
    }

    private static void TakeOverBan(Apartment room, Apartment stored) =>
        (room.isHaveBan, room.BanExpiredDate) = (stored.isHaveBan, stored.BanExpiredDate);

    private static void Fail(string reason)
    {
        resultString = reason;
        Log.Warn(reason);
    }

    private static void Tell(string textKey) =>
        PopUpManager.Queue(popupName.generalNotice, new noticePacket(TextLibrary.showText(textKey)));
}
