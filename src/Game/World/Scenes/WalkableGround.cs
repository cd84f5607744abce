namespace CoreGame;

/// <summary>Where one can walk in a scene before anything is put into it.</summary>
public static class WalkableGround
{
    public static PathGrid Of(SceneFile file)
    {
        var b = file.Bounds;
        // Outdoors the ground goes on a little beyond the edge, so that the player can walk out of the scene
        var grid = new PathGrid(file.IsRoom ? new(b.Left + 0.22f, b.Bottom, b.Right - 0.22f, b.Top - 0.1f) : b.Grow(1));
        foreach (var line in SceneLine.All(file.Floors).Where(line => !file.IsRoom && line.Curve != ""))
        {
            if (Ground.IsWater(line)) grid.Flood(Curve.Parse(line.Curve, true));
            if (IsWay(line)) grid.Pave(Curve.Parse(line.Curve, false).Widen(line.Number("wide", 1)));
        }
        foreach (var curve in file.Closed) grid.Block(Curve.Parse(curve, true));
        foreach (var box in file.Blocks) grid.Block(box);
        return grid;
    }

    private static bool IsWay(SceneLine line) => line.Option("wide") != null
        && line.Piece.Split('/', '-') is [_, "dirt" or "paving" or "bricks" or "sand" or "asphalt" or "plaza" or "planks", ..];
}
