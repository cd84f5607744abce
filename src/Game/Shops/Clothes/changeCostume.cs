/*
 * Builds the grid once in Start and hands selectCostume to its buttons. A choice is written to
 * GameData, where the buttons read it back in their own Update, so the grid needs no refill. While
 * the clothing tutorial runs, a hint and a report to the tutorial take the place of the opening
 * tween.
 */
namespace CoreGame;

/// <summary>The phone's wardrobe: all clothes there are, the player's own first. A click puts them on.</summary>
[Popup(popupName.hapeCostume)]
public sealed class changeCostume() : hapeMenuBase(new(TextLibrary.showText("tX_app_clothes")))
{
    public override void Start()
    {
        base.Start();
        var grid = frame.Page.Add(new PageGrid(4, 2, costumeButton.Cell) { Name = "costumes", Position = new(0, 48) });
        frame.Page.Add(new PageArrows(grid, 545) { Position = grid.Position });
        // False sorts before true, so owned clothes come first; the sort is stable and keeps the
        // library's order within both groups.
        foreach (var clothes in CostumeLibrary.instance.ReferenceCostumeList.OrderBy(one => GameData.OWNED_COSTUME[one.libraryIndex] < 1))
            grid.Add(new costumeButton(clothes, selectCostume));
        if (tutorialManager.IsRunning(tutorialEnum.clothingTutorial))
        {
            frame.Page.Add(new Label(TextLibrary.showText("tX_clickCostumeAvail"), Style.Text.Centered)
            {
                Size = new(1000, 48), Position = new(0, -334),
            });
            tutorialManager.ReportPacket();
        }
        else grid.showStartTween();
        addBreakMarker();
    }

    private void selectCostume(int costumeIndex)
    {
        (GameData.CURRENT_COSTUME, GameData.CURRENT_COSTUME_ONTRY) = (costumeIndex, -1);
        // Comes after both fields are set. Without a player object only the stored choice changes.
        _gamebase.playerObject?.Get<MoveAndAnimateCharacter>()?.ChangeCostume();
    }
}
