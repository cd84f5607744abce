namespace CoreGame;

/// <summary>A group of things that give their results in a fixed order, so that the right key is always in the last hole.</summary>
public sealed class HO_OrderInteractive(InteractiveColletion[] turns)
{
    private int used;

    public static void Join(HO_Manager game, InteractiveColletion[] turns)
    {
        var group = new HO_OrderInteractive(turns);
        foreach (var turn in turns) game.Thing(turn.interactive).onSuccesDropItem = group.OnInteractive;
    }

    /// <summary>Gives the thing the result of the next turn. Each thing takes its clue only once, so the turns are enough.</summary>
    private void OnInteractive(HO_Interactive member)
    {
        var turn = turns[used++];
        (member.ResultDrag, member.AfterDragDialogue) = (turn.resultDrag, turn.afterDragDialogue);
    }
}
