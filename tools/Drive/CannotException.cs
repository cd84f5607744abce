namespace Tirovan.Tools;

/// Something that the script asks for cannot be done; the message says why.
public sealed class CannotException(string why) : Exception(why);
