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
        [petAlias.dog01] = new(soundEnum.yap, 1.8f, 1.6f, Trick.Beg, Trick.Spin, [Trick.Sleep, Trick.Spin, Trick.Sit, Trick.Wag]),
        // Always on duty
        [petAlias.dog02] = new(soundEnum.bark, 1.4f, 2.4f, Trick.Sit, Trick.Hop, [Trick.Sit, Trick.Sit, Trick.Watch]),
        // Owns the place, and moves as little as an owner must
        [petAlias.cat01] = new(soundEnum.mrrow, 0.7f, 0.8f, Trick.Sit, Trick.Wag, [Trick.Sleep, Trick.Sleep, Trick.Sit]),
        // Steals socks and hides them
        [petAlias.cat02] = new(soundEnum.miaow, 2.2f, 2.2f, Trick.Beg, Trick.Hop, [Trick.Jump, Trick.Dig, Trick.Sit, Trick.Watch]),
        [petAlias.rusa01] = new(soundEnum.fawn, 1.2f, 1.4f, Trick.Wag, Trick.Hop, [Trick.Watch, Trick.Graze, Trick.Watch]) { IsShy = true },
        // Eats everything
        [petAlias.kambing01] = new(soundEnum.goat, 0.8f, 1, Trick.Beg, Trick.Wag, [Trick.Graze, Trick.Graze, Trick.Graze, Trick.Sleep]),
        // Finds it much too warm here
        [petAlias.rusa02] = new(soundEnum.sleighBell, 0.8f, 1, Trick.Wag, Trick.Hop, [Trick.Sit, Trick.Sleep, Trick.Graze]),
        // Has two good sides
        [petAlias.horse01] = new(soundEnum.neigh, 1.3f, 1, Trick.ShowOff, Trick.Beg, [Trick.ShowOff, Trick.ShowOff, Trick.Graze]),
        // Every day is a party
        [petAlias.kambing02] = new(soundEnum.bleat, 2.4f, 1.6f, Trick.Hop, Trick.Spin, [Trick.Hop, Trick.Spin, Trick.Jump, Trick.Graze]),
        // Cannot leave the ground alone
        [petAlias.kambing03] = new(soundEnum.scrape, 1, 1.2f, Trick.Dig, Trick.Hop, [Trick.Dig, Trick.Dig, Trick.Graze]),
    };

    /// <summary>The cat with the rubber duck on its head.</summary>
    private static readonly PetNature drusel =
        all[petAlias.cat02] with { Voice = soundEnum.suaraDrusel, Joy = Trick.Spin, Habits = [Trick.Sit] };

    /// <summary>Backs away from somebody whom it hardly knows.</summary>
    public bool IsShy { get; init; }

    public static PetNature Of(petData pet) => pet.alias == petAlias.cat02 && GameData.DRUSEL_INDICATOR ? drusel : all[pet.alias];
}
