/*
 * Names advertisement profiles, message reports and test targets; without a none member, an unset
 * value reads as the first, such as offlineOnly.
 */
namespace CoreGame;

public enum adProfileEnum
{
    offlineOnly, limited, allAds,
}

public enum RewardAdType
{
    RewardAd_default, RewardAd_Tv, RewardAd_Hint, RewardAd_Job, RewardAd_Pray, RewardAd_Daily,
}

/// <summary>Why a message of another player is reported.</summary>
public enum reportReason
{
    Spamming, InappropriateLanguage, Phishing, AskingPersonalDataInfo, AdvertisingSpammingScamming,
}

public enum whatToTestEnum
{
    conversation, cutscene, cgscene,
}
