/*
 * Shows the age and condition of one plot as text and bars, above a column of chores that the
 * caller fills. Refresh updates the texts and empties the column, so Offer has to be called after
 * it, once for each chore. Update and Paint read the plot themselves, so the bars follow a change
 * without Refresh, but the texts do not.
 */
namespace CoreGame;

/// <summary>How a plant is doing, and what can be done for it.</summary>
public sealed class CarePage : Widget
{
    private const float Width = 760, BarWidth = 420;
    private readonly Plot plot;
    private readonly Label conditionText, daysText;
    private readonly Column chores;
    /// <summary>
    /// The values the bars show now. They start at 0, so the bars fill up from empty when the page
    /// appears.
    /// </summary>
    private float growth, health;

    public CarePage(Plot plot)
    {
        (this.plot, Size) = (plot, new(Width, 680));
        conditionText = Add(new Label("", Style.Name with { MaxLines = 1 }) { Size = new(Width - 20, 56), Position = new(0, 296) });
        daysText = AddNote("", 214);
        AddNote(TextLibrary.showText("tX_plantHealth"), 146);
        chores = Add(new Column(16) { Position = new(0, -140) });
    }

    /// <summary>
    /// Age 3 of 4 gives 0.75, and a plant past its ripe age stays at 1. The inner Max prevents a
    /// division by zero.
    /// </summary>
    private float Growth => Math.Min(1, (float)plot.Slot.plantAge / Math.Max(1, plot.RipeAge));
    private float Health => (float)plot.Slot.plantCondition / Plot.BestCondition;

    /// <summary>Shows how the plant is doing now, and removes the chores that were offered before.</summary>
    public void Refresh()
    {
        // The order matters: a dead or ripe plant is reported as such whatever its condition, and
        // weeds are named before thirst when a plant has both.
        var (text, colour) = plot.State switch
        {
            PlotState.Dead => ("tX_plantDead", Style.Soft),
            PlotState.Ripe => ("tX_readyHarvest", Style.Gain),
            _ when plot.Slot.plantCondition < Plot.Healthy =>
                (plot.HasWeeds ? "tX_plantChoked" : plot.IsThirsty ? "tX_plantWilting" : "tX_plantWeak", Style.Loss),
            _ => (plot.HasWeeds ? "tX_plantWeedy" : plot.IsThirsty ? "tX_plantDry" : "tX_plantFine", Style.Ink),
        };
        (conditionText.Text, conditionText.Color) = (TextLibrary.showText(text), colour);
        daysText.Text = TextLibrary.showText("tX_plantDay", $"{Math.Min(plot.Slot.plantAge, plot.RipeAge)}", $"{plot.RipeAge}");
        chores.Clear();
    }

    /// <summary>Adds a chore. Without `work` it is shown in grey, because there is no need for it now.</summary>
    public ShopRow Offer(string name, Picture picture, string text, WorkCost cost, Action? work)
    {
        var row = chores.Add(new ShopRow(Width, picture, text, $"{cost.Minutes} {TextLibrary.showText("tX_minute")}", work));
        (row.Name, row.Enabled, row.Opacity) = (name, work != null, work != null ? 1 : 0.45f);
        row.Show(new Amount("energy", cost.Energy));
        return row;
    }

    /// <summary>Disables all chores while one of them is being done.</summary>
    public void Hold()
    {
        // Nothing here enables the rows again; the next Refresh drops them and Offer builds new
        // ones.
        foreach (var row in chores.Children) (row.Enabled, row.Opacity) = (false, 0.45f);
    }

    protected override void Update()
    {
        // Closes a share of the gap in each frame, 0.14 of it at 0.02 seconds. The limit of 1
        // keeps a slow frame from overshooting.
        var step = Math.Min(1, App.Time.Delta * 7);
        (growth, health) = (growth + (Growth - growth) * step, health + (Health - health) * step);
    }

    protected override void Paint(Painter painter)
    {
        // The middle is 170, so the bars reach from -40 to 380, the right edge of the page. The
        // notes end at -60.
        const float middle = (Width - BarWidth) / 2;
        Shapes.Bar(painter, Rect.Around(new(middle, 214), new(BarWidth, 38)), growth, "sun");
        var isWilting = plot.Slot.plantCondition < Plot.Healthy;
        Shapes.Bar(painter, Rect.Around(new(middle, 146), new(BarWidth, 38)), health, isWilting ? "rose" : "leaf");
    }

    private Label AddNote(string text, float y) => Add(new Label(text, Style.Text with { MaxLines = 1 })
    {
        Size = new(Width - BarWidth - 30, 48), Position = new(-BarWidth / 2 - 5, y),
    });
}
