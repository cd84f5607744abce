/*
 * Decides in which scene a resident can be found, by trying rules from the strongest to the
 * weakest. The wife has rules of her own; for others a date comes before mourning, and mourning
 * before the weekly plan. DatePlace and MourningPlace return null to pass the question on. Opening
 * hours count for the wife and the weekly plan, but not for dates or mourning.
 */
namespace CoreGame;

/// <summary>Where a resident is now, with love, marriage and mourning taken into account.</summary>
public sealed partial class NPCScheduleLibrary
{
    /// <summary>Where the resident is: `none` when he cannot be met now, `any` when he is nowhere in particular.</summary>
    public static sceneName checkCurrentLocation(string name, bool getFriendshipZero)
    {
        if (getSchedule(name) is not { } week || NPCDataLibrary.getCharacter(name) is not { } resident) return sceneName.none;
        // Applies even when getFriendshipZero is true, which lifts only the friendship check
        // below.
        if (NPCDataLibrary.CanBeCourted(resident.alias) && !resident.firstMeetCutscenePlayed) return sceneName.none;
        if (resident.friendshipStatus <= 0 && !getFriendshipZero) return sceneName.none;
        if (StoryFacts.IsWife(resident.alias)) return IfOpen(WifesPlace());
        return DatePlace(resident) ?? MourningPlace(resident) ?? PlaceByWeek(week);
    }

    private static sceneName WifesPlace()
    {
        var scene = App.Scenes.Current?.Name ?? "";
        // In this scene her figure itself decides: if it stands there, she is there, whether or
        // not WifeIsAlong is set.
        if (scene == nameof(sceneName.inside_buTik) && App.Scenes.Current!.Find($"/characters/{GameData.Wife}") != null)
            return sceneName.inside_buTik;
        if (!GameData.WifeIsAlong || !GameData.SCENE_OUTSIDE_TIROVAN.Contains(scene)) return sceneName.inside_rumah;
        // Several scenes share one answer: with the player in inside_kampus, she counts as being
        // in outdoor_kampus.
        return scene switch
        {
            "bojongLima_rumahOrangtua" or "bojongLima_outdoorKiri" or "bojongLima_outdoorAtas" => sceneName.bojongLima_rumahOrangtua,
            "outdoor_kampus" or "inside_kampus" => sceneName.outdoor_kampus,
            _ => sceneName.inside_rumah,
        };
    }

    /// <summary>Where the resident waits for the player; null when they have no date now. First dates are on Sunday, second ones when
    /// their cutscene says.</summary>
    private static sceneName? DatePlace(NPCData resident)
    {
        var (part, place) = resident.alias switch
        {
            NPCAlias.Asih => (dayPart.afternoon, sceneName.inside_hotelRusak),
            NPCAlias.Imas => (dayPart.morning, sceneName.area05),
            _ => (dayPart.morning, sceneName.area04),
        };
        if (resident.scheduledForDating && GameData.DAY == (int)dayEnum.Sunday && GameData.daypart == part) return place;
        // WifeAlias.none must be turned away here, because the alias is used as an index into
        // secondDateEventOwner next.
        if (!resident.scheduledForDating_SecondDate || resident.alias.ToWife() is var wife && wife == WifeAlias.none) return null;
        var date = CutsceneLibrary.GetCustsceneFromList(GameData.secondDateEventOwner[(int)wife].ToString());
        return date != null && date.days.Contains((DayOption)GameData.DAY) && date.timeOfDays.Contains(GameData.daypart)
            ? date.scene : null;
    }

    /// <summary>
    /// A planned second date suspends mourning until its flag is cleared, not just during the hours
    /// of the date.
    /// </summary>
    private static sceneName? MourningPlace(NPCData resident) =>
        !resident.scheduledForDating_SecondDate && StoryFacts.IsMourning
        && resident.alias is (NPCAlias.KakekSen or NPCAlias.TehImas or NPCAlias.Imas)
            ? sceneName.inside_pentHouse
            : null;

    /// <summary>
    /// The last matching entry wins, so a later line overrides an earlier one for the same hour;
    /// GetCurrentSchedule takes the first instead. No match gives `any`, a closed place `none`.
    /// </summary>
    private static sceneName PlaceByWeek(NPCSchedule week) =>
        Array.FindLast(week.schedule, entry => IsNow(week, entry)) is { } entry ? IfOpen(entry.scene) : sceneName.any;

    private static sceneName IfOpen(sceneName place) => checkIsPlaceClosed(place.ToString()) ? sceneName.none : place;
}
