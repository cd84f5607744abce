namespace CoreGame;

/// <summary>Lets the player say that he is leaving the search. He may walk on all the same.</summary>
public sealed class HO_OutsideArea(OutsideArea area, HO_Manager game) : Component
{
    private bool wasInside;

    public override void Frame()
    {
        if (!game.IsInPlay) return;
        var isInside = area.Box.Contains(game.Player!.Entity.WorldPosition);
        if (isInside && !wasInside) game.Popup.Say(area.onEnterDialogue);
        wasInside = isInside;
    }
}
