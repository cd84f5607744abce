namespace CoreGame;

/// <summary>A thing to search or to use a clue on. It glitters below the sign of a lens until the player has looked at it. Then a
/// question mark shows if it wants a clue.</summary>
public sealed class HO_Interactive(SearchedThing thing, HO_Manager game) : interactiveObject(new(thing.Name))
{
    private const string NothingMore = "tX_nothingInteractHiddenObject";
    private const float LensWithin = 9, Low = 1.1f;
    private Glitter glitter = null!;
    private Entity lens = null!, question = null!, hintEffect = null!;
    private bool hasGetHidden, hasGetDrag;

    public SearchedThing Data => thing;
    public HO_ItemID[] ResultDrag { get; set; } = thing.resultDrag;
    public string[] AfterDragDialogue { get; set; } = thing.afterDragDialogue;
    /// <summary>Called when the thing takes its clue, before `ResultDrag` and `AfterDragDialogue` are read.</summary>
    public Action<HO_Interactive>? onSuccesDropItem { get; set; }
    public bool IsKnown => !glitter.Enabled;
    /// <summary>The way from the foot of the thing to its middle.</summary>
    public Vector2 Middle => new(0, thing.Size.Y / 2);

    protected override Rect Shape => Rect.Around(Position + Middle, thing.Size);
    /// <summary>The player stands beside a low thing, because he would hide it by standing in front of it.</summary>
    protected override Vector2 StandsAt => thing.Size.Y <= Low ? new(-thing.Size.X / 2 - 0.4f, -0.1f) : base.StandsAt;
    protected override bool WorksWithoutPower => true;
    private bool WantsAClue => thing.dragItems != HO_ItemID.None && !hasGetDrag;

    public override void Created()
    {
        base.Created();
        if (thing.put.Length > 0) Entity.Dress(thing.put);
        glitter = Entity.Add(new Glitter { Height = Math.Max(0, Middle.Y - 0.5f) });
        lens = AddSign(new(Picture.Load(HO_Library.GetItemData(HO_ItemID.KacaPembesar).icon), bobs: true) { ShownWithin = LensWithin });
        (question, hintEffect) = (AddSign(new(Icons.Get("question"), bobs: true)), AddSign(new(Icons.Get("pointer"), bobs: true)));
        SetActiveHint(false);
    }

    public void SetActiveHint(bool active) =>
        (hintEffect.Active, lens.Active, question.Active) = (active, !active && !IsKnown, !active && IsKnown && WantsAClue);

    public override void interactWithBuilding()
    {
        glitter.Enabled = false;
        SetActiveHint(hintEffect.Active);
        if (hasGetDrag) game.Popup.Say(thing.afterDragNormalDialogue is [] ? [NothingMore] : thing.afterDragNormalDialogue);
        else if (thing.hiddenItems is []) Describe();
        else if (hasGetHidden) game.Popup.Say([NothingMore]);
        else Search();
    }

    public void DropItem(HO_ItemID item)
    {
        if (WantsAClue && item == thing.dragItems) Take(item);
        else if (!hasGetDrag && thing.wrongDragDialogue.ElementAtOrDefault(Array.IndexOf(thing.wrongDragItems, item)) is { } refusal)
            game.Popup.Say([refusal]);
        else game.Popup.Refuse(item);
    }

    private void Describe()
    {
        var lines = Array.ConvertAll(thing.normalDialogue, key => TextLibrary.showText(key, thing.subject));
        if (game.Hint.HintIsRunning && lines.Length > 0 && thing.hintForDragDialogue is [var clue, ..])
            lines[^1] += "\n" + TextLibrary.showText(clue);
        game.Popup.ShowConversation(lines);
    }

    private void Search()
    {
        hasGetHidden = true;
        var lines = thing.afterTakeHiddenDialogue;
        // Each half of the name tag has two lines: one for when it is found first, and one for when it is found second
        if (OtherHalf is { } other && lines is [var first, var second]) lines = [game.CheckBackpack(other) ? second : first];
        soundLibrary.playSound(soundEnum.itemPickup);
        Complete(HO_InteractType.HiddenClicks, thing.showObjectAfterTakeHidden, thing.hideObjectAfterTakeHidden);
        game.Popup.ShowReward(thing.hiddenItems, lines, game.CheckFinish(thing.hiddenItems, HO_InteractType.HiddenClicks));
    }

    private HO_ItemID? OtherHalf => thing.hiddenItems.Contains(HO_ItemID.RobekanNameTag1) ? HO_ItemID.RobekanNameTag2
        : thing.hiddenItems.Contains(HO_ItemID.RobekanNameTag2) ? HO_ItemID.RobekanNameTag1 : null;

    private void Take(HO_ItemID item)
    {
        (hasGetDrag, glitter.Enabled) = (true, false);
        onSuccesDropItem?.Invoke(this);
        if (!thing.dontRemoveItemAfterDrag) game.RemoveBackpackItem(item);
        soundLibrary.playSound(soundEnum.itemDrop);
        Complete(HO_InteractType.Drag, thing.showObjectAfterDrag, thing.hideObjectAfterDrag);
        var finish = game.CheckFinish([item], HO_InteractType.Drag);
        if (finish != null || ResultDrag is []) game.Popup.Say(AfterDragDialogue, finish);
        else game.Popup.ShowReward(ResultDrag, AfterDragDialogue, null);
    }

    private void Complete(HO_InteractType step, string[] shown, string[] hidden)
    {
        SetActiveHint(false);
        game.Hint.MarkComplete(new(step, thing.Name, HO_ItemID.None));
        foreach (var name in hidden) game.Thing(name).Entity.Active = false;
        foreach (var name in shown) game.Thing(name).Entity.Active = true;
    }

    private Entity AddSign(Sign sign) => Scene.Add("sign", new(0, thing.Size.Y + 0.3f), parent: Entity).Add(sign).Entity;
}
