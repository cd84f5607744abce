using CoreGame;

namespace Tirovan.Tools;

/// <summary>Plays the first errand in town: Pak RT's letters, of which every neighbour gets one.</summary>
public sealed class LetterRound(Player player, Newcomer newcomer)
{
    private const int Evening = 21 * 60, MostSteps = 200;

    public static bool IsOver => !GameData.CITIZEN_LETTERS_NPC.Contains(0);

    /// <summary>Delivers letters until the evening:
    /// gives one to each person below the arrow, and asks the phone when there is no arrow.</summary>
    public void CarryOn()
    {
        var steps = 0;
        for (newcomer.ReadOn(); !IsOver && GameData.currentTime < Evening; newcomer.ReadOn())
        {
            if (++steps > MostSteps)
                throw new CannotException($"the day does not end in {player.Scene.Name}, on the way to {ArrowPointer.TargetNPC}");
            player.Wait(0.3f);
            if (!newcomer.IsIdle) continue;
            if (newcomer.Seen<ArrowPointerBehaviour>() is not { } arrow) AskTheWay();
            else if (arrow.Resident is not { } reader) newcomer.Follow(arrow);
            else
            {
                newcomer.Approach(reader);
                newcomer.Looks?.Invoke();
                if (reader.Entity.ActiveInScene && newcomer.IsIdle) newcomer.Give(ItemEnum.SuratWarga, reader.Entity);
            }
        }
    }

    private void AskTheWay()
    {
        var message = QuestMessage.Of(QuestManager.GetGuidanceQuest(GuidanceQuestType.CitizenLetters02)!).Title;
        foreach (var button in new[] { nameof(popupName.hapeMain), nameof(popupName.smsQuest), message, "guide", "yes" })
            newcomer.Press(button);
        if (Habits.Popup is CupboardInstantPopup)
            for (var taken = 0; taken < 3 && newcomer.Seen<StoredItem>(IsLetter) is { } letters; taken++) newcomer.Press(letters);
        else if (Habits.Popup is DialogueSystem)
        {
            // There is nobody in the street
            newcomer.GoTo(nameof(sceneName.area01));
            player.Wait(30);
        }

        static bool IsLetter(StoredItem tile) => tile.Item?.libraryIndex == (int)ItemEnum.SuratWarga;
    }
}
