namespace CoreGame;

/// What a quest asks for or gives, tile by tile under a heading.
public sealed class QuestTiles : Column
{
    private static readonly TextStyle heading = Style.Note.Centered with { Size = 30, Weight = FontWeight.ExtraBold, MaxLines = 1 };
    private const float LeastWidth = 220;
    private readonly Label caption;
    private readonly Row grid;

    public QuestTiles(string caption) : base(2)
    {
        Name = caption;
        this.caption = Add(new Label(caption, heading));
        grid = Add(new Row(0));
    }

    public int Count => grid.Children.Count;
    public string Caption { set => caption.Text = value; }

    /// Progress is shown only for a quest that has been taken.
    public void Ask(QuestRequirement wish, bool showsProgress)
    {
        var isComplete = showsProgress && wish.OnValidate();
        if (wish.money.moneyAmount >= 1) Tile().displayQuestSlot(wish.money.moneyAmount, isComplete);
        else if (JobLibrary.instance.ReferenceJobList.ElementAtOrDefault(wish.job.jobID) is { } job)
            Tile().displayQuestSlot(job, isComplete);
        else if (wish.item.itemID >= 0) Show(wish.item.itemID, wish.item.countMax, wish.item.countActive, isComplete, wish.item.hiddenItem);
        else if (wish.talkedNPC.npcID != NPCAlias.none) Tile().displayQuestSlot(wish.talkedNPC.npcID, isComplete);
    }

    public void Ask(List<ItemEnum> items, Dictionary<ItemEnum, int> given, Dictionary<ItemEnum, int> wanted, bool showsProgress)
    {
        foreach (var item in items)
        {
            var (has, needs) = (given.GetValueOrDefault(item), wanted.GetValueOrDefault(item));
            Show((int)item, needs, has, showsProgress && has >= needs);
        }
    }

    public void AskMoney(int amount, bool isComplete)
    {
        if (amount > 0) Tile().displayQuestSlot(amount, isComplete);
    }

    /// Of each only what there is.
    public void Give(int money, int item, int coupons)
    {
        if (money > 0) Tile().displayQuestSlot(money, false);
        if (item >= 0) Show(item);
        if (coupons > 0) Tile().displayQuestSlot(coupons, "coupon", false);
    }

    public void Show(int item, int wanted = 1, int given = 1, bool isComplete = false, bool isHidden = false)
    {
        if (itemLibrary.instance.ReferenceItemList.ElementAtOrDefault(item) is { } record)
            Tile().displayQuestSlot(record, wanted, given, isHidden, isComplete, showItemDescription: true);
    }

    public questSlotScript Tile() => grid.Add(new questSlotScript());

    protected override void Update()
    {
        grid.Arrange();
        caption.Size = new(Math.Max(LeastWidth, grid.Size.X), 40);
        base.Update();
    }
}
