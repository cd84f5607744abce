/*
 * Fills a confirmation panel with a room's number, name, miniature and furniture count, and makes
 * its yes button the way in. When a sell action is given, the no button starts the sale, and
 * weekly income and price are shown too.
 */
namespace CoreGame;

/// <summary>Shows what an apartment is like before the player enters it.</summary>
public sealed class RoomInfo : ConfirmationPanel
{
    private const float PictureWidth = 640;

    public RoomInfo(Apartment room, Action enter, Action? sell = null)
    {
        (frame.Title, frame.Heading) = (TextLibrary.showText("tX_apartmentPopup_info") + $" {room.RoomId}", room.Name);
        frame.Things.Add(new RoomMiniature(room, PictureWidth));
        frame.Text = Written.Entry(TextLibrary.showText("tX_apartmentPopup_furnitureOwned"), $"{room.Furnitures.Count}");
        yesButton.Text = TextLibrary.showText("tX_apartmentPopup_enterRoom");
        yesButton.OnClick(enter);
        // Without a sale the second button has no use here and is hidden.
        noButton.Visible = sell != null;
        if (sell == null) return;
        frame.Text += "\n" + Written.Entry(TextLibrary.showText("tX_weeklyIncomeCaption"), Written.Money(room.WeeklyIncome()));
        frame.Note = Written.Entry(TextLibrary.showText("tX_sellApartment"), Written.Money(room.SalePrice()));
        noButton.Text = TextLibrary.showText("tX_sellApartment");
        noButton.OnClick(sell);
    }
}
