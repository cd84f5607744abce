using static CoreGame.Trick;

namespace CoreGame;

/// <summary>What makes a pet itself.</summary>
/// <param name="Pace">Units a second when it strolls.</param>
/// <param name="Range">How far it strolls from its place.</param>
/// <param name="Plea">How it asks for something to eat.</param>
/// <param name="Habits">What it does by itself; what stands there twice is done twice as often.</param>
public sealed record PetNature(soundEnum Voice, float Pace, float Range, Trick Plea, Trick Joy, Trick[] Habits)
{
    private static readonly Dictionary<petAlias, PetNature> all = new()
    {
        // Half asleep, until it finds its tail
        [petAlias.dog01] = new(soundEnum.yap, 1.8f, 1.6f, Beg, Spin, [Sleep, Spin, Sit, Wag]),
        // Always on duty
        [petAlias.dog02] = new(soundEnum.bark, 1.4f, 2.4f, Sit, Hop, [Sit, Sit, Watch]),
        // Owns the place, and moves as little as an owner must
        [petAlias.cat01] = new(soundEnum.mrrow, 0.7f, 0.8f, Sit, Wag, [Sleep, Sleep, Sit]),
        // Steals socks and hides them
        [petAlias.cat02] = new(soundEnum.miaow, 2.2f, 2.2f, Beg, Hop, [Jump, Dig, Sit, Watch]),
        [petAlias.rusa01] = new(soundEnum.fawn, 1.2f, 1.4f, Wag, Hop, [Watch, Graze, Watch]) { IsShy = true },
        // Eats everything
        [petAlias.kambing01] = new(soundEnum.goat, 0.8f, 1, Beg, Wag, [Graze, Graze, Graze, Sleep]),
        // Finds it much too warm here
        [petAlias.rusa02] = new(soundEnum.sleighBell, 0.8f, 1, Wag, Hop, [Sit, Sleep, Graze]),
        // Has two good sides
        [petAlias.horse01] = new(soundEnum.neigh, 1.3f, 1, ShowOff, Beg, [ShowOff, ShowOff, Graze]),
        // Every day is a party
        [petAlias.kambing02] = new(soundEnum.bleat, 2.4f, 1.6f, Hop, Spin, [Hop, Spin, Jump, Graze]),
        // Cannot leave the ground alone
        [petAlias.kambing03] = new(soundEnum.scrape, 1, 1.2f, Dig, Hop, [Dig, Dig, Graze]),
    };

    /// <summary>The cat with the rubber duck on its head.</summary>
    private static readonly PetNature drusel =
        all[petAlias.cat02] with { Voice = soundEnum.suaraDrusel, Joy = Spin, Habits = [Sit] };

    /// <summary>Backs away from somebody whom it hardly knows.</summary>
    public bool IsShy { get; init; }

    public static PetNature Of(petData pet) => pet.alias == petAlias.cat02 && GameData.DRUSEL_INDICATOR ? drusel : all[pet.alias];
}
