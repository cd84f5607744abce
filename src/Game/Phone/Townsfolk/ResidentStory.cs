namespace CoreGame;

/// <summary>One of a resident's stories in the town book: what happened or, if the player has not seen it, what it takes.</summary>
public sealed record ResidentStory(CutScene Scene)
{
    private const int FirstRomance = 6;

    public bool IsDone => GameData.Seen(Scene.cutsceneFor) != 0;

    public string Text => (IsDone, Scene.heartRequirement) switch
    {
        (true, _) => Spoken(Scene.statusDescription),
        (_, FirstRomance) when !HasTimeForTwo => TextLibrary.showText("tX_info_unlockRomance6"),
        (_, > FirstRomance) when !HasTimeForTwo || GameData.CHILD_GROWTHLEVEL < GameData.MAXCHILD_GROWTHLEVEL =>
            TextLibrary.showText("tX_info_unlockRomance7"),
        _ => Spoken(Scene.cutsceneInfo),
    };

    private static bool HasTimeForTwo => GameData.WIFE_HASBABY && unlockableBuilding.IsBuilt(villageBuildings.daycare);

    /// <summary>The stories of a resident. For the wife, courting stories that the player has missed are left out, and those of the
    /// marriage follow.</summary>
    public static IEnumerable<ResidentStory> Of(NPCData resident)
    {
        var courting = Find(resident.cutscenes.Select(title => title.ToString()));
        return !StoryFacts.IsWife(resident.alias) ? courting
            : courting.Where(story => story.IsDone)
                .Concat(Find([$"HoneyMoon_{resident.alias}", $"Romance01_{resident.alias}", $"Romance02_{resident.alias}"]));
    }

    private static IEnumerable<ResidentStory> Find(IEnumerable<string> names) =>
        names.Select(CutsceneLibrary.GetCustsceneFromList).OfType<CutScene>().Select(scene => new ResidentStory(scene));

    private static string Spoken(string[] text) => TextDisplayHelper.replacePlaceholderText(TextLibrary.showText(text));
}
