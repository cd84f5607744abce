namespace CoreGame;

/// <summary>What one scene can leave for the next. The intermission and `Arrival` look at it in an order that matters.</summary>
public interface IHandOver;
