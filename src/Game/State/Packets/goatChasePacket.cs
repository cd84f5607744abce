namespace CoreGame;

/// Haji Mamat's goats, as far as the orphans' story needs them.
public sealed class goatChasePacket : MinigamePacket;
