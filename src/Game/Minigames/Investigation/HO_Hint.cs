namespace CoreGame;

/// <summary>Leads the player to the first step that is still to be done. A hint runs until he has done any step.</summary>
public sealed class HO_Hint(HO_Manager game) : Component
{
    private const float GlowsAfter = 10, GlowsFor = 5;
    /// <summary>Within this distance the hand disappears, since the sign over the thing is enough.</summary>
    private static readonly Vector2 arrived = new(5, 2);
    private readonly List<HintKey> open = [.. game.Place.hintKeys];
    private HintLayer hands = null!;
    private HO_Interactive? pointedAt;
    private double glowsAt = double.MaxValue;

    public HintKey? Running { get; private set; }
    public bool HintIsRunning => Running != null;
    public bool HasMore => open.Count > 0;
    /// <summary>True while the hint button glows. It does so once, when nothing has happened for a while.</summary>
    public bool Glows => App.Time.Seconds - glowsAt is >= 0 and < GlowsFor;

    public override void Created() => hands = game.Canvas.Add(new HintLayer(game.Stage));

    /// <summary>Draws attention to the hint button, at the start and after every find.</summary>
    public void Offer()
    {
        if (game.IsTutorial) game.WaitsForHint = HasMore && !HintIsRunning;
        else if (!HintIsRunning) glowsAt = App.Time.Seconds + GlowsAfter;
    }

    public void StopHintEffect() => (glowsAt, game.WaitsForHint) = (double.MaxValue, false);

    public void FindHint()
    {
        if (HintIsRunning || !HasMore) return;
        Running = open[0];
        if (Running.type == HO_InteractType.Combine)
        {
            Repeat();
            return;
        }
        pointedAt = game.Thing(Running.interactObject);
        pointedAt.SetActiveHint(true);
        hands.AddForStep(new tapIndicator(Spot.Of(pointedAt.Entity, pointedAt.Middle)));
    }

    /// <summary>Shows the running hint again, for nothing.</summary>
    public void Repeat()
    {
        if (Array.Find(HO_Library.RecipeData, recipe => recipe.Item == Running!.recipe) is { CombineItems: [var one, var other] } found)
            game.Popup.ShowConversation([TextLibrary.showText("tX_combineHiddenObject", NameOf(one), NameOf(other), NameOf(found.Item))]);
        else game.Popup.Say(["tX_hintHiddengObjectIsRunning"]);
    }

    public void MarkComplete(HintKey step)
    {
        open.Remove(step);
        Running = null;
        RemoveHand();
        StopHintEffect();
    }

    /// <summary>Sends the player to the thing that the hand points at. False when there is no hand, or when something new is within
    /// reach.</summary>
    public bool Follow()
    {
        if (pointedAt == null || game.Stage.Aim.ThingInReach() is HO_Interactive { IsKnown: false }) return false;
        game.Stage.Aim.GoAndUse(pointedAt);
        return true;
    }

    public override void Frame()
    {
        if (pointedAt == null) return;
        var way = Vector2.Abs(pointedAt.Entity.WorldPosition - game.Player!.Entity.WorldPosition);
        if (way.X <= arrived.X && way.Y <= arrived.Y) RemoveHand();
    }

    private static string NameOf(HO_ItemID item) => HO_Library.GetItemData(item).Name;

    private void RemoveHand()
    {
        hands.ClearStep();
        pointedAt = null;
    }
}
