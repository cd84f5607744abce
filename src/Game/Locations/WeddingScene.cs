namespace CoreGame.Locations;

/// <summary>The feast after the vows, at any of its four places: the bride with her family, the band and the neighbours.</summary>
public sealed class WeddingScene : localScriptBase
{
    private const string Bride = "bride_", Groom = "player/groom";
    private const int Evening = 22 * 60 + 30, GhostsEvening = 21 * 60, FourthHeart = 3;
    private const float AllNight = 10_000;

    private static NPCAlias Wife => GameData.MARRIED == 1 ? GameData.Wife : NPCAlias.none;

    /// <summary>Sets the clock to the evening, before the scene takes its light from the clock.</summary>
    public override void Start() => GameData.currentTime = Scene.Name == nameof(sceneName.WeddingSceneKunti) ? GhostsEvening : Evening;

    public override void executeLocalScript()
    {
        if (Wife == NPCAlias.none) Log.Warn("YOU'RE NOT MARRIED!");
        _gamebase.playerObject?.Get<PersonFigure>()?.Look = Groom;
        RunEveryDayPart(ReceiveGuests);
        foreach (var resident in NPCDataLibrary.NPCDataList.Where(resident => resident.alias != GameData.Wife))
            resident.relationshipXp = Math.Min(resident.relationshipXp, GameData.m_requiredXP[FourthHeart]);
    }

    private void ReceiveGuests()
    {
        var tune = Scene.Name == nameof(sceneName.WeddingSceneGarden) ? characterAnimation.walkright : characterAnimation.walkleft;
        foreach (var guest in Scene.WithTag("extraNPC").ToArray())
            if (!IsInvited(guest.Name)) guest.Destroy();
            else if (guest.Name is "band01" or "band02")
                Run(cancel => guest.Get<MoveAndAnimateCharacter>()!.overrideAnimation(tune, AllNight, cancel));
    }

    /// <summary>False for the other brides and their relatives, who all have places in the scene, and for neighbours who already
    /// stand on the dais.</summary>
    private static bool IsInvited(string name) => name switch
    {
        _ when name.StartsWith(Bride, StringComparison.Ordinal) => name == $"{Bride}{Wife}",
        _ when name.StartsWith(Relatives.Prefix, StringComparison.Ordinal) => Relatives.Of(Wife).Contains(name),
        _ when name == $"{Wife}" || Relatives.Of(Wife).Contains(Relatives.Prefix + name, StringComparer.OrdinalIgnoreCase) => false,
        nameof(NPCAlias.Milah) => GameData.CGDATA[(int)CGenum.firstMeetMilah] >= 1,
        nameof(NPCAlias.TehImas) => !GameData.IS_TEH_IMAS_BECOME_BACHELOR,
        nameof(NPCAlias.Imas) => GameData.IS_TEH_IMAS_BECOME_BACHELOR,
        _ => true,
    };
}
