namespace CoreGame;

/// <summary>What a resident wears at this place and hour.</summary>
public static class NPCCostumeSwapper
{
    /// <summary>At home everybody changes for the night;
    /// everywhere else the figure wears what the portrait shows, a uniform at work.</summary>
    public static void swapSprite(Entity resident)
    {
        var look = NPCPortraitLibrary.LookOf(resident.Name);
        if (resident.Scene.Name == nameof(sceneName.inside_rumah) && GameData.daypart == dayPart.midnight)
            look = Looks.In(look.Split('/')[0], "Night");
        resident.Get<PersonFigure>()!.Look = look;
    }
}
