/*
 * Answers what a pet can learn and keeps its training XP, which lives in three separate counters
 * on petData. The ability chooses the counter, and GameData.petTrainingXPCeiling marks the end of
 * training. Abilities without a counter read as 0 and ignore increases.
 */
namespace CoreGame;

public sealed partial class NPCDataLibrary
{
    /// <summary>
    /// Following the player needs no entry in `learns`; an alias that is not in the list gives
    /// false even for that.
    /// </summary>
    public static bool checkPetAbility(petAlias alias, petAbilityType ability) =>
        Array.Find(petDataList, pet => pet.alias == alias) is { } pet
        && (ability == petAbilityType.followPlayer || pet.learns.Contains(ability));

    /// <summary>
    /// Vehicle is shut out because it has no counter: its XP would read 0 however much the pet
    /// trained.
    /// </summary>
    public static bool isPetStillTrainingSkill(petData pet, petAbilityType ability) =>
        ability is not (petAbilityType.vehicle or petAbilityType.none) && checkPetAbility(pet.alias, ability)
        && getPetSkillXP(pet, ability) < GameData.petTrainingXPCeiling;

    public static string getPetSkillName(petAbilityType ability) => ability switch
    {
        petAbilityType.followPlayer => TextLibrary.showText("tX_petSkill_followPlayer"),
        petAbilityType.givingItem => TextLibrary.showText("tX_petSkill_findItem"),
        petAbilityType.carryingItem => TextLibrary.showText("tX_petSkill_carryItem"),
        _ => "",
    };

    public static int getPetSkillXP(petData pet, petAbilityType ability) => ability switch
    {
        petAbilityType.followPlayer => pet.training_FollowPlayerXP,
        petAbilityType.givingItem => pet.training_giveItemXP,
        petAbilityType.carryingItem => pet.training_carryItemXP,
        _ => 0,
    };

    public static void increasePetSkillXP(petData pet, petAbilityType ability, int XPincrease)
    {
        // Only the upper end is limited: 5 below the ceiling, an increase of 10 adds just 5.
        var xp = Math.Min(getPetSkillXP(pet, ability) + XPincrease, GameData.petTrainingXPCeiling);
        switch (ability)
        {
            case petAbilityType.followPlayer: pet.training_FollowPlayerXP = xp; break;
            case petAbilityType.givingItem: pet.training_giveItemXP = xp; break;
            case petAbilityType.carryingItem: pet.training_carryItemXP = xp; break;
        }
    }

    /// <summary>Gives a pet a home with the player, and everything that it can learn.</summary>
    public static void ConformPetDataToMaxByType(petAlias petalias)
    {
        // An alias without a pet changes nothing.
        if (getPet(petalias.ToString()) is not { } pet) return;
        pet.hasHome = true;
        pet.trustLevel = 1;
        pet.trustXp = GameData.petTrustXPCeiling;
        // All three counters are filled, even for skills the pet does not learn; checkPetAbility
        // still answers false for those, since it reads `learns` and not the XP.
        pet.training_FollowPlayerXP = pet.training_giveItemXP = pet.training_carryItemXP = GameData.petTrainingXPCeiling;
        pet.petTagType = (int)ItemEnum.kalungHewan;
        // Bag and kit depend on what the pet learns, unlike the tag above; a pet without the skill
        // gets -1.
        pet.carryBagType = checkPetAbility(petalias, petAbilityType.carryingItem) ? (int)ItemEnum.tasHewan : -1;
        pet.itemKitType = checkPetAbility(petalias, petAbilityType.givingItem) ? (int)ItemEnum.itemKit : -1;
    }
}
