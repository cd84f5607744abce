/*
 * Builds a card for each tab and one shared page beneath them. A click goes through Open, which
 * marks the card and keeps the tab's function, and on to Reopen, which empties the page and calls
 * that function with the page's size. As the function is kept, outside code can call Reopen to
 * refresh the page.
 */
namespace CoreGame;

/// <summary>Cards side by side that choose which of an app's pages is shown below them.</summary>
public sealed class PhoneTabs : Widget
{
    private const float Height = 80, Gap = 12;
    private readonly Row cards;
    private readonly PhonePage page;
    private Func<Vector2, Widget>? open;

    public PhoneTabs(Vector2 size, params (string Icon, string TextKey, Func<Vector2, Widget> Make)[] tabs)
    {
        Size = size;
        cards = Add(new Row(Gap) { Position = new(0, (size.Y - Height) / 2) });
        page = Add(new PhonePage { Size = size - new Vector2(0, Height + 16), Position = new(0, -(Height + 16) / 2) });
        // The cards and the gaps between them fill the whole width: two tabs in 788 get (788 + 12)
        // / 2 - 12 = 388 each.
        var width = (size.X + Gap) / tabs.Length - Gap;
        foreach (var (icon, key, make) in tabs)
        {
            var card = cards.Add(new CardButton(new(width, Height)) { Name = TextLibrary.showText(key) });
            card.Add(new Image(Icons.Get(icon)) { Size = new(52), Position = new(48 - width / 2, 2) });
            card.Add(new Label(card.Name, Style.Button with { MaxLines = 1 }) { Size = new(width - 110, 56), Position = new(30, 2) });
            card.Clicked += () =>
            {
                if (card.Chosen) return;
                soundLibrary.playSound(soundEnum.electronicClick);
                Open(card, make);
                page.ComeFrom(0.25f);
                // Open has just added the new widget, so it is the last child. Neither Reopen nor
                // the first page raises this.
                Turned?.Invoke(page.Children[^1]);
            };
            // The count is 1 just after the first card, so the first tab starts open.
            if (cards.Children.Count == 1) Open(card, make);
        }
    }

    /// <summary>Raised when the player has opened another page.</summary>
    public event Action<Widget>? Turned;

    /// <summary>Makes the open page anew, after what it shows has changed.</summary>
    public void Reopen()
    {
        page.Clear();
        if (open != null) page.Add(open(page.Size));
    }

    private void Open(CardButton chosen, Func<Vector2, Widget> make)
    {
        foreach (var card in cards.Children.Cast<CardButton>()) card.Chosen = card == chosen;
        open = make;
        Reopen();
    }
}
