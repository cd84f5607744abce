namespace CoreGame;

/// <summary>The way a character faces.</summary>
public enum Direction
{
    front, left, back, right,
}

public enum characterAnimation
{
    idlefront, idleback, idleleft, idleright, walkfront, walkback, walkleft, walkright,
}
