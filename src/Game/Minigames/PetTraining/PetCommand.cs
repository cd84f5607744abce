namespace CoreGame;

/// <summary>One of the four things that a pet is told in its lessons. Each has its key, colour, sign and whistle.</summary>
public sealed record PetCommand(string Name, string TextKey, Key Key, string Family, soundEnum Whistle)
{
    public static readonly PetCommand
        Stay = new("stay", "tX_petTraining_stay", Key.A, "indigo", soundEnum.whistleStay),
        Jump = new("jump", "tX_petTraining_jump", Key.S, "sun", soundEnum.whistleJump),
        Carry = new("carry", "tX_petTraining_carry", Key.D, "pink", soundEnum.whistleCarry),
        Go = new("go", "tX_petTraining_gothere", Key.F, "teal", soundEnum.whistleGo);

    public static readonly PetCommand[] All = [Stay, Jump, Carry, Go];

    public string Text => TextLibrary.showText(TextKey);
    public Picture Sign => Icons.Get($"command-{Name}");
}
