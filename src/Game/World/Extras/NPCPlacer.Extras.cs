namespace CoreGame;

/// <summary>Puts the extras, such as shopkeepers, at their places.</summary>
public static partial class NPCPlacer
{
    /// <summary>Runs after the residents have been placed, because some extras only stand in for them.</summary>
    public static void generateExtraNPC()
    {
        if (App.Scenes.Current is not { } scene) return;
        ReopenRequests();
        PlaceExtras(scene, JsonConvertionHelper.GetExtraNPCfromResource(scene.Name));
        if (!StoryFacts.IsLeaderCelebrated) Visitors.Come(scene);
    }

    internal static void PlaceExtras(Scene scene, IEnumerable<extraNPC> extras)
    {
        foreach (var extra in extras.Where(extra => extra.isActive && ExtraOccasions.IsInvited(extra.name)))
            if (FamilyAmongExtras.InPlaceOf(extra, scene.Name) is { } family) PlaceExtras(scene, family);
            else if (ExtraPresence.IsDue(extra, scene.Name)) instantiateExtraNPC(extra, scene);
    }

    /// <summary>True when the condition of this name holds, and for a name without a condition.</summary>
    public static bool extraNPCSummonCheck(string IDtoCheck) => RecordRules.ConditionOf(IDtoCheck)?.IsTrue() ?? true;

    internal static bool IsInScene(NPCAlias resident) => App.Scenes.Current?.Find($"/characters/{resident}") != null;

    public static NPCInteraction instantiateExtraNPC(extraNPC extra, Scene scene)
    {
        var entity = scene.Add(extra.name, extra.tileLocation, "extraNPC", scene.Reach("/characters"));
        var interaction = BringToLife(entity, LookOf(extra), extra.direction);
        interaction.TakeRole(extra);
        if (extra.name == nameof(NPCAlias.Julia)) Visitors.MeetJulia(interaction, scene);
        NPCPortraitLibrary.PrepareAsset(interaction.SpeakerName);
        return interaction;
    }

    private static string LookOf(extraNPC extra) => extra.characterObject switch
    {
        extraNPC.Wife => NPCPortraitLibrary.LookOf(nameof(portraitOption.Wife)),
        // A baby cannot stand, so it is shown in its stroller
        extraNPC.Child when NPCDataLibrary.ChildStage == growthStageEnum.Baby && Stroller.Look is { } pushed => pushed,
        extraNPC.Child => NPCPortraitLibrary.LookOf(nameof(portraitOption.PlayerChild)),
        var look => look,
    };
}
