using CoreGame;

namespace Mainmenu;

/// <summary>The game's name over the town, with a line on a ribbon.</summary>
public sealed class MenuLogo : Widget
{
    private const float LogoScale = 1.25f;
    private static readonly Vector2 ribbon = new(560, 76);
    private readonly Label motto;

    public MenuLogo()
    {
        var logo = Picture.Load("art/menu/title.svg");
        Add(new Image(Shapes.Ribbon(ribbon)) { Size = Shapes.Ribbon(ribbon).Bounds.Size, Position = new(0, -172) });
        motto = Add(new Label("", Style.Text.Centered) { Color = Style.White, Size = new(440, 50), Position = new(0, -169) });
        Add(new Image(logo) { Size = logo.Bounds.Size * LogoScale });
    }

    protected override void Update()
    {
        motto.Text = TextLibrary.showText("tX_menu_motto");
        // The logo floats up and down a little
        Position = new(0, App.Screen.Visible.Top - 222 + MathF.Sin((float)App.Time.Seconds * 0.8f) * 6);
    }
}
