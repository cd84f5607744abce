namespace CoreGame;

/// <summary>Why the intermission scene is shown.</summary>
public enum breakEnum
{
    undefined = -1, sleeping, fromMinigame, harvestingPlant, crafting, building, praying, training, loadingArea, menuPopup,
    rewardedAd, homeworkHelp, skipingDayInfo, bathing, toilet,
}
