namespace CoreGame.Locations;

/// <summary>The ceremony on the campus lawn, for the player or for his wife, with her relatives among the guests.</summary>
public sealed class GraduationScene : localScriptBase
{
    private static readonly float[] chairRows = [0.95f, -0.75f, -2.45f], benches = [-7.6f, -5.4f, -3.2f, 3.2f, 5.4f];
    private static readonly float[] seats = [-0.52f, 0.52f];

    private static bool IsWifeAlong => GameData.MARRIED >= 1 && GameData.WifeIsAlong;

    public override void executeLocalScript()
    {
        SeatAudience();
        RunEveryDayPart(localscript);
    }

    private void localscript()
    {
        if (IsDark)
        {
            GoHome();
            return;
        }
        (GameData.usingVehicle, GameData.WIFE_FOLLOW_STATUS, GameData.CHILD_FOLLOW_STATUS) = (false, false, false);
        Lock();
        if (IsWifeAlong && GameData.IS_WIFE_GRADUATION) SummonWifeInGown();
        SummonChild();
        SeatGuests();
        BeginCeremony();
    }

    /// <summary>Other people's families, on most of the chairs.</summary>
    private void SeatAudience()
    {
        var looks = Looks.Names.Where(look => look.StartsWith("pedestrian/", StringComparison.Ordinal)).Order().ToArray();
        var chairs = from row in chairRows from bench in benches from seat in seats select new Vector2(bench + seat, row);
        foreach (var (number, chair) in chairs.Where((_, number) => number % 7 is not (2 or 5)).Index())
            Scene.Add("audience", chair, parent: Entity)
                .Add(new PersonFigure(looks[number * 5 % looks.Length], Direction.back) { Pose = "sit" });
    }

    /// <summary>Puts the wife into the scene in her gown. Each of her lines is a talk of its own.</summary>
    private void SummonWifeInGown()
    {
        var name = NPCDataLibrary.getWifeData(-1);
        var wife = Summon(name, "NPC", $"{name}/{costume.Toga}", "wifeSpawnPoint");
        var lines = JsonConvertionHelper.GetExtraDialogesFromResource(Scene.Name, name)?.NPCDialogue ?? [];
        wife.SetConversations(lines.SelectMany(talk => talk.dialogueScript).Select(line => Talk.Of([line])));
    }

    private void SummonChild()
    {
        if (GameData.MARRIED < 1 || !GameData.ChildIsAlong || string.IsNullOrEmpty(GameData.BABY_NAME)
            || NPCDataLibrary.getChildData() is not { } child) return;
        if (Stroller.IsNeeded) Stroller.Put(Scene, File.Points["childSpawnPoint"]);
        else ChildPlacer.Summon(Scene, child.gameObj, File.Points["childSpawnPoint"]);
    }

    private NPCInteraction Summon(string name, string tag, string look, string point)
    {
        Scene.Find($"/characters/{name}")?.Destroy();
        var entity = Scene.Add(name, Scene.First<SceneLayout>()!.File.Points[point], tag, Scene.Reach("/characters"));
        return NPCPlacer.BringToLife(entity, look, Direction.front);
    }

    /// <summary>Seats the wife's relatives and removes all others, because the scene has places for the relatives of every bride.</summary>
    private void SeatGuests()
    {
        var invited = IsWifeAlong ? Relatives.Of(GameData.Wife) : [];
        foreach (var guest in Scene.Entities.Where(entity => entity.Name.StartsWith(Relatives.Prefix, StringComparison.Ordinal)).ToArray())
            if (!invited.Contains(guest.Name)) guest.Destroy();
            else if (guest.Get<PersonFigure>() == null) MoveAndAnimateCharacter.Embody(guest, guest.Name);
    }

    /// <summary>Starts the ceremony if it is due. It is noted as done first, so that it cannot start twice on one visit.</summary>
    private void BeginCeremony()
    {
        var isWifes = GameData.IS_WIFE_GRADUATION;
        ref var hasGraduated = ref GameData.GRADUATION_COMPLETE[isWifes ? 1 : 0];
        var isDue = hasGraduated <= 0;
        if (isDue && !isWifes) GameData.CURRENT_COSTUME = (int)costume.Toga;
        _gamebase.playerObject?.Get<MoveAndAnimateCharacter>()?.ChangeCostume();
        hasGraduated = 1;
        if (isDue) _gamebase.instantiateCutscene(isWifes ? "kampusGraduationWife" : "kampusGraduation");
    }
}
