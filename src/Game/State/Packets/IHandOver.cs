namespace CoreGame;

/// <summary>Data that one scene can leave for the next. The intermission scene and `Arrival` check its kinds in an order that
/// matters.</summary>
public interface IHandOver;
