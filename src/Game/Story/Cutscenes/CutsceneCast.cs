namespace CoreGame;

/// <summary>The actors of a cutscene. Each is a double that exists only during the cutscene; the real characters are hidden
/// meanwhile.</summary>
internal sealed class CutsceneCast(Scene scene, CutsceneCamera camera)
{
    public const string ActorTag = "cutscene";
    private const string Double = "Cutscene", Player = "player";
    private static readonly string[] extras = ["NPC", "extraNPC", "pet", "speechBubble"];
    /// <summary>The two other gossips, who always appear beside the first.</summary>
    private static readonly (string Look, Vector2 Beside)[] gossips = [("GengGosip/2", new(-0.9f, 0.2f)), ("GengGosip/3", new(0.9f, 0.2f))];
    private readonly List<Entity> hidden = [];
    private MoveAndAnimateCharacter? lastUsed;
    private Vector2 middle;
    private Entity? speechMark;

    /// <summary>The cutscene that plays now; null between two cutscenes.</summary>
    public CutScene? Play { get; set; }
    /// <summary>The player's double; null while he is not on the stage.</summary>
    public MoveAndAnimateCharacter? Hero => OnStage(Player);

    /// <summary>Chooses where a scene that plays anywhere has room near the player.</summary>
    public void FindRoom(CutScene cutscene, Vector2 player) => middle = RoomFor(cutscene, player);

    /// <summary>Brings an actor to a place. One who is already on the stage is moved there and gets the look anew.</summary>
    public void Summon(string who, Vector2 place)
    {
        var (name, look) = Cast(who);
        var actor = lastUsed = OnStage(name) ?? Enter(name, look);
        (actor.Position, actor.Entity.Get<PersonFigure>()!.Look) = (Spot(place), look);
        if (name == Player || who == "GenericWisuda") camera.Follow(actor.Entity);
    }

    /// <summary>Where the player stands after the cutscene: at `place`, or beside a hidden character who will reappear there.</summary>
    public Vector2 WithElbowRoom(Vector2 place)
    {
        const float elbowRoom = 1.2f;
        if (hidden.Find(one => one is { IsAlive: true, Tag: "NPC" or "extraNPC" } && Vector2.Distance(one.WorldPosition, place) < elbowRoom)
            is not { WorldPosition: var other }) return place;
        var beside = other + new Vector2(place.X < other.X ? -elbowRoom : elbowRoom, 0);
        return scene.Paths?.Nearest(beside) ?? beside;
    }

    /// <summary>Marks the actor who speaks, if he is on the stage.</summary>
    public void ShowSpeaker(string speaker)
    {
        var look = NPCPortraitLibrary.LookOf(speaker);
        var actors = scene.WithTag(ActorTag).Select(actor => (Actor: actor, actor.Get<PersonFigure>()!.Look)).ToArray();
        speechMark?.Destroy();
        camera.Speaker = look.Length == 0 ? null
            : Array.Find(actors, one => one.Look == look).Actor ?? OnStage(Cast(speaker).Name)?.Entity;
        speechMark = camera.Speaker == null ? null : effectGenerator.addTalkIndicator(camera.Speaker);
    }

    /// <summary>The clothes that the cutscene wants a resident to wear; empty when she wears her usual ones.</summary>
    public string ClothesOf(string resident) => Play?.cutsceneList.Select(step => step.characterToSummon)
        .FirstOrDefault(look => look.StartsWith(resident + "/", StringComparison.Ordinal))?[(resident.Length + 1)..] ?? "";

    private MoveAndAnimateCharacter Enter(string name, string look)
    {
        var entity = scene.Add(NameOfDouble(name), tag: ActorTag, parent: scene.Reach("/characters"));
        if (name == nameof(NPCAlias.GengGosip))
            foreach (var (friend, beside) in gossips) scene.Add("friend", beside, parent: entity).Add(new Companion(friend));
        return MoveAndAnimateCharacter.Embody(entity, look, showsThrough: true);
    }

    private MoveAndAnimateCharacter? OnStage(string name) =>
        scene.Find($"/characters/{NameOfDouble(name)}")?.Get<MoveAndAnimateCharacter>();

    /// <summary>The slash in a look such as "pedestrian/5" would split the path of the entity.</summary>
    private static string NameOfDouble(string name) => name.Replace('/', '_') + Double;

    /// <summary>Where an actor really stands. A scene that can play anywhere is placed around the player; outside its own place, a scene
    /// uses the nearest free ground.</summary>
    public Vector2 Spot(Vector2 place)
    {
        if (Play == null || Play.scene.ToString() == scene.Name) return place;
        if (Play.scene == sceneName.any) place += middle;
        return scene.Paths?.Nearest(place) ?? place;
    }

    /// <summary>The place nearest to the player at which the actors of a scene that plays anywhere all find their marks free.</summary>
    private Vector2 RoomFor(CutScene cutscene, Vector2 player)
    {
        const int reach = 8;
        const float stride = 0.5f;
        if (cutscene.scene != sceneName.any || scene.Paths is not { } ground) return player;
        var marks = cutscene.cutsceneList.Where(step => step.ItemFunction == CutsceneEnum.SummonCharacter).ToArray();
        var strides = Enumerable.Range(-reach, reach * 2 + 1).ToArray();
        return (from x in strides
            from y in strides
            orderby x * x + y * y
            let middle = player + new Vector2(x, y) * stride
            where marks.All(mark => !ground.IsBlocked(middle + mark.SummonLocation)
                && !ground.IsBlocked(middle + mark.SummonLocation with { X = 0 }))
            select middle).FirstOrDefault(player);
    }

    /// <summary>The double's name and look. Some roles are filled only when the scene is played.</summary>
    private (string Name, string Look) Cast(string who) => who switch
    {
        "" or Player => (Player, NPCPortraitLibrary.LookOf(Player)),
        _ when who.StartsWith(Player + "/", StringComparison.Ordinal) => (Player, who),
        "GenericWife" => Wife(""),
        "GenericChild" => ("playerChild", NPCPortraitLibrary.LookOf(nameof(portraitOption.PlayerChild))),
        "GenericSecondDate" => NextPartner(),
        "GenericWisuda" => Wife("/Toga"),
        nameof(NPCAlias.TehImas) or nameof(NPCAlias.Imas) when GameData.Wife == NPCAlias.Imas => Wife(""),
        nameof(NPCAlias.TehImas) when GameData.IS_TEH_IMAS_BECOME_BACHELOR => (who, nameof(NPCAlias.Imas)),
        nameof(NPCAlias.TehImas) when gameBase.isKakekSenGrieving() => (who, NPCPortraitLibrary.LookOf(who)),
        nameof(NPCAlias.Imas) when !GameData.IS_TEH_IMAS_BECOME_BACHELOR => (who, nameof(NPCAlias.TehImas)),
        _ when who == NPCDataLibrary.GetWifeName() => Wife(""),
        // "Sarah/bare" is Sarah in other clothes, but "pedestrian/5" is a person of his own
        _ when who.Split('/') is [var resident, _] && NPCDataLibrary.getCharacter(resident) != null => (resident, who),
        // Shopkeepers without a name look different in every shop
        _ when Looks.Names.Contains($"{who}/{scene.Name}") => (who, $"{who}/{scene.Name}"),
        _ => (who, who),
    };

    private static (string Name, string Look) Wife(string clothes)
    {
        var wife = NPCDataLibrary.getWifeData(-1);
        return (wife, clothes.Length > 0 ? wife + clothes : NPCPortraitLibrary.LookOf(wife));
    }

    /// <summary>The next of the second-date partners who meet in this cutscene.</summary>
    private static (string Name, string Look) NextPartner()
    {
        var partners = GameData.currentSpawnSecondDateNPC;
        foreach (var (partner, isThere) in partners.ToArray())
        {
            if (isThere) continue;
            partners[partner] = true;
            var name = ((WifeAlias)partner).ToResident().ToString();
            return (name, name);
        }
        Log.Warn("Nobody is left for another second date");
        return (Player, Player);
    }

    /// <summary>The double of `who`. The actor who was used last when `who` is empty or not on the stage.</summary>
    public MoveAndAnimateCharacter? Find(string who)
    {
        if (who.Length == 0) return lastUsed;
        if (OnStage(who == "GenericSecondDate" ? who : Cast(who).Name) is { } found) return found;
        Log.Warn($"{Play?.name}: no such character ({who}) is found. Using last used character.");
        return lastUsed;
    }

    /// <summary>Like `Find`, but the actor then counts as the one who was used last.</summary>
    public MoveAndAnimateCharacter? Act(string who) => lastUsed = Find(who);

    public void Remove(string who)
    {
        Find(who)?.Entity.Destroy();
        lastUsed = null;
    }

    /// <summary>Hides everybody who is not in the cutscene, also those who have come since it began.</summary>
    public void HideOthers()
    {
        foreach (var entity in scene.Entities)
            if (entity.Active && entity != speechMark
                && (extras.Contains(entity.Tag) || entity.ToString() is "/characters/baby" or "/characters/babySleep"))
            {
                entity.Active = false;
                hidden.Add(entity);
            }
    }

    public void Dismiss()
    {
        foreach (var actor in scene.WithTag(ActorTag).ToArray()) actor.Destroy();
        foreach (var other in hidden) other.Active = true;
        hidden.Clear();
        lastUsed = null;
    }

    /// <summary>Turns and walks exactly like the figure that it belongs to.</summary>
    private sealed class Companion(string look) : PersonFigure(look)
    {
        public override void Frame()
        {
            var leader = Entity.Parent!.Get<PersonFigure>()!;
            (Facing, IsWalking) = (leader.Facing, leader.IsWalking);
            base.Frame();
        }
    }
}
