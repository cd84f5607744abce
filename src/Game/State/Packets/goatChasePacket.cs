namespace CoreGame;

/// <summary>Haji Mamat's goats, as far as the orphans' story needs them.</summary>
public sealed class goatChasePacket : MinigamePacket;
