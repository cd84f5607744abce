namespace CoreGame;

public readonly record struct NPCToAdd(NPCAlias alias, Vector2 NPCLoc, Direction NPCDirection);

/// <summary>Puts the residents where they are at this hour.</summary>
public static partial class NPCPlacer
{
    private static readonly Vector2 body = new(0.9f, 1.7f);

    public static void generateNPCandPets()
    {
        if (App.Scenes.Current is not { } scene || BelongsToTheStory(scene.Name)) return;
        if (!GameData.SCENE_OUTSIDE_TIROVAN.Contains(scene.Name) && GameData.afterSave == null)
            Array.Clear(GameData.BRING_FAMILY);
        foreach (var week in NPCScheduleLibrary.ReferenceNPCLocationList)
            if (NPCDataLibrary.getCharacter(week.alias) is { } resident && PlaceOf(resident, week, scene.Name) is { } place)
            {
                if (IsUnmetGirl(resident) && FirstMeetingPlace(resident.alias) == scene.Name) BeginFirstMeeting(resident);
                instantiateNPC(place);
            }
        ChildPlacer.Place(scene);
        generatePets(scene.Name);
        Bugs.Swarm(scene);
    }

    /// <summary>Puts a resident into the scene and removes the same resident from his old place.</summary>
    public static Entity instantiateNPC(NPCToAdd npc)
    {
        var (scene, name) = (App.Scenes.Current!, npc.alias.ToString());
        scene.Find($"/characters/{name}")?.Destroy();
        var entity = scene.Add(name, npc.NPCLoc, "NPC", scene.Reach("/characters"));
        BringToLife(entity, NPCPortraitLibrary.LookOf(name), npc.NPCDirection);
        NPCCostumeSwapper.swapSprite(entity);
        return entity;
    }

    /// <summary>Puts Tio at his notice board, also at an hour when he would be elsewhere.</summary>
    public static Entity CheckAndSpawnPakTio()
    {
        if (App.Scenes.Current!.Find($"/characters/{NPCAlias.Tio}") is not { Tag: "NPC" } tio)
        {
            tio = instantiateNPC(new(NPCAlias.Tio, TiosBoard, Direction.front));
            SceneDialogueManager.generateNPCDialogueForTheScene();
        }
        tio.WorldPosition = TiosBoard;
        return tio;
    }

    /// <summary>Turns an entity into a person to whom the player can talk.</summary>
    public static NPCInteraction BringToLife(Entity entity, string look, Direction facing)
    {
        entity.Add(new Zone(body, new(0, body.Y / 2)));
        MoveAndAnimateCharacter.Embody(entity, look, facing);
        return entity.Add(new NPCInteraction());
    }

    /// <summary>True while a story fills this scene with its own people, so that no residents are placed.</summary>
    private static bool BelongsToTheStory(string scene) => scene switch
    {
        "area01" => StoryFacts.IsEviction,
        "area03" => StoryFacts.IsLeaderCelebrated,
        "area05" => StoryFacts.IsFestivalNight,
        _ => false,
    };
}
