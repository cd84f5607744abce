/*
 * Lays the local and online slot cards out on two pages and shows the one whose tab is open. The
 * content comes from the caller: Fetch runs its fill action at once, and again when the service
 * has answered or the wait has run out. Until that second run, isLoading makes Update show the
 * waiting bubble over the online page.
 */
namespace CoreGame;

/// <summary>The slots of this computer and those of the save service, each on a page of its own.</summary>
public sealed class SlotPages : PanelFrame
{
    private const float SlideSeconds = 0.5f, Gap = 14, LongestWait = 60;
    private const int Columns = 2;
    private readonly TabButton here, online;
    private readonly Widget waiting;
    private bool isLoading;

    public SlotPages(string title, string note) : base(title, new(SlotCard.CardSize.X * Columns + 130, 890))
    {
        Position = new(0, -34);
        saveSlotArray = Page(GameData.offlineSlotToCheck, isLocal: true);
        onlineSaveSlotArray = Page(GameData.onlineSlotToCheck, isLocal: false);
        Add(new Label(note, Style.Note.Centered) { Size = new(SlotCard.CardSize.X * Columns, 40), Position = new(0, 66 - Size.Y / 2) });
        here = Tab(TextLibrary.showText("tX_slots_here"), () => Open(isLocal: true));
        online = Tab(TextLibrary.showText("tX_slots_online"), () => Open(isLocal: false));
        // Lies over the online slots until all of them have answered
        waiting = Add(new Bubble(new(560, 110), TextLibrary.showText("tX_loadLoading")) { Blocks = true, Visible = false });
        // Comes last because it needs both tabs and both card lists.
        Open(isLocal: true);
    }

    public IReadOnlyList<SlotCard> saveSlotArray { get; }
    public IReadOnlyList<SlotCard> onlineSaveSlotArray { get; }
    public IEnumerable<SlotCard> All => saveSlotArray.Concat(onlineSaveSlotArray);

    /// <summary>Calls `fill` at once and, if there is a save service, again when it has answered.</summary>
    public async Task Fetch(Action fill, CancellationToken cancel)
    {
        isLoading = saveHelper.OnlineSaves.IsAvailable && adTool.CheckForInternetConnection();
        if (isLoading && !GameData.connectingToServers) Wait.Run(saveHelper.initializeOnlineServices);
        fill();
        if (!isLoading) return;
        // The result is not used: after LongestWait the cards are filled with whatever is known by
        // then.
        await Wait.Until(() => !GameData.connectingToServers, LongestWait, cancel);
        isLoading = false;
        fill();
    }

    public void Open(bool isLocal)
    {
        Open(isLocal ? here : online);
        // A page is reached as the parent of its first card, so both lists need at least one card.
        var (shown, hidden) = isLocal ? (saveSlotArray, onlineSaveSlotArray) : (onlineSaveSlotArray, saveSlotArray);
        (shown[0].Parent!.Visible, hidden[0].Parent!.Visible) = (true, false);
        var page = shown[0].Parent!;
        // A slide still running from a quick change of tabs would also set the position.
        App.Tweens.Cancel(page);
        App.Tweens.Run(page, 70, 0, SlideSeconds, up => page.Position = new(0, up + 14));
    }

    protected override void Update()
    {
        base.Update();
        waiting.Visible = isLoading && online.Open;
    }

    private SlotCard[] Page(int count, bool isLocal)
    {
        var page = Add(new Widget());
        var step = SlotCard.CardSize + new Vector2(Gap);
        // Centres the rows around 0. For 10 slots there are 5 rows with a step of 128 + 14 = 142,
        // so the top row lies at (5 - 1) / 2 * 142 = 284 and the last at -284.
        var top = (count / Columns - 1) / 2f * step.Y;
        return [.. Enumerable.Range(0, count).Select(slot => page.Add(new SlotCard(slot, isLocal)
        {
            Position = new((slot % Columns - 0.5f) * step.X, top - slot / Columns * step.Y),
        }))];
    }
}
