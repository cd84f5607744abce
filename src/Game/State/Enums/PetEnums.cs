/*
 * Names pets and their traits; nameof(petAlias.kambing01) is also a lookup key in the goat shop.
 */
namespace CoreGame;

public enum petAlias
{
    none = -1, dog01, dog02, cat01, cat02, rusa01, kambing01, rusa02, horse01, kambing02, kambing03,
}

public enum petType
{
    none = -1, small, big,
}

public enum petAbilityType
{
    none = -1, followPlayer, givingItem, carryingItem, vehicle,
}
