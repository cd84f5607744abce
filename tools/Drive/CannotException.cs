namespace Tirovan.Tools;

/// <summary>Something that the script asks for cannot be done; the message says why.</summary>
public sealed class CannotException(string why) : Exception(why);
