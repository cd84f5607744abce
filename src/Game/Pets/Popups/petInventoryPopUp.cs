/*
 * Shows the pet's bag and the player's, and turns taps and drops into calls of Move, which leaves
 * the work to PetBag. A target of -1 puts the thing behind the last one, while a real place makes
 * the two things change places. frame stays null when processStoredData shows a message instead of
 * the bags, and the redrawing code tests for that.
 */
namespace CoreGame;

/// <summary>The bag on a pet's back above the player's own. A tap takes a thing to the other one; dragged things change places.</summary>
[Popup(popupName.petInventory)]
public sealed class petInventoryPopUp() : InventoryPopup(GameData.BACKPACK_SLOT <= 10 ? StoredItem.Width : 100)
{
    private const int PlacesInARow = 5;
    private readonly List<Place> petItemSlots = [];
    private StorageFrame? frame;
    private petData _selectedPet = null!;
    /// <summary>
    /// The tile last described, so that Update redraws the card only when the pointer reaches
    /// another one.
    /// </summary>
    private ItemTile? told;
    /// <summary>
    /// The place in the pet's bag where a drag began, or -1 when no drag started there.
    /// </summary>
    private int draggedFromPet = -1;

    public override void processStoredData(object? storedData)
    {
        var walking = PetSystem.WalkingPet;
        // When no big pet is recorded yet, a big pet on the walk is entered before the checks.
        if (GameData.currentBigPetAlias == petAlias.none && walking is { petType: petType.big })
            GameData.currentBigPetAlias = walking.alias;
        // Another walking pet that can carry things keeps this one's bag from being opened.
        if (storedData is not petData pet) showInfo("tX_petItem_cannotDetectPet");
        else if (walking != null && walking != pet && NPCDataLibrary.checkPetAbility(walking.alias, petAbilityType.carryingItem))
            showInfo("tX_petItem_bagIsInAnotherPet");
        else Show(pet);
    }

    public override void updateInventory()
    {
        if (frame == null) return;
        base.updateInventory();
        // Slots that come back from the arranging are named to the player in a notice.
        if (itemLibrary.arrangePetInventory(_selectedPet) is { Length: > 0 } left)
            _gamebase._noticeManager.instantiateNotice("selfnotice", TextLibrary.showText("tX_petBagTooSmall",
                TextDisplayHelper.List(left.Select(slot => itemLibrary.GetItemName((ItemEnum)slot.Item)))));
        foreach (var place in petItemSlots) place.Show(_selectedPet);
        frame.Title = $"{TextDisplayHelper.DisplayUIText(UITextDisplay.PETSTORAGE)} "
            + $"{itemLibrary.countPetInventoryItem()}/{petItemSlots.Count}";
        frame.Heading.Text = BagTitle;
        // Called even if the pointer has not moved, because the same tile may now hold something
        // else.
        Describe(Pointed(frame));
    }

    public override void onIconClick(InventoryItemBase item, int inventoryIndex, int amount) => Move(false, inventoryIndex, true, -1);

    public override void swapInventory(int targetIndex) => swapPlayerAndPetInventory(targetIndex, false);

    public override void clearData()
    {
        base.clearData();
        // Left set, this would make the next drag from the player's bag count as one from the
        // pet's.
        draggedFromPet = -1;
    }

    protected override void Update()
    {
        base.Update();
        if (frame != null && Pointed(frame) is var now && now != told) Describe(now);
    }

    private void showInfo(string textKey) => AddMessage().Text = TextLibrary.showText(textKey);

    private void Show(petData pet)
    {
        (_selectedPet, frame) = (pet, AddClosable(new StorageFrame(itemParent)));
        frame.Shelf.Clear();
        frame.Shelf.Add(new PetCard(new(400, 500)) { Position = new(-330, 0) }).Show(pet);
        var grid = frame.Shelf.Add(new Column { Position = new(200, 0) });
        // Splits the places into rows of 5, so a limit of 12 gives rows of 5, 5 and 2.
        foreach (var numbers in Enumerable.Range(0, itemLibrary.getPetInventoryLimit(pet)).Chunk(PlacesInARow))
        {
            var row = grid.Add(new Row());
            petItemSlots.AddRange(numbers.Select(number => row.Add(NewPlace(number))));
        }
        // Drops are accepted only during a drag, whether it began in the pet's bag or the
        // player's.
        foreach (var target in itemSlots.Concat<Widget>([frame.Shelf, frame.Tray, .. petItemSlots]))
            target.Accepts = _ => draggedFromPet >= 0 || dragItemExist();
        frame.Shelf.Received += _ => swapPlayerAndPetInventory(-1, true);
        frame.Tray.Received += _ => swapPlayerAndPetInventory(-1, false);
    }

    private Place NewPlace(int number)
    {
        var place = new Place(number);
        // Index is read at the moment of the tap, and is -1 on an empty place, which Move ignores.
        place.Clicked += () => Move(true, place.Index, false, -1);
        place.DragStarted += () => draggedFromPet = number;
        // On an empty place Index is -1, so the thing goes behind the last one and leaves no gap.
        place.Received += _ => swapPlayerAndPetInventory(place.Index, true);
        place.DragEnded += _ => clearData();
        return place;
    }

    /// <summary>
    /// The pet's bag comes first as the source: with draggedFromPet at 3 the thing leaves its place
    /// 3, and with -1 it leaves the player's inventoryDragIndex.
    /// </summary>
    private void swapPlayerAndPetInventory(int targetIndex, bool targetIsFromPetInventory) =>
        Move(draggedFromPet >= 0, draggedFromPet >= 0 ? draggedFromPet : inventoryDragIndex, targetIsFromPetInventory, targetIndex);

    private void Move(bool fromPet, int fromPlace, bool toPet, int toPlace)
    {
        if (fromPlace < 0) return;
        // The move happens inside this call, and its result picks the sound. The dragged picture
        // is removed either way.
        soundLibrary.playSound(PetBag.Move(_selectedPet, fromPet, fromPlace, toPet, toPlace) ? soundEnum.itemDrop : soundEnum.zonk);
        removeDragItem();
    }

    private void Describe(ItemTile? tile)
    {
        told = tile;
        // Things in a cold bag are shown without days left, and with no tile the card explains the
        // bag itself.
        if (tile != null) frame!.Card.Show(tile.Item!, tile.IsCold ? null : tile.DaysLeft);
        else frame!.Card.Explain(Picture.Load($"art/items/{ItemEnum.tasHewan}.svg"), TextLibrary.showText("tX_petBagInfo"));
    }

    private sealed class Place(int number) : ItemTile(StoredItem.Width)
    {
        /// <summary>The number of the place; -1 while it is empty.</summary>
        public int Index => Item == null ? -1 : number;
        public override bool IsCold => Spoilage.IsPetBagCold;

        public void Show(petData pet) =>
            Show(itemLibrary.getPetInventoryItem(number, pet), GameData.PetBackpack[number]);
    }
}
