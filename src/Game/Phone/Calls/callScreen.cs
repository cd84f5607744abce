/*
 * Lists the residents whom the player has met and leads a call from the click to the conversation.
 * A click on a callItem runs callNPC, which opens Ringing over the page; when that has rung long
 * enough it runs Answer, and hanging up closes it instead.
 */
namespace CoreGame;

/// <summary>The phone numbers of all residents whom the player has met. A call only tells where a resident is.</summary>
[Popup(popupName.hapeCall)]
public sealed class callScreen() : hapeMenuBase(new(TextLibrary.showText("tX_app_calls")))
{
    public override void Start()
    {
        base.Start();
        addBreakMarker();
        var known = TownRoster.Residents.Where(TownRoster.IsMet).ToArray();
        if (known.Length == 0)
        {
            frame.Page.Add(new EmptyPage("app-calls", "tX_noContact", "tX_noContactHint"));
            return;
        }
        var list = frame.Page.Add(new ScrollList { Name = "contacts", Size = frame.Page.Size });
        // Two cells share a row, and the 12 taken off is the gap between them.
        list.AddCells(known.Select(resident => new callItem(resident, (list.RowWidth - 12) / 2, callNPC)), columns: 2);
    }

    private void callNPC(NPCData resident)
    {
        var ringing = new Ringing(resident, frame.Page.Size, () => Answer(resident), CloseInner);
        OpenInner(ringing, ringing);
    }

    private void Answer(NPCData resident)
    {
        soundLibrary.playSound(soundEnum.electronicClose);
        // The answer is worked out after the ringing and not at the click, so it fits the state at
        // that moment.
        var answer = CallAnswer.Of(resident, _gamebase.isOutsideTirovan);
        _gamebase.startConversation(answer.Text, answer.Speaker, answer.Expression.ToString());
    }
}
