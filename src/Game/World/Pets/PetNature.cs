using static CoreGame.Trick;

namespace CoreGame;

/// <summary>The character of a pet: its voice, how far it strolls and what it likes to do.</summary>
/// <param name="Pace">Units a second when it strolls.</param>
/// <param name="Range">How far it strolls from its place.</param>
/// <param name="Plea">How it asks for something to eat.</param>
/// <param name="Habits">What it does by itself; a trick that is listed twice is done twice as often.</param>
public sealed record PetNature(soundEnum Voice, float Pace, float Range, Trick Plea, Trick Joy, Trick[] Habits)
{
    private static readonly Dictionary<petAlias, PetNature> all = new()
    {
        // A sleepy dog that chases its tail
        [petAlias.dog01] = new(soundEnum.yap, 1.8f, 1.6f, Beg, Spin, [Sleep, Spin, Sit, Wag]),
        // A watchful dog
        [petAlias.dog02] = new(soundEnum.bark, 1.4f, 2.4f, Sit, Hop, [Sit, Sit, Watch]),
        // A lazy cat
        [petAlias.cat01] = new(soundEnum.mrrow, 0.7f, 0.8f, Sit, Wag, [Sleep, Sleep, Sit]),
        // A playful cat that digs
        [petAlias.cat02] = new(soundEnum.miaow, 2.2f, 2.2f, Beg, Hop, [Jump, Dig, Sit, Watch]),
        [petAlias.rusa01] = new(soundEnum.fawn, 1.2f, 1.4f, Wag, Hop, [Watch, Graze, Watch]) { IsShy = true },
        // A goat that eats all day
        [petAlias.kambing01] = new(soundEnum.goat, 0.8f, 1, Beg, Wag, [Graze, Graze, Graze, Sleep]),
        // A reindeer that rests, because it is too warm here
        [petAlias.rusa02] = new(soundEnum.sleighBell, 0.8f, 1, Wag, Hop, [Sit, Sleep, Graze]),
        // A vain horse that likes to be seen
        [petAlias.horse01] = new(soundEnum.neigh, 1.3f, 1, ShowOff, Beg, [ShowOff, ShowOff, Graze]),
        // A lively goat
        [petAlias.kambing02] = new(soundEnum.bleat, 2.4f, 1.6f, Hop, Spin, [Hop, Spin, Jump, Graze]),
        // A goat that digs all day
        [petAlias.kambing03] = new(soundEnum.scrape, 1, 1.2f, Dig, Hop, [Dig, Dig, Graze]),
    };

    /// <summary>The cat with the rubber duck on its head.</summary>
    private static readonly PetNature drusel =
        all[petAlias.cat02] with { Voice = soundEnum.suaraDrusel, Joy = Spin, Habits = [Sit] };

    /// <summary>True when the pet backs away from a player whom it hardly knows.</summary>
    public bool IsShy { get; init; }

    public static PetNature Of(petData pet) => pet.alias == petAlias.cat02 && GameData.DRUSEL_INDICATOR ? drusel : all[pet.alias];
}
