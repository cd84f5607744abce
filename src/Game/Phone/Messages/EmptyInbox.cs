namespace CoreGame;

/// Tells where quests come from, and who has one to give.
public sealed class EmptyInbox : Column
{
    private const float Width = 900;

    public EmptyInbox() : base(18)
    {
        var asking = QuestManager.AvailableDailyQuest.Select(quest => (NPCAlias)quest.owner).Distinct().ToArray();
        Add(new SlotImage(Icons.Get("app-messages"), 168));
        Add(new Label(TextLibrary.showText("tX_noMessage"), Style.Name.Centered) { Size = new(Width, 56) });
        Add(new Label(TextLibrary.showText("tX_noMessageHint"), Style.Note.Centered with { Size = 32 }) { Size = new(Width, 0) });
        if (asking.Length > 0) Add(new Faces(TextLibrary.showText("tX_noMessageAsking"), asking));
    }
}
