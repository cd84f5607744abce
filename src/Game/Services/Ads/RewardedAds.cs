/*
 * Loads rewarded advertisements ahead of time and shows them one at a time.
 * setFirstRewardAdsConfig has to fill the table of units first; until then no placement is ready.
 * Loading moves a unit to Ready or Failed, Show accepts only a Ready one, and afterwards the unit
 * is emptied and loaded again. A busy mark on each unit and one mark for the whole class keep
 * loading and showing from overlapping.
 */
namespace CoreGame;

public enum AdStatus { NotLoaded, Ready, Failed }

/// <summary>The network's advertisements that earn a reward. Placements with the same unit share one advertisement.</summary>
public sealed class RewardedAds
{
    private readonly Dictionary<RewardAdType, Unit> units = [];
    private bool isRewardShow;

    private sealed class Unit(string id)
    {
        public string Id => id;
        public AdStatus Status;
        public bool IsBusy;
        public NetworkAd? Ad;
    }

    public AdStatus StatusOf(RewardAdType placement) => units.GetValueOrDefault(placement)?.Status ?? AdStatus.NotLoaded;

    public bool IsReady(RewardAdType placement) => units.GetValueOrDefault(placement) is { Status: AdStatus.Ready, IsBusy: false }
        && !isRewardShow && AdNetwork.IsAllowed && adTool.CheckForInternetConnection();

    public void setFirstRewardAdsConfig()
    {
        foreach (var placement in Enum.GetValues<RewardAdType>())
            if (TirovanFirebase.GetRewardAdsUnitConfig(placement).Id is { } id)
                units[placement] = units.Values.FirstOrDefault(unit => unit.Id == id) ?? new(id);
    }

    /// <summary>Loads a new advertisement for every unit.</summary>
    public Task LoadRewarAd() =>
        AdNetwork.IsAllowed ? Task.WhenAll(units.Values.Distinct().Where(unit => !unit.IsBusy).Select(Load)) : Task.CompletedTask;

    public async Task<(bool Success, string Message)> LoadRewarAd(RewardAdType placement)
    {
        if (!AdNetwork.IsAllowed || !units.TryGetValue(placement, out var unit)) return (false, "Connection is Off!");
        // Asked before the status, because a unit whose advertisement is on the screen is still
        // Ready.
        if (unit.IsBusy) return (false, "Reward still loading ads!");
        if (unit.Status == AdStatus.Ready) return (true, "Reward Already Loaded!");
        // Clears an earlier Failed, so that it does not remain when the next line declines to
        // load.
        unit.Status = AdStatus.NotLoaded;
        return AdNetwork.MayLoad && AdNetwork.IsQuick ? await Load(unit) : (false, "Bad Internet Connection!");
    }

    /// <summary>Shows an advertisement. However it ends, the advertisement is used up and the next one is loaded.</summary>
    public async Task<AdOutcome> Show(RewardAdType placement)
    {
        if (!IsReady(placement)) return AdOutcome.Failed;
        var unit = units[placement];
        (unit.IsBusy, isRewardShow) = (true, true);
        var outcome = await AdNetwork.Show(unit.Ad!, true);
        if (outcome != AdOutcome.Failed)
        {
            AdNetwork.Track("impression", "rewarded");
            OutsideServices.Analytics.Send(
                "ad_impression", ("ad_format", "Rewards"), ("value", unit.Ad!.value), ("currency", unit.Ad.currency));
        }
        (unit.Ad, unit.Status, unit.IsBusy, isRewardShow) = (null, AdStatus.NotLoaded, false, false);
        // Has to follow the reset above, since a busy or Ready unit would not be loaded again. The
        // outcome is returned without awaiting this.
        Wait.Run(() => LoadRewarAd(placement));
        return outcome;
    }

    private static async Task<(bool, string)> Load(Unit unit)
    {
        unit.IsBusy = true;
        var reply = await AdNetwork.Load(unit.Id);
        (unit.Ad, unit.Status, unit.IsBusy) = (reply.Result, reply.IsSuccess ? AdStatus.Ready : AdStatus.Failed, false);
        return (reply.IsSuccess, reply.IsSuccess ? "" : $"Rewarded ad failed to load an ad with error : {reply.Message}");
    }
}
