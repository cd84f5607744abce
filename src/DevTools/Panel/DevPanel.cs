/*
 * Shows one page at a time below a row of tabs. A tab calls Turn, which plays the click and calls
 * Show; the constructor calls Show directly and so opens without that sound.
 */
namespace CoreGame;

/// <summary>All developer tools, a page for each. It opens on the page that was used last.</summary>
public sealed class DevPanel : menuBase
{
    /// <summary>
    /// Functions rather than pages, so that each turn builds the page anew from the state of the
    /// game.
    /// </summary>
    private static readonly (string Title, Func<DevPage> Make)[] pages =
    [
        ("Tester", () => new TesterPage()), ("World", CheatPages.World), ("People", CheatPages.People), ("Quests", CheatPages.Quests),
        ("State", CheatPages.State), ("Portraits", () => new PortraitPage()), ("Gallery", () => new GalleryPage()),
        ("Texts", () => new TextsPage()),
    ];

    /// <summary>
    /// Static, so it outlasts the panel.
    /// </summary>
    private static int last;
    private readonly PanelFrame frame;
    private readonly TabButton[] tabs;
    private DevPage? page;

    public DevPanel()
    {
        Name = "devTools";
        frame = AddClosable(new PanelFrame("", new(1760, 900)) { Position = new(0, -40) });
        tabs = [.. pages.Select((one, i) => frame.Add(new TabButton(one.Title, () => Turn(i)) { Position = new(-730 + i * 198, 478) }))];
        Show(last);
    }

    private void Turn(int to)
    {
        soundLibrary.playSound(soundEnum.click01);
        Show(to);
    }

    private void Show(int index)
    {
        page?.Remove();
        (page, last) = (frame.Add(pages[index].Make()), index);
        foreach (var (i, tab) in tabs.Index()) tab.Open = i == index;
    }
}
