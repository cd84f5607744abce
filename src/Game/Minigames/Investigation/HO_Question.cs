namespace CoreGame;

/// <summary>Asks before a hint is paid for or the search is given up. Without `agreed` it is only a message.</summary>
public sealed class HO_Question : menuBase
{
    public HO_Question(string question, Action? agreed, string note = "", bool canDecline = true)
    {
        var frame = agreed == null ? AddMessage() : AddQuestion("", () =>
        {
            closeMenu();
            agreed();
        });
        (Name, frame.Text, frame.Note) = ("question", question, note);
        (closeButton!.Enabled, closeButton.Visible) = (canDecline, canDecline);
    }
}
