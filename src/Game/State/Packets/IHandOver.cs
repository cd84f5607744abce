namespace CoreGame;

/// What one scene can leave for the next. The intermission and `Arrival` look at it in an order that matters.
public interface IHandOver;
