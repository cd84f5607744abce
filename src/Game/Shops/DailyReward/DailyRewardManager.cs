using System.Globalization;
using System.Text.Json.Nodes;

namespace CoreGame;

/// <summary>Reads the cycle of daily rewards from the database, and knows when the next one is due.</summary>
public sealed class DailyRewardManager
{
    /// <summary>Hours between two rewards. The popup, the mark on its button and the morning's reminder all use it.</summary>
    public const float WaitHours = 24;
    public const int CycleDays = 14;

    private static DailyRewardManager? current;
    private EntryData? _entryData, entryOfRewards;

    public static DailyRewardManager instance
    {
        get
        {
            if (current is { } manager) return manager;
            App.Quitting.Register(() => current = null);
            return current = new();
        }
    }

    public static bool IsAllowToGetRewardNow { get; private set; }

    /// <summary>What went wrong with the last read; empty after a good one.</summary>
    public string resultString { get; private set; } = "";
    public List<LoginRewards> loginRewards { get; private set; } = [];

    /// <summary>True when the loaded rewards belong to the cycle that the database named last.</summary>
    public bool HoldsCurrentCycle => loginRewards.Count > 0 && entryOfRewards == _entryData;

    public async Task<(bool ok, EntryData? entry)> GetRewardEntryData(bool useProxy = false)
    {
        var entry = Read(await MongoHelper.FindOne(new("Entry", "DailyRewards"), useProxy), reply => EntryOf(reply["document"]!));
        _entryData = entry ?? _entryData;
        return (entry != null, entry);
    }

    public async Task<(bool ok, List<LoginRewards>? rewards)> GetCycleRewards(bool useProxy = false)
    {
        if (_entryData is not { currentCycle.Length: > 0 } entry) return (false, null);
        var rewards = Read(await MongoHelper.FindAll(new(entry.currentCycle, "DailyRewards"), useProxy),
            reply => reply["documents"]!.AsArray().Select(RewardOf).ToList());
        if (rewards != null) (loginRewards, entryOfRewards) = (rewards, entry);
        return (rewards != null, rewards);
    }

    /// <summary>True when the player can take a reward now. Without `_date`, the server is asked for the time.</summary>
    public static async Task<bool> isAllowGetRewardNow(DateTime? _date = null, float _waitTime = WaitHours)
    {
        if (!GameData.HasSeen(cutsceneTitleEnum.intro05)) return false;
        var now = _date ?? (await timeTool.getCurrentTime()).date;
        // A player who has taken all rewards of a cycle must hear of the next one, so ask the database whether it has begun
        if (_date == null && GameData.loginRewardsDay >= CycleDays && await instance.GetRewardEntryData() is (true, { } entry))
            return IsAllowToGetRewardNow = IsOfEarlierCycle(entry);
        var left = TimeLeft(now, _waitTime);
        // More than a day is left only when the clock was wrong at the last claim
        return IsAllowToGetRewardNow = GameData.loginRewardsDay < CycleDays && (left == TimeSpan.Zero || left > TimeSpan.FromHours(24));
    }

    /// <summary>The time until the next reward. The first one of a cycle can be taken at once.</summary>
    public static TimeSpan TimeLeft(DateTime now, float hours = WaitHours)
    {
        if (GameData.loginRewardsDay == 0 || GameData.lastLoginRewardDate.Length == 0) return TimeSpan.Zero;
        var left = TimeSpan.FromHours(hours) - (now - fixingDateTime(GameData.lastLoginRewardDate));
        return left > TimeSpan.Zero ? left : TimeSpan.Zero;
    }

    /// <summary>True when the last claim was made before this cycle began.</summary>
    public static bool IsOfEarlierCycle(EntryData entry) => fixingDateTime(GameData.lastLoginRewardDate) < entry.startWeekDate;

    /// <summary>Puts the popup into the queue, but not during the first lessons, nor when the service does not answer.</summary>
    public static async Task QueueWhenDue()
    {
        if (TutorialManagerGlobal.isRunning || !adTool.CheckForInternetConnection() || !await isAllowGetRewardNow()
            || Service.Database.IsOutside && !(await instance.GetRewardEntryData()).ok || PopUpManager.isPopupQueueExist(popupName.dailyRewards)) return;
        PopUpManager.Queue(popupName.dailyRewards);
    }

    /// <summary>In the evening, reminds a player who has seen today's reward and not taken it.</summary>
    public static void RemindOfPresent()
    {
        if (!GameData.presentIsWaiting) return;
        GameData.presentIsWaiting = false;
        PopUpManager.Queue(popupName.reminderDailyReward, new noticePacket(TextLibrary.showText("tX_dailyStillWrapped")));
    }

    public static DateTime fixingDateTime(string _date) => timeTool.ReadDay(_date);

    private T? Read<T>(NetworkResult<JsonNode> reply, Func<JsonNode, T> read) where T : class
    {
        (var found, resultString) = DocumentReader.Read(reply, "daily rewards", read);
        return found;
    }

    private static EntryData EntryOf(JsonNode document) => new(
        DocumentReader.Text(document, "CurrentCycle"), DocumentReader.Text(document, "NextCycle"),
        document["StartWeekTick"] != null
            ? DocumentReader.Date(document, "StartWeekTick")
            : DateTime.Parse(
                DocumentReader.Text(document, "StartWeekDate"), CultureInfo.InvariantCulture, DateTimeStyles.AdjustToUniversal));

    private static LoginRewards RewardOf(JsonNode? document) => new(
        DocumentReader.Number(document, "day"), DocumentReader.Text(document, "identifier"), DocumentReader.Number(document, "amount"));
}
