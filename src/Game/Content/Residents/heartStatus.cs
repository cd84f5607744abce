namespace CoreGame;

public enum heartColor
{
    grey, red, blue,
}

/// How one of the hearts beside a resident looks.
public sealed record heartStatus(bool isVisible, heartColor color);
