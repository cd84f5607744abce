namespace CoreGame;

/// <summary>What every kind of lesson can show and say in the open scene. Hints last until the next step.</summary>
public abstract class Teacher
{
    protected static readonly Vector2 AtTheEndOfAnAnswer = new(250, 0);

    /// <summary>The name by which it was started.</summary>
    public tutorialEnum Name { get; internal set; }

    protected static gameBase Stage => gameBase.instance!;
    protected static tutorialManager Manager => tutorialManager.instance!;

    protected static string Text(string key, string first = "", string second = "") => TextLibrary.showText(key, first, second);

    /// <summary>A hand that taps on something in the world or in the interface.</summary>
    protected static void PointAt(Spot spot) => Manager.Hints.AddForStep(new tapIndicator(spot));

    /// <summary>Hands on the row of an item in a shop and on the answer that confirms it, each as soon as it is in front.</summary>
    protected static void PointAtGoods(ItemEnum item)
    {
        var name = itemLibrary.GetItemName(item);
        PointAt(Spot.InPopup<vendorButton>(row => row.Name == name, new(120, -44)));
        PointAt(Spot.InPopup<Button>(answer => answer.Name == "yes" && Stage.PopUpObject is BuyMenu, new(-118, -32)));
    }

    /// <summary>Like `PointAtGoods`, but the first hand points at the clerk's offer to sell.</summary>
    protected static void PointAtShop(popupName shop, ItemEnum item)
    {
        PointAt(Spot.InPopup<NPCOptionButton>(option => option.LeadsTo == shop, AtTheEndOfAnAnswer));
        PointAtGoods(item);
    }

    /// <summary>A hand that carries an item from one spot to another, again and again.</summary>
    protected static void ShowDrag(Spot from, Spot to) => Manager.Hints.AddForStep(new dragIndicator(from, to));

    /// <summary>An instruction for this step alone. Popups hide it.</summary>
    protected static void SpawnInstruction(string text, bool top = false) =>
        Manager.Hints.AddForStep(new tutorialInstruction(top)).changeText(text);

    /// <summary>A box that types its text, in front of the open popup.</summary>
    protected static void SpawnConversationBox(string text) => Manager.Hints.AddForStep(new ConversationBox()).SetText(text);

    /// <summary>Waits until the player drags an item onto somebody. He gets the item if he has none, and is put near enough to see the
    /// receiver.</summary>
    protected static void AskFor(ItemEnum item, Entity receiver, string textKey, Action<InventoryItemBase, int> take)
    {
        Provide(item);
        if (Stage.playerObject is { } player && Vector2.Distance(player.WorldPosition, receiver.WorldPosition) > KeyDrag.Reach
            && !Stage.Scene.Camera.View.Grow(-2).Contains(receiver.WorldPosition))
            player.WorldPosition = receiver.Get<ITappable>()?.GetEntryPoint() ?? player.WorldPosition;
        SpawnInstruction(WithKeys(textKey, item), top: true);
        ShowDrag(Spot.OfItem(item), Spot.Of(receiver, Handover.Chest));
        Manager.Handover = new(item, receiver, take);
        When(() => !itemLibrary.checkBackpackItem(item), () =>
        {
            Manager.clearObjectives();
            AskFor(item, receiver, textKey, take);
        });
    }

    /// <summary>An instruction to drag, and how the keyboard does it.</summary>
    protected static string WithKeys(string textKey, ItemEnum item) =>
        $"{Text(textKey)}\n<color=blue>{Text("tX_lesson_dragByKeys", $"{(itemLibrary.GetIndexBackpack(item) + 1) % beltItemUI.Keys}")}</color>";

    /// <summary>Puts the item into the bag, where a number key reaches it. It comes from the cupboard, or else is a new one.</summary>
    protected static void Provide(ItemEnum name)
    {
        var item = itemLibrary.Get(name);
        if (!itemLibrary.checkBackpackItem(name))
        {
            MakeRoomInTheBag();
            if (ItemStore.Cupboard.Count(item) == 0 || !ItemStore.Cupboard.Take(item)) DataLoader.addItem(item);
        }
        var bag = GameData.Backpack;
        if (itemLibrary.GetIndexBackpack(name) is >= beltItemUI.Keys and var place) (bag[0], bag[place]) = (bag[place], bag[0]);
    }

    protected static void MakeRoomInTheBag()
    {
        if (itemLibrary.getAvailableBackpackSlotIndex() < 0) ItemStore.Cupboard.Put(0);
    }

    /// <summary>Runs `then` as soon as `isReached` is true, but only until the next step.</summary>
    protected static void When(Func<bool> isReached, Action then) => Manager.Goal = (isReached, then);

    /// <summary>The player knows the resident from now on.</summary>
    protected static NPCData Introduce(NPCAlias alias)
    {
        var resident = NPCDataLibrary.getCharacter(alias)!;
        resident.friendshipStatus = 1;
        return resident;
    }

    /// <summary>The opening's cutscenes count as seen, from the first to this one.</summary>
    protected static void SeeUpTo(cutsceneTitleEnum title) => Array.Fill(GameData.EVENT_COMPLETED, 1, 0, (int)title + 1);

    /// <summary>Rewards the player with sparks and a sound for what he has done.</summary>
    protected static void Praise(bool isLast)
    {
        Manager.Hints.Burst();
        soundLibrary.playSound(isLast ? soundEnum.success : soundEnum.bubblePops);
    }

    /// <summary>Sets marks in `GameData.TUTORIAL_COMPLETED`, whose places are not always those of the lessons' names.</summary>
    protected static void Complete(params ReadOnlySpan<int> places)
    {
        foreach (var place in places) GameData.TUTORIAL_COMPLETED[place] = 1;
    }
}
