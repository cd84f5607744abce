namespace CoreGame;

/// <summary>Who has come to the mosque yard, where they stand, and what they say when somebody shakes their hand.</summary>
internal static class EidCrowd
{
    private const float Stroll = 1, Dash = 3.3f;
    private const string WifesPlace = "IdulFitriSceneMinigameWifePlaceholder";

    /// <summary>Three cousins who greet people, too, and are hard to catch.</summary>
    private static readonly (string Name, string Look)[] cousins =
        [("Udin", "anakLebaran"), ("Encep", "anakLebaran/2"), ("Otoy", "anakLebaran/3")];

    public sealed record Guest(string Name, string Look, Vector2 Place, float Pace)
    {
        public void Come(IdulFitri_gameBase game)
        {
            var body = game.AddCharacter(Name, Look);
            body.Position = Place;
            body.Entity.Add(new EidGuest(game, body, Pace));
        }
    }

    /// <summary>All guests, at other places each time. Every third neighbour walks about.</summary>
    public static IEnumerable<Guest> Gather(Scene scene)
    {
        var stands = scene.First<SceneLayout>()!.File.Points.Values.ToArray();
        App.Random.Shuffle(stands);
        var neighbours = Neighbours(scene.Name).ToArray();
        for (var i = 0; i < neighbours.Length; i++)
        {
            var isWife = StoryFacts.IsWife(neighbours[i]);
            yield return new($"{neighbours[i]}", NPCPortraitLibrary.LookOf(isWife ? nameof(portraitOption.Wife) : $"{neighbours[i]}"),
                isWife ? JsonConvertionHelper.GetExtraNPCfromResource(WifesPlace)[0].tileLocation : stands[i % stands.Length],
                !isWife && i % 3 == 0 ? Stroll : 0);
        }
        foreach (var (name, look) in cousins) yield return new(name, look, stands[App.Random.Next(stands.Length)], Dash);
    }

    public static string WordsOf(string name)
    {
        if (GameData.MARRIED > 0 && name == $"{GameData.Wife}") return TextLibrary.showText("tX_eidGreetingsWife");
        if (name is nameof(NPCAlias.Shelli) or nameof(NPCAlias.Lina) or nameof(NPCAlias.Rara))
            return TextLibrary.showText("tX_eidGreetingsSchoolKids", GameData.playerName);
        return TextLibrary.showText($"tX_eidHello_{name}") is { Length: > 0 } own ? own
            : TextLibrary.showText("tX_eidFitrGreetings", GameData.playerName);
    }

    /// <summary>The neighbours who come to the feast. Ghosts stay away, and so does Julia.</summary>
    private static IEnumerable<NPCAlias> Neighbours(string scene) =>
        from resident in NPCDataLibrary.NPCDataList
        let name = resident.alias
        where name is not (NPCAlias.Joko or NPCAlias.Julia) && (name != NPCAlias.Asih || gameBase.IsWifeAsihHuman())
        where ExtraPresence.IsDue(new() { name = $"{name}", days = [DayOption.Any], dayparts = [dayPart.any] }, scene)
        select name;
}
