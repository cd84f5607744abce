namespace CoreGame;

/// <summary>The chase for Haji Mamat's goats, as a part of the orphans' story.</summary>
public sealed class goatChasePacket : MinigamePacket;
