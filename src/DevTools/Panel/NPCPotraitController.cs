/*
 * Shows one portrait and beside it buttons that set its expression or its look at once.
 */
namespace CoreGame;

/// <summary>For artists: the portrait of one person in each outfit and with each expression.</summary>
public sealed class NPCPotraitController : menuBase
{
    private const int Rows = 6;

    public NPCPotraitController(string who)
    {
        var frame = AddClosable(new PanelFrame(who, new(1500, 860)));
        var portrait = frame.Add(new PortraitView(who, expressionOption.Happy) { Size = new(560, 700), Position = new(-400, -30) });
        foreach (var (i, mood) in Enum.GetValues<expressionOption>().Index()) Offer(i, $"{mood}", () => portrait.Expression = mood);
        // The looks begin at place 6, in the column after the expressions, and stop at twelve,
        // which fills two columns.
        foreach (var (i, look) in Looks.Names.Where(look => look.Split('/')[0] == who).Take(Rows * 2).Index())
            Offer(Rows + i, look.Split('/')[^1], () => portrait.Look = look);

        // Places run down a column of six: place 7 is column 1, row 1, so x = 300 and y = 132.
        void Offer(int place, string text, Action show) => frame.Add(new PushButton(text, show, ButtonKind.Other)
        {
            Size = new(240, 84), Position = new(40 + place / Rows * 260, 240 - place % Rows * 108),
        });
    }
}
