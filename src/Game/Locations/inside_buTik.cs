namespace CoreGame.Locations;

/// <summary>In the boutique the wife waits with the child while the player chooses her clothes.</summary>
public sealed class inside_buTik : localScriptBase
{
    public bool wifeIsInLocation { get; private set; }

    private static bool ChildIsAtSchool => GameData.CHILD_SCHOOL_STATUS && !GameData.CHILD_SKIPPING_SCHOOL_STATUS
        && GameData.DAY <= (int)dayEnum.Friday && OpeningHours.IsOpen(nameof(sceneName.inside_kelasSD));

    /// <summary>The longer version is for the first time, when the player's wife has to be sent for.</summary>
    public override string Fitting => wifeIsInLocation ? "tryClothingShort" : "tryClothing";

    /// <summary>Brings the wife and the child, after she has tried something on.</summary>
    public override void Help(SpecialCutsceneActionEnum action) => summonWifeAndChild();

    public void summonWifeAndChild()
    {
        if (GameData.MARRIED < 1 || GameData.WIFE_ID < 0 || wifeIsInLocation) return;
        wifeIsInLocation = true;
        var wife = NPCPlacer.instantiateNPC(new(GameData.Wife, File.Points["wife"], Direction.front));
        var talks = JsonConvertionHelper.GetExtraDialogesFromResource(Scene.Name, wife.Name)?.NPCDialogue ?? [];
        wife.Get<NPCInteraction>()!.SetConversations(talks.Select(talk => Talk.Of(talk.dialogueScript)));
        if (Stroller.IsNeeded) Stroller.Put(Scene, File.Points["child"]);
        else if (Stroller.HasChild && !ChildIsAtSchool && NPCDataLibrary.getChildData() is { } child)
            ChildPlacer.Summon(Scene, child.gameObj, File.Points["child"], Direction.back);
    }
}
