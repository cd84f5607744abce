namespace CoreGame;

/// <summary>Great days keep clear of each other: what finds the day taken waits for the next free one.</summary>
internal static class GreatDays
{
    /// <summary>The more important first. None of them need ask whether the day is free.</summary>
    private static readonly Action[] inTheMorning =
    [
        CutsceneManager.checkKakekSenMeninggal, CutsceneManager.checkLandLordEvent, JokoAndAsih.CheckStoryJokoAsih,
        BaskorosArrest.GoOnInTheMorning, BrandonsArrest.CheckBrandonArrested,
    ];

    /// <summary>For the joys of the family, which come before them.</summary>
    public static bool IsTodayFree => !Chain.IsSceneWaiting && (GameData.DAY != (int)dayEnum.Sunday || Dates.ThisSunday == null);

    public static void Begin()
    {
        foreach (var story in inTheMorning)
            if (IsTodayFree) Log.Try(story);
    }
}
