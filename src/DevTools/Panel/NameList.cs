/*
 * Fills a paged grid with a button for each name that contains the typed text. Each change of the
 * text fills it again, and a click or Enter ends in Choose, which removes the window and hands the
 * name to the caller's action. Leaving by the close button or Back removes it without calling the
 * action.
 */
namespace CoreGame;

/// <summary>A window with hundreds of names to choose from. Typing narrows them down, and Enter takes the first.</summary>
public sealed class NameList : Window
{
    private static readonly Vector2 cell = new(500, 66);
    private readonly PageGrid grid;
    private readonly TextField search;
    private readonly string[] names;
    private readonly Action<string> take;

    public NameList(string title, string[] names, Action<string> take)
    {
        (this.names, this.take, Size, Blocks) = (names, take, App.Screen.Visible.Size * 2, true);
        var frame = Add(new PanelFrame(title, new(1800, 980)) { Position = new(0, -20) });
        search = frame.Add(new TextField(Style.Text) { Hint = "Type to search", Size = new(900, 76), Position = new(0, 400) });
        grid = frame.Add(new PageGrid(3, 10, cell, 10) { Position = new(0, -40), ShowsDots = false });
        frame.Add(new PageArrows(grid, 820) { Position = grid.Position });
        frame.CloseButton.Visible = true;
        frame.CloseButton.Clicked += Remove;
        Back += Remove;
        search.Changed += Fill;
        // With no match there is no first child, and nothing happens.
        search.Submitted += _ => grid.Children.ElementAtOrDefault(0)?.Click();
        Fill("");
    }

    public void Focus() => TakeFocus(search);

    private void Fill(string part)
    {
        grid.Clear();
        // False sorts before true, so an exact match comes first and Enter takes it: "ann" puts
        // Ann before Joanna. The others keep their order.
        foreach (var name in names.Where(name => name.Contains(part, StringComparison.OrdinalIgnoreCase))
            .OrderBy(name => !name.Equals(part, StringComparison.OrdinalIgnoreCase)))
            grid.Add(new PushButton(name, () => Choose(name), ButtonKind.Other) { Size = cell });
        grid.GoTo(0);
        grid.Arrange();
    }

    private void Choose(string name)
    {
        soundLibrary.playSound(soundEnum.click01);
        Remove();
        take(name);
    }
}
