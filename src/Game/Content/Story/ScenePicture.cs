namespace CoreGame;

/// <summary>A picture of an illustrated scene, composed from the game's own art: figures and things before a place of the town,
/// or before the drawing in art/views that `View` names.</summary>
public sealed record ScenePicture(
    sceneName Backdrop, string View, dayPart Time, PictureLight Light,
    IReadOnlyList<PictureFigure> Figures, IReadOnlyList<string> Props, PictureShot Shot = PictureShot.close, float Aside = 0)
{
    /// <summary>Where this person stands in the picture, whatever he wears; null when he is not in it.</summary>
    public float? PlaceOf(string who) =>
        Figures.FirstOrDefault(figure => figure.Who.Split('/')[0].Equals(who, StringComparison.OrdinalIgnoreCase))?.X;
}

/// <summary>A person in a picture. `X` goes from 0 at the left edge to 1 at the right. `Holds` names a baby on the arm. In a wide
/// picture he has a pose, may stand further back (`Y`) and holds a `Thing`; without a person the thing stands there alone.</summary>
public sealed record PictureFigure(
    string Who, expressionOption Mood, float X, float Size, Direction Turned, string Holds = "", bool Asleep = false,
    string Pose = "stand", float Y = 0, string? Thing = null);

/// <summary>How the people are shown: only their faces, or from head to foot.</summary>
public enum PictureShot { close, wide }

public enum PictureLight { warm, cool, dusk, night, memory }
