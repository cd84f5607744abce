namespace CoreGame;

/// <summary>A list in the hint app. The player pays for each entry with coupons or a commercial, and pays again when he has left its
/// page.</summary>
public abstract class HintTopic : hapeMenuBase
{
    public const int Coupons = 5;
    protected readonly HintFrame hints;
    private HintItemButton? opened;

    protected HintTopic(string titleKey) : base(new HintFrame(Text(titleKey))) => hints = (HintFrame)frame;

    protected abstract IEnumerable<HintEntry> Entries { get; }
    protected IEnumerable<HintItemButton> PricedRows => hints.Rows.Children.OfType<HintItemButton>();

    /// <summary>The topic and the key of the entry that the player has just paid for by watching a commercial.</summary>
    protected string[] Watched => storedData is popupOriginPacket { passedData: string[] pair } ? pair : [];
    /// <summary>The subject of the button that opened this list, so that its entry can be shown.</summary>
    protected object? scrollTo => (storedData as popupAutoScrollPacket)?.scrollTo;

    private bool IsAsking => Children.Any(child => child is ConfirmationPanel);

    protected static string Text(string key) => TextLibrary.showText(key);

    public override void Start()
    {
        base.Start();
        frame.BackButton.OnClick(backToMenu);
        foreach (var entry in Entries) AddRow(entry);
        foreach (var row in PricedRows.Where(row => scrollTo != null && scrollTo.Equals(row.Entry.Subject)).Reverse()) Point(row);
        if (PricedRows.FirstOrDefault(row => Watched.SequenceEqual([row.Entry.Topic, row.Entry.Key])) is { } paid) Show(paid);
    }

    /// <summary>A click instead of the usual sound, because the player only turns a page of the same app.</summary>
    internal override void PlayOpenSound() => soundLibrary.playSound(soundEnum.click01);

    protected void Point(HintRow row)
    {
        hints.Point(row);
        if (Interface.ShowsFocus) TakeFocus(row.Choice);
    }

    /// <summary>Called when the player has paid with coupons, or when the entry is free.</summary>
    protected virtual void hintBought(HintItemButton row) => Show(row);

    protected virtual void onRewardedButtonClicked(HintEntry entry) => watchRewardedAd(entry);

    protected void watchRewardedAd(HintEntry entry)
    {
        if (!adTool.CheckForInternetConnection())
        {
            _gamebase.summonNotice(Text("tX_cannotLoadRewardedAd"));
            return;
        }
        GameData.passedData = new rewardedAdPacket(
            RewardAdType.RewardAd_Hint, _gamebase.GetSceneName(), _gamebase.PlayerPlace, Direction.front,
            rewardedAdPacket.Hint, amount: 0, timeNeeded: 0, null, "")
        {
            hapeIndex = [entry.Topic, entry.Key],
        };
        _gamebase.instantlyGoToScene(nameof(sceneName.breakScene));
    }

    /// <summary>Goes back from the list to the topics.</summary>
    protected virtual void Leave()
    {
        soundLibrary.playSound(soundEnum.electronicClose);
        _popupmanager.InstantiatePopup(popupName.hapeHint);
    }

    private void AddRow(HintEntry entry)
    {
        HintItemButton row = null!;
        row = hints.Rows.Add(new HintItemButton(hints.Rows.RowWidth, entry, () => Watch(row), () => useCoupons(row)));
    }

    private void Watch(HintItemButton row)
    {
        if (IsAsking) return;
        soundLibrary.playSound(soundEnum.click01);
        if (row.IsFree) hintBought(row);
        else onRewardedButtonClicked(row.Entry);
    }

    private void useCoupons(HintItemButton row)
    {
        if (IsAsking) return;
        soundLibrary.playSound(soundEnum.click01);
        var panel = Add(new couponPanelConfirmation());
        panel.frame.Heading = row.Entry.Name;
        panel.initializeCouponPanelConfirmation(row, Coupons, hintBought, Enum.Parse<popupName>(Name), "tX_buyHintWithCoupon");
    }

    private void Show(HintItemButton row)
    {
        opened = row;
        hints.ShowAnswer(row.Entry.Name);
        row.Entry.Write(new(hints.Answer));
    }

    private void backToMenu()
    {
        if (!hints.ShowsAnswer)
        {
            if (GameData.workLeft != null && (scrollTo != null || Watched.Length > 0)) closeMenu();
            else Leave();
            return;
        }
        soundLibrary.playSound(soundEnum.close);
        hints.HideAnswer();
        if (Interface.ShowsFocus) TakeFocus(opened!.Choice);
    }
}
