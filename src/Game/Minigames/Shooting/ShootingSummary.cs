namespace CoreGame;

/// <summary>After a round: its points, and how far they lead up the week's ladder.</summary>
public sealed class ShootingSummary : LadderPopup
{
    private readonly int score;
    private readonly Action left;

    public ShootingSummary(int score, Action left) : base(TextLibrary.showText("tX_shootingTitle"))
    {
        (Name, this.score, this.left) = ("summary", score, left);
        frame.Add(new Label(TextLibrary.showText("tX_ShootingGetReward", $"{score}"), Style.Speech.Centered with { Size = 48 })
        {
            Size = new(1240, 100), Position = new(0, 246),
        });
        backButton = frame.Add(new PushButton(TextDisplayHelper.DisplayUIText(UITextDisplay.BACK))
        {
            Name = "back", Size = new(320, 108), Position = new(0, -258),
        });
        Confirmed += backButton.Press;
    }

    /// <summary>The points with this round. They are added to the week's total when the player leaves.</summary>
    protected override int Points => score + GameData.MINIGAME_SHOOTER_POINT;

    public override void closeMenu()
    {
        if (!IsAlive) return;
        base.closeMenu();
        left();
    }

    /// <summary>True when the points are higher than the mark of a prize. Here the mark itself is not enough.</summary>
    protected override bool IsScoreEnough(int maxScore) => Points > maxScore;

    /// <summary>Gives the player the next prize that he has won.</summary>
    protected override void BackToPrize()
    {
        if (loader.FirstClaimable is >= 0 and var next) Claim(next);
    }
}
