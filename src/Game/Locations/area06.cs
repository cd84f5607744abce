namespace CoreGame.Locations;

/// <summary>The quarter of the school, where Julia is met and the goats are sold.</summary>
public sealed class area06 : TownArea
{
    protected override void checkArea()
    {
        Show("ListObjectIdulAdha2025", OrphansFeast.IsSeason);
        MeetJulia();
    }

    /// <summary>Julia waits here for a player who has read her letter.</summary>
    private static void MeetJulia()
    {
        if (NPCDataLibrary.getCharacter(NPCAlias.Julia) is not { friendshipStatus: 0 } julia
            || !GameData.JULIA_UNKNOWN_LETTER_STATE || GameData.JULIA_HEARTQUESTSTATUS[0] != 0) return;
        Chain.Play("Firstmeet_Julia", () => (julia.friendshipStatus, julia.firstMeetCutscenePlayed) = (1, true))();
    }
}
