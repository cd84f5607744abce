namespace CoreGame;

/// The popup to go back to.
public sealed record popupOriginPacket(popupName _popupName, object? passedData = null);

/// The entry of a list that the opened popup shows first.
public sealed record popupAutoScrollPacket(object scrollTo);
