namespace CoreGame;

/// <summary>The cupboard at home. In the first days the player learns here to put something in and to take the letters out.</summary>
[Popup(popupName.cupboard, Caption = "UIX_STORAGE")]
public sealed class cupboardPopUp : StoragePopup
{
    protected override ItemStore Store => ItemStore.Cupboard;

    public override void Start()
    {
        base.Start();
        if (!BagLessons.GoesOn(LetterStep.OpenCupboard)) return;
        closeButton!.Enabled = frame.Grid.CanSwipe = false;
        TurnToLetters();
    }

    protected override void PutIn(int place)
    {
        if (BagLessons.Letter is LetterStep.TakeLetter or LetterStep.CloseCupboard) return;
        base.PutIn(place);
        // The new item may have moved the letters to another page
        if (BagLessons.Letter == LetterStep.PutIn) TurnToLetters();
        BagLessons.GoesOn(LetterStep.PutIn);
    }

    protected override bool TakeOut(InventoryItemBase item)
    {
        var isWanted = BagLessons.Letter switch
        {
            LetterStep.PutIn or LetterStep.CloseCupboard => false,
            LetterStep.TakeLetter => IsLetter(item),
            _ => true,
        };
        if (!isWanted || !base.TakeOut(item)) return false;
        if (BagLessons.GoesOn(LetterStep.TakeLetter)) closeButton!.Enabled = true;
        return true;
    }

    private void TurnToLetters() => frame.Grid.GoTo(Store.Items.TakeWhile(item => !IsLetter(item)).Count() / frame.Grid.PerPage);

    private static bool IsLetter(InventoryItemBase item) => item.libraryIndex == (int)ItemEnum.SuratWarga;
}
