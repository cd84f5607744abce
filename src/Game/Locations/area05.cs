namespace CoreGame.Locations;

/// <summary>The square with the great tree, which dresses for the holidays.</summary>
public sealed class area05 : TownArea
{
    public override void executeLocalScript()
    {
        // Holidays can overlap. On the evening of the lantern festival the square is not decorated for the others
        var isChristmas = !StoryFacts.IsFestivalNight && timeTool.isOnXMas();
        var isValentine = !StoryFacts.IsFestivalNight && !isChristmas && timeTool.isOnValentine();
        Show("regularTree", !isChristmas && !isValentine);
        Show("nonXmasDecor", !isChristmas);
        Show("XmasTree", isChristmas);
        Show("xMasDecor", isChristmas);
        Show("ValentineTree", isValentine);
        Show("KFCValentineDecor", isValentine);
        Show("McDValentineDecor", isValentine);
        Show("bookstoreValentineDecor", isValentine);
    }

    protected override void checkArea()
    {
        Show("gerobakSate", GameData.DAY == (int)dayEnum.Monday && GameData.daypart == dayPart.midnight);
        Show("lionDrum", timeTool.isLunarNewYear() && LunarNewYear.HasDanced);
        if (StoryFacts.IsFestivalNight) CelebrateNewYear();
    }

    private void CelebrateNewYear()
    {
        Lock();
        LockDoors();
        if (Seen(cutsceneTitleEnum.Lunar2025)) return;
        GameData.currentTime = LionDance.FestivalBegins;
        Dismount();
        Chain.Play("StartEventImlek4", Chain.Mark(cutsceneTitleEnum.Lunar2025) + (() => GameData.CGDATA[(int)CGenum.LunarYear2025] = 1))();
    }
}
