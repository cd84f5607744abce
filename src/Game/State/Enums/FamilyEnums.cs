/*
 * Names family traits and business rooms; where none is -1, an unset field reads as the first real
 * member.
 */
namespace CoreGame;

public enum wifeSkillType
{
    none = -1, culinary, artCraft, literatur, healthFitness, beauty, communication, education,
}

public enum wifeBusinessRoom
{
    Catering, Author, Salon, CraftingWorkshop, CoursePlace, PhotoStudio,
}

public enum genderEnum
{
    none = -1, female, male,
}

public enum growthStageEnum
{
    none = -1, Baby, Toddler, Small, Big,
}
