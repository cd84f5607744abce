namespace CoreGame;

/// Who plays. Everybody is a double that only lives as long as the cutscene; the others are out of sight meanwhile.
public sealed partial class CutsceneManager
{
    private const string Double = "Cutscene", Player = "player";
    private static readonly string[] extras = ["NPC", "extraNPC", "pet", "speechBubble"];
    private readonly List<Entity> hiddenNPCs = [];
    private MoveAndAnimateCharacter? lastUsedCharacter;

    /// Somebody who is there already only goes to the place.
    public void summonCharacter(string who, Vector2 place)
    {
        var (name, look) = Cast(who);
        var entity = Scene.Find($"/characters/{name}{Double}")
            ?? Scene.Add($"{name}{Double}", place, "cutscene", Scene.Reach("/characters"));
        entity.WorldPosition = place;
        lastUsedCharacter = entity.Get<MoveAndAnimateCharacter>() ?? MoveAndAnimateCharacter.Embody(entity, look, showsThrough: true);
        if (name == Player || who == "GenericWisuda") Follow(entity);
    }

    /// The double's name and look. Some roles are filled only when the scene is played.
    private (string Name, string Look) Cast(string who) => who switch
    {
        "" or Player => (Player, NPCPortraitLibrary.LookOf(Player)),
        "GenericWife" => Wife(""),
        "GenericChild" => ("playerChild", NPCPortraitLibrary.LookOf(nameof(portraitOption.PlayerChild))),
        "GenericSecondDate" => NextPartner(),
        "GenericWisuda" => Wife("/Toga"),
        nameof(NPCAlias.TehImas) or nameof(NPCAlias.Imas) when GameData.WIFE_ID == (int)NPCAlias.Imas => Wife(""),
        nameof(NPCAlias.TehImas) when GameData.IS_TEH_IMAS_BECOME_BACHELOR => (who, nameof(NPCAlias.Imas)),
        nameof(NPCAlias.Imas) when !GameData.IS_TEH_IMAS_BECOME_BACHELOR => (who, nameof(NPCAlias.TehImas)),
        _ when who == NPCDataLibrary.GetWifeName() => Wife(""),
        // Shopkeepers without a name look different in every shop
        _ when Looks.Names.Contains($"{who}/{Scene.Name}") => (who, $"{who}/{Scene.Name}"),
        _ => (who, who),
    };

    private static (string Name, string Look) Wife(string clothes)
    {
        var wife = NPCDataLibrary.getWifeData(-1);
        return (wife, clothes.Length > 0 ? wife + clothes : NPCPortraitLibrary.LookOf(wife));
    }

    /// The partners of second dates who meet each other, one after the other.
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

    /// The double of somebody; whoever acted last stands in for a stranger.
    private MoveAndAnimateCharacter? Find(string who)
    {
        if (who.Length == 0) return lastUsedCharacter;
        var name = who switch
        {
            "GenericWife" or "GenericWisuda" => Wife("").Name,
            "GenericChild" => "playerChild",
            _ => who,
        };
        if (Scene.Find($"/characters/{name}{Double}")?.Get<MoveAndAnimateCharacter>() is { } found) return lastUsedCharacter = found;
        Log.Warn($"{Playing}: no such character ({who}) is found. Using last used character.");
        return lastUsedCharacter;
    }

    private void hideNonCutsceneNPC()
    {
        foreach (var entity in Scene.Entities)
            if (entity.Active && (extras.Contains(entity.Tag) || entity.ToString() is "/characters/baby" or "/characters/babySleep"))
            {
                entity.Active = false;
                hiddenNPCs.Add(entity);
            }
    }

    private void Dismiss()
    {
        foreach (var actor in Scene.WithTag("cutscene").ToArray()) actor.Destroy();
        foreach (var hidden in hiddenNPCs) hidden.Active = true;
        hiddenNPCs.Clear();
        lastUsedCharacter = null;
    }

    /// The camera glides to somebody near, and cuts to somebody far away.
    private void Follow(Entity who)
    {
        const float far = 9;
        Scene.Camera.Target = who;
        if (Vector2.Distance(Scene.Camera.Position, who.WorldPosition) > far) Scene.Camera.Jump();
    }
}
