namespace CoreGame;

/// <summary>The popup to go back to.</summary>
public sealed record popupOriginPacket(popupName _popupName, object? passedData = null);

/// <summary>The entry of a list that the opened popup shows first.</summary>
public sealed record popupAutoScrollPacket(object scrollTo);
