/*
 * Ties an ability to the item worn for it and tells how far a given pet has come with it.
 * NPCDataLibrary supplies abilities and training progress, while Worn picks the pet's field that
 * both Equip and IsEquipped use.
 */
namespace CoreGame;

/// <summary>Something that a pet can be taught, and what it must wear for that.</summary>
public sealed record PetSkill(petAbilityType Ability, ItemEnum Tool)
{
    public static readonly PetSkill
        Following = new(petAbilityType.followPlayer, ItemEnum.kalungHewan),
        Carrying = new(petAbilityType.carryingItem, ItemEnum.tasHewan),
        Finding = new(petAbilityType.givingItem, ItemEnum.itemKit);

    public string Name => NPCDataLibrary.getPetSkillName(Ability);

    /// <summary>The skills that this kind of pet can learn.</summary>
    public static IEnumerable<PetSkill> Of(petData pet) =>
        ((PetSkill[])[Following, Carrying, Finding]).Where(skill => NPCDataLibrary.checkPetAbility(pet.alias, skill.Ability));

    public static ItemEnum getTrainingTreats(petData pet) => pet.treat;

    public int Experience(petData pet) => NPCDataLibrary.getPetSkillXP(pet, Ability);
    public bool IsInTraining(petData pet) => NPCDataLibrary.isPetStillTrainingSkill(pet, Ability);
    /// <summary>
    /// A negative number means that nothing is worn; zero already counts as worn.
    /// </summary>
    public bool IsEquipped(petData pet) => Worn(pet) >= 0;
    public bool IsMastered(petData pet) => NPCDataLibrary.checkPetAbility(pet.alias, Ability) && !IsInTraining(pet) && IsEquipped(pet);

    public void Equip(petData pet)
    {
        // Worn returns a reference, so this writes into the pet's own field.
        Worn(pet) = (int)Tool;
        itemLibrary.removeFirstItems(Tool, 1);
    }

    private ref int Worn(petData pet)
    {
        if (Ability == petAbilityType.followPlayer) return ref pet.petTagType;
        // Every ability but following and carrying ends at itemKitType, so a new skill needs its
        // own branch.
        return ref Ability == petAbilityType.carryingItem ? ref pet.carryBagType : ref pet.itemKitType;
    }
}
