namespace CoreGame;

/// Tells where quests come from, and who has one to give.
public sealed class EmptyInbox : Column
{
    private const float Width = 900;

    public EmptyInbox() : base(18)
    {
        var asking = QuestManager.AvailableDailyQuest.Select(quest => ((NPCAlias)quest.owner).ToString()).Distinct().ToArray();
        Add(new SlotImage(Icons.Get("app-messages"), 168));
        Add(new Label(TextLibrary.showText("tX_noMessage"), Style.Name.Centered) { Size = new(Width, 56) });
        Add(new Label(TextLibrary.showText("tX_noMessageHint"), Style.Note.Centered with { Size = 32 }) { Size = new(Width, 0) });
        if (asking.Length == 0) return;
        Add(new Label(TextLibrary.showText("tX_noMessageAsking"), Style.Text.Centered) { Size = new(Width, 48) });
        var faces = Add(new Row(24));
        foreach (var resident in asking)
        {
            var person = faces.Add(new Column(10));
            person.Add(new SenderFace(NPCPortraitLibrary.LookOf(resident), 112));
            person.Add(new Label(TextDisplayHelper.DisplayCharacterName(resident), Style.Note.Centered) { Size = new(220, 40) });
        }
    }
}
