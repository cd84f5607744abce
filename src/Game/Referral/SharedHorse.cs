namespace CoreGame;

/// <summary>The horse that a mentor has won trots along into all his games.</summary>
public static class SharedHorse
{
    public static void CheckReferralRewards()
    {
        if (ReferalManager.UserReferal is { SpesialReward: > 0 } && ReferalManager.RewardReferal != null
            && MentorRewards.Of(new(ClaimKind.Special)).Exists(reward => reward.pet?.alias == petAlias.horse01))
            PetSystem.UnlockFullSkill_Horse01();
    }
}
