/*
 * Checks ScrollList and PageGrid by pulling, wheeling and pressing keys as a player would, and
 * then looks at which rows or cells are visible. Both fill methods run a frame at the end, so that
 * the layout stands before the first input. The lists lie in the middle of the window, where a
 * press at zero hits them, and longer runs let their movement come to rest.
 */
using System.Numerics;
using Tirovan.Engine;

namespace Tirovan.Tests.Interface;

public sealed class ListTests : InterfaceTest
{
    private ScrollList FillList(int rows)
    {
        var list = Window.Add(new ScrollList { Size = new(400, 300) });
        for (var i = 0; i < rows; i++) list.Add(new Button { Name = $"row {i}", Size = new(list.RowWidth, 88) }).Clicked += () => { };
        Host.Frame();
        return list;
    }

    [Fact]
    public void A_long_list_is_pulled_wheeled_and_follows_the_focus()
    {
        var list = FillList(10);
        Assert.Equal(["row 0", "row 1", "row 2"], Seen(list));

        App.Input.PointerPress(Vector2.Zero);
        App.Input.PointerMove(new(0, 200));
        // The pointer rests before it lets go, so that the pull of 200 alone decides where the
        // list stops.
        Host.Run(0.5f);
        App.Input.PointerRelease(new(0, 200));
        Host.Run(1);
        Assert.Equal(["row 2", "row 3", "row 4"], Seen(list));

        App.Input.PointerMove(Vector2.Zero);
        App.Input.Wheel(100);
        Host.Run(1);
        Assert.Equal("row 0", Seen(list)[0]);

        // Without a focus the first Tab takes row 0, so the tenth arrives at row 9 and the list
        // has to follow.
        App.Scenes.Current!.Interface.Focus = null;
        for (var i = 0; i < 10; i++) Press(Key.Tab);
        Host.Run(1);
        Assert.Equal("row 9", Seen(list)[^1]);
    }

    [Fact]
    public void Pulling_a_list_presses_no_row()
    {
        var list = FillList(10);
        var clicked = false;
        ((Button)list.Children[1]).Clicked += () => clicked = true;

        App.Input.PointerPress(Vector2.Zero);
        App.Input.PointerMove(new(0, 30));
        // The pointer comes back to within 3 of where it was pressed. The list has to remember the
        // pull of 30, since the release alone looks like a click.
        App.Input.PointerMove(new(0, 3));
        App.Input.PointerRelease(new(0, 3));

        Assert.False(clicked);
    }

    /// <summary>A page is 368 wide and turns when 30 % of it have been pulled away.</summary>
    [Theory]
    [InlineData(0, -105, 0), InlineData(0, -115, 1), InlineData(0, 200, 0), InlineData(1, 115, 0), InlineData(1, -200, 1)]
    public void Pages_are_pulled_sideways(int page, float way, int pageAfter)
    {
        // 30 % of 368 is 110.4, so a pull of 105 falls back and one of 115 turns. A pull of 200
        // before the first page or past the last leads nowhere.
        var grid = FillPages();
        grid.GoTo(page);
        Host.Run(0.3f);

        App.Input.PointerPress(Vector2.Zero);
        for (var i = 1; i <= 5; i++) App.Input.PointerMove(new(way * i / 5, 0));
        Host.Frame();
        App.Input.PointerRelease(new(way, 0));
        Host.Run(0.3f);

        Assert.Equal(pageAfter, grid.Page);
        Assert.Equal(pageAfter == 0 ? 12 : 1, grid.Children.Count(cell => cell.Visible));
    }

    [Fact]
    public void A_key_that_turns_the_page_takes_the_focus_along()
    {
        var (grid, all) = (FillPages(), App.Scenes.Current!.Interface);
        all.Focus = grid.Children[5];
        Press(Key.PageDown);
        // Cells 0 to 11 fill the first page, so 12 is the one cell the focus can go to.
        Assert.Same(grid.Children[12], all.Focus);
    }

    [Fact]
    public void A_page_without_cells_is_gone()
    {
        var grid = FillPages();
        Assert.True(grid.Turn(1));
        Assert.False(grid.Turn(1));

        // Twelve cells are left and fit on one page. The grid was on the second, so the next frame
        // has to bring it back to the first.
        grid.Children[0].Remove();
        Host.Frame();
        Assert.Equal((0, 1), (grid.Page, grid.PageCount));
    }

    private PageGrid FillPages()
    {
        var grid = Window.Add(new PageGrid(4, 3, new(80, 80)));
        // One cell more than the 4 * 3 of a page, which makes a second page with a single cell.
        for (var i = 0; i < 13; i++) grid.Add(new Widget { Size = new(80) });
        Host.Frame();
        return grid;
    }

    private static string[] Seen(ScrollList list) => [.. list.Children.Where(row => row.IsOnScreen).Select(row => row.Name)];
}
