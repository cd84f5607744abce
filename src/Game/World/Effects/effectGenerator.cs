namespace CoreGame;

/// <summary>Short texts and signs over the heads of the open scene.</summary>
public static class effectGenerator
{
    private static readonly Vector2 overHead = new(0, 1.9f), besideHead = new(0.2f, 2.2f);

    private static Scene? Scene => App.Scenes.Current;

    public static void generateEffectFromPlayer(string effectWord, float delayInSecond = 0)
    {
        if (gameBase.instance is { PopUpObject.NewsPlace: { } place } stage) Show(stage.Scene, place, effectWord, delayInSecond);
        else generateEffectFromNPC("player", effectWord, delayInSecond);
    }

    public static void generateEffectFromNPC(NPCAlias alias, string effectWord, float delayInSecond = 0) =>
        generateEffectFromNPC(alias.ToString(), effectWord, delayInSecond);
    public static void generateEffectFromPet(petData pet, string effectWord, float delayInSecond = 0) =>
        generateEffectFromNPC(pet.alias.ToString(), effectWord, delayInSecond);

    /// <summary>Shows a text above a character. It stays at that place, even when the character has gone on meanwhile.</summary>
    public static void generateEffectFromNPC(string name, string effectWord, float delayInSecond = 0)
    {
        if (Scene is not { } scene) return;
        var at = scene.Find($"/characters/{name}") is { } character ? character.WorldPosition + overHead : scene.Camera.Position;
        Show(scene, scene.Camera.ToCanvas(at), effectWord, delayInSecond);
    }

    /// <summary>Shows a text above any entity in the world.</summary>
    public static void generateEffectFromTarget(Entity target, string effectWord, float delayInSecond = 0, Color? targetColor = null) =>
        Show(target.Scene, target.Scene.Camera.ToCanvas(target.WorldPosition + overHead), effectWord, delayInSecond, targetColor);

    public static void generateEffectFromCanvas(Vector2 coordinate, string effectWord, Color? targetColor = null)
    {
        if (Scene is { } scene) Show(scene, coordinate, effectWord, 0, targetColor);
    }

    /// <summary>Adds a speech bubble over a character who has something to say. A click on it counts as a click on its owner.</summary>
    public static Entity addTalkIndicator(Entity targetNPC) => AddSign(targetNPC, "speechBubble", "talk", besideHead);
    public static Entity addPetNotifIndicator(Entity targetNPC) => AddSign(targetNPC, "petNotif", "notice", besideHead);
    public static Entity addAutoIndicator(Entity playerObject) => AddSign(playerObject, "autoEffect", "walk-bubble", besideHead);
    /// <summary>Adds an arrow over a character to whom the player is led.</summary>
    public static Entity addArrowNotifIndicator(Entity targetNPC) => AddSign(targetNPC, "npcNotif", "pointer", overHead, bobs: true);

    private static void Show(Scene scene, Vector2 at, string words, float delay, Color? color = null)
    {
        if (words.Length == 0) return;
        if (delay <= 0) scene.Interface.Notices.Add(new CanvasTextEffect(words, color) { Position = at });
        else
            Wait.Run(async () =>
            {
                await Wait.Seconds(delay, scene.Open);
                Show(scene, at, words, 0, color);
            });
    }

    private static Entity AddSign(Entity target, string name, string icon, Vector2 place, bool bobs = false)
    {
        var sign = target.Scene.Add(name, place, name, target);
        sign.Add(new Sign(Icons.Get(icon), bobs));
        return sign;
    }
}
