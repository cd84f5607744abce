namespace CoreGame;

/// <summary>What the database knows about a player. Dates are ticks; "0" stands for what he has not told.</summary>
public sealed class UserProfile
{
    public const string Untold = "0";

    public string _id { get; set; } = "";
    public string UserId { get; set; } = "";
    public string FirstOnline { get; set; } = "";
    public string LastOnline { get; set; } = "";
    public bool IsRecentlyActive { get; set; }
    public bool IsChurned { get => field || !IsRecentlyActive; set; }
    public string DateOfBirth { get; set; } = Untold;
    public string Gender { get; set; } = Untold;
}
