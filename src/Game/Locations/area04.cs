namespace CoreGame.Locations;

/// The quarter of the old hotel.
public sealed class area04 : TownArea
{
    protected override void checkArea()
    {
        Show("hotelOnNotBuild", !hotel_ena.IsRestored);
        Show("hotelOnBuild", hotel_ena.IsRestored);
    }
}
