namespace Mainmenu;

/// <summary>In place of a menu that cannot be built.
/// It uses no drawing, palette or text library, since those may be what is missing.</summary>
public sealed class StartFailure(string reason) : Component
{
    public override void Start()
    {
        Scene.View.Sky = Color.Hex("#2C326B");
        var style = new TextStyle(40, FontWeight.Bold, Color.White, TextAlign.Center);
        var page = Scene.Interface.Cover.Add(new Window { Size = App.Screen.Visible.Size });
        page.Add(new Label($"Tirovan cannot start.\n{reason}", style) { Size = new(1500, 500) });
        page.Add(new Label("[Esc] Quit", style) { Position = new(0, -340) });
        page.Back += App.Quit;
    }
}
