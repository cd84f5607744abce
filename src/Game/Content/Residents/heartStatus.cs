namespace CoreGame;

public enum heartColor
{
    grey, red, blue,
}

/// <summary>How one of the hearts beside a resident looks.</summary>
public sealed record heartStatus(bool isVisible, heartColor color);
