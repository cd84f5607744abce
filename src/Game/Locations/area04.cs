namespace CoreGame.Locations;

/// <summary>The quarter of the old hotel.</summary>
public sealed class area04 : TownArea
{
    protected override void checkArea()
    {
        Show("hotelOnNotBuild", !StoryFacts.IsHotelRestored);
        Show("hotelOnBuild", StoryFacts.IsHotelRestored);
    }
}
