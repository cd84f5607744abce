namespace CoreGame;

/// <summary>Shows in the corner how to jump. It looks like a button, but a click anywhere makes the player jump.</summary>
public sealed class JumpSign : Widget
{
    private static readonly Vector2 place = new(-190, 62);

    public JumpSign()
    {
        Add(new PushButton(TextLibrary.showText("tX_BalapKarung_jumpButtonText")) { Size = new(280, 84), LeavesKeys = true })
            .Add(new KeyCap("S") { Position = new(-132, 34), Scale = 1.2f });
    }

    protected override void Update() => Position = new Vector2(App.Screen.Visible.Right, App.Screen.Visible.Bottom) + place;
}
