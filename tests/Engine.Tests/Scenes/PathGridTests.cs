/*
 * Checks how PathGrid finds a way between two points once rectangles have been blocked. FindPath
 * fills the caller's list with corners, the start not among them, and its result tells whether a
 * way exists. Two tests share the wall from WithWall, and the third bars the grid completely.
 */
using System.Numerics;

namespace Tirovan.Engine.Tests;

public class PathGridTests
{
    private static readonly Rect wall = new(-0.2f, -4, 0.2f, 3);

    private static PathGrid WithWall()
    {
        var grid = new PathGrid(new(-5, -5, 5, 5));
        grid.Block(wall);
        return grid;
    }

    [Fact]
    public void A_way_goes_round_a_wall_and_touches_nothing()
    {
        var grid = WithWall();
        var path = new List<Vector2>();
        Assert.True(grid.FindPath(new(-3, 0), new(3, 0), path));
        Assert.Equal(new(3, 0), path[^1]);
        Assert.InRange(path.Count, 2, 5);
        Vector2 at = new(-3, 0);
        foreach (var corner in path)
        {
            // Each leg is sampled in steps of a fiftieth: 0.12 on a leg of 6 units, finer than the
            // wall's thickness of 0.4.
            for (var share = 0f; share <= 1; share += 0.02f)
                Assert.False(grid.IsBlocked(Vector2.Lerp(at, corner, share)), $"something stands between {at} and {corner}");
            at = corner;
        }
    }

    [Fact]
    public void A_blocked_goal_gives_way_to_the_nearest_free_place()
    {
        var grid = WithWall();
        var path = new List<Vector2>();
        Assert.True(grid.FindPath(new(3, 0), new(0.1f, 0), path));
        Assert.InRange(path[^1].X, 0.3f, 0.8f);
    }

    [Fact]
    public void Where_no_way_leads_the_path_ends_as_near_as_possible()
    {
        var grid = new PathGrid(new(-5, -5, 5, 5));
        // The bar reaches y = ±6 while the grid ends at ±5, so no gap is left.
        grid.Block(new Rect(-0.2f, -6, 0.2f, 6));
        var path = new List<Vector2>();
        Assert.False(grid.FindPath(new(-3, 0), new(3, 0), path));
        Assert.InRange(path[^1].X, -0.9f, -0.3f);
        grid.Unblock(new Rect(-0.2f, -6, 0.2f, 6));
        Assert.True(grid.FindPath(new(-3, 0), new(3, 0), path));
    }
}
