namespace CoreGame;

/// <summary>Leads to the presents that somebody loves. It shines until the player has used the first hint, which is free.</summary>
public sealed class LovedItemsButton : PushButton
{
    public LovedItemsButton() : base("", null, ButtonKind.Other) =>
        (Name, Icon, Size, Position) = ("favourites", Icons.Get("gift"), new(430, 72), new(600, 140));

    public void Show(NPCData resident, Action<NPCAlias> open)
    {
        Text = TextLibrary.showText("tX_SeeNPCLovedList", resident.GetName);
        OnClick(() => open(resident.alias));
    }

    protected override void PaintOver(Painter painter)
    {
        if (GameData.PLAYER_HINT_FIRST_TIME) return;
        var glow = (1 + MathF.Sin((float)(App.Time.Seconds % 2) * MathF.PI)) / 2;
        painter.Outline(Box.Grow(6), Palette.Get("sun2").Fade(0.25f + glow * 0.75f), 6, 26);
    }
}
