namespace CoreGame;

/// <summary>One place to search, as assets/investigations tells it. All dialogues are lists of text keys.</summary>
public sealed class Investigation(ContentRecord record)
{
    public readonly HiddenObjectName investigationName = record.One("name", HiddenObjectName.None);
    /// <summary>True when hints are free and a hand shows where to ask for them.</summary>
    public readonly bool isTutorial = record.Flag("isTutorial");
    public readonly HO_ItemID[] belt = record.Many<HO_ItemID>("belt");
    public readonly string[] startGameDialogue = record.Words("startGameDialogue");
    public readonly SearchedThing[] things = [.. record.Records("things").Select(SearchedThing.Read)];

    public readonly InteractiveColletion[] interactiveColletion = [.. record.Records("interactiveColletion").Select(turn =>
        new InteractiveColletion(turn.Text("interactive"), turn.Many<HO_ItemID>("resultDrag"), turn.Words("afterDragDialogue")))];

    public readonly HintKey[] hintKeys = [.. record.Records("hintKeys").Select(hint => new HintKey(
        hint.One("type", HO_InteractType.HiddenClicks), hint.Text("interactObject"), hint.One("recipe", HO_ItemID.None)))];

    public readonly OutsideArea[] outsideAreas = [.. record.Records("outsideAreas").Select(area =>
        new OutsideArea(Rect.Around(area.Point("at"), area.Point("size")), area.Words("onEnterDialogue")))];
}

/// <summary>One turn of a group of things. The group gives its results in a fixed order, whichever thing the player uses first.</summary>
public sealed record InteractiveColletion(string interactive, HO_ItemID[] resultDrag, string[] afterDragDialogue);

/// <summary>A step towards the end that a hint can show: the name of a thing, or what a recipe makes.</summary>
public sealed record HintKey(HO_InteractType type, string interactObject, HO_ItemID recipe);

/// <summary>An area in which the player says that he is leaving the search.</summary>
public sealed record OutsideArea(Rect Box, string[] onEnterDialogue);
