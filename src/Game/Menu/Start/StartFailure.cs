using CoreGame;

namespace Mainmenu;

/// In place of a menu that cannot be built. It needs no drawing, since those may be what is missing.
public sealed class StartFailure(string reason) : Component
{
    public override void Start()
    {
        Scene.View.Sky = Palette.Get("indigo4");
        var text = TextLibrary.showText("tX_gameDataMissing", StartStep.MainMenu.Name);
        var frame = Scene.Interface.Popups.Add(new QuestionFrame(text) { Note = reason });
        frame.Answer(TextLibrary.showText("tX_menu_quit"), App.Quit, ButtonKind.Leave);
    }
}
