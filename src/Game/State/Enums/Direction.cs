namespace CoreGame;

/// The way a character faces.
public enum Direction
{
    front, left, back, right,
}

public enum characterAnimation
{
    idlefront, idleback, idleleft, idleright, walkfront, walkback, walkleft, walkright,
}
