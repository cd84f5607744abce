namespace CoreGame;

/// <summary>Shows one after the other the things that were found in a heap of rubbish.</summary>
[Popup(popupName.scavengingReward)]
public sealed class scavengingPopup : RewardPopup
{
    /// <summary>How long clicks are ignored, so that a double click does not skip the next find.</summary>
    private const float ReadSeconds = 0.25f;
    private Queue<InventoryItemBase> inventoryItems = [];
    private double shownAt;

    public scavengingPopup()
    {
        OKButton.Clicked += OKbuttonFunction;
        Back += closeMenu;
    }

    /// <summary>Gives the things to the player here and not in `Start`: the heap is used up already, and he must not lose them if the
    /// day ends in this frame.</summary>
    public override void processStoredData(object? storedData)
    {
        base.processStoredData(storedData);
        inventoryItems = new(new Finds(_gamebase.GetSceneName()).generateItem());
        foreach (var item in inventoryItems) Grant(new(item), 1);
        showItem();
    }

    public override void closeMenu()
    {
        if (!IsAlive) return;
        base.closeMenu();
        var luck = Skill.Of(skillType.luck)!;
        if (!luck.IsTired && App.Random.NextDouble() > 0.5 && luck.Practise())
        {
            effectGenerator.generateEffectFromPlayer($"{TextLibrary.showText("tX_luck")} +1");
            DataLoader.ReviewExperience(0.25f);
        }
        if (luck.IsTired) effectGenerator.generateEffectFromPlayer(TextLibrary.showText("tX_luckLimit"), 0.25f);
    }

    private void showItem()
    {
        var item = inventoryItems.Dequeue();
        var isTrash = (ItemEnum)item.libraryIndex is (>= ItemEnum.SampahKaleng and <= ItemEnum.SandalJepitBekas)
            or (>= ItemEnum.BekasApel and <= ItemEnum.Sedotan);
        Show(new(item), isTrash ? soundEnum.zonk : soundEnum.success);
        shownAt = App.Time.Seconds;
    }

    private void OKbuttonFunction()
    {
        if (App.Time.Seconds - shownAt < ReadSeconds) return;
        if (inventoryItems.Count == 0) closeMenu();
        else showItem();
    }
}
