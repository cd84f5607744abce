/*
 * Builds the choices for one pet from its home, trust, skills and the current walk. Of wraps each
 * command that Commands yields in an option with an empty label, so the yield order is the order
 * of the list.
 */
namespace CoreGame;

/// <summary>What the player can do with a pet.</summary>
public static class PetOptions
{
    public static List<NPCOption> Of(petData pet) =>
        [.. Commands(pet).Select(command => new NPCOption("", new functionAspect(command, pet)))];

    private static IEnumerable<NPCOptionButtonFunctionsEnum> Commands(petData pet)
    {
        yield return NPCOptionButtonFunctionsEnum.petConversation;
        if (!pet.hasHome)
        {
            // A pet without a home offers only talk, plus adoption once its trust is above zero
            // and fewer pets of its type are housed than the house can hold.
            if (pet.trustLevel > 0 && PetSystem.HasRoomFor(pet)) yield return NPCOptionButtonFunctionsEnum.petAdopt;
            yield break;
        }
        var walksAlong = pet.alias == GameData.currentWalkPetAlias;
        // While the player is out with the horse, no other pet can come along
        var mayCome = !PetSystem.HorseIsHisVehicle || pet.alias == petAlias.horse01;
        if (PetSkill.Of(pet).Any(skill => skill.IsInTraining(pet))) yield return NPCOptionButtonFunctionsEnum.petTraining;
        if (PetSkill.Following.IsMastered(pet) && mayCome && !walksAlong) yield return NPCOptionButtonFunctionsEnum.petFollow;
        if (PetSkill.Carrying.IsMastered(pet)) yield return NPCOptionButtonFunctionsEnum.petInventory;
        if (PetSkill.Finding.IsMastered(pet) && mayCome) yield return NPCOptionButtonFunctionsEnum.petGiveItem;
        if (walksAlong) yield return NPCOptionButtonFunctionsEnum.petUnfollow;
    }
}
