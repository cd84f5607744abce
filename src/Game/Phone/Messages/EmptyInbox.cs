namespace CoreGame;

/// <summary>Shown when there are no messages. Tells where quests come from, and which residents have one now.</summary>
public sealed class EmptyInbox : EmptyPage
{
    public EmptyInbox() : base("app-messages", "tX_noMessage", "tX_noMessageHint")
    {
        var asking = QuestManager.AvailableDailyQuest.Select(quest => (NPCAlias)quest.owner).Distinct().ToArray();
        if (asking.Length > 0) Add(new Faces(TextLibrary.showText("tX_noMessageAsking"), asking));
    }
}
