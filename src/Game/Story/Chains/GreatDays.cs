namespace CoreGame;

/// <summary>Keeps the great events of the stories on different days. An event that finds the day taken waits for the next free
/// one.</summary>
internal static class GreatDays
{
    /// <summary>The stories, the more important ones first. `Begin` checks that the day is free, so they need not do it.</summary>
    private static readonly Action[] inTheMorning =
    [
        CutsceneManager.checkKakekSenMeninggal, CutsceneManager.checkLandLordEvent, JokoAndAsih.CheckStoryJokoAsih,
        BaskorosArrest.GoOnInTheMorning, BrandonsArrest.CheckBrandonArrested,
    ];

    /// <summary>True when no other great event takes place today. Events of the family ask this themselves, since they come before the
    /// stories.</summary>
    public static bool IsTodayFree => !Chain.IsSceneWaiting && (GameData.DAY != (int)dayEnum.Sunday || Dates.ThisSunday == null);

    public static void Begin()
    {
        foreach (var story in inTheMorning)
            if (IsTodayFree) Log.Try(story);
    }
}
