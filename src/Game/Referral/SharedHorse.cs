namespace CoreGame;

/// <summary>Gives the horse, a special reward for mentors, to each of the player's games.</summary>
public static class SharedHorse
{
    public static void CheckReferralRewards()
    {
        if (ReferalManager.UserReferal is { SpesialReward: > 0 } && ReferalManager.RewardReferal != null
            && MentorRewards.Of(new(ClaimKind.Special)).Exists(reward => reward.pet?.alias == petAlias.horse01))
            PetSystem.UnlockFullSkill_Horse01();
    }
}
