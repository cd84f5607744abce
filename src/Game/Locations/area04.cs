namespace CoreGame.Locations;

/// The quarter of the old hotel.
public sealed class area04 : TownArea
{
    protected override void checkArea()
    {
        Show("hotelOnNotBuild", !StoryFacts.IsHotelRestored);
        Show("hotelOnBuild", StoryFacts.IsHotelRestored);
    }
}
