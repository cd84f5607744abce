using CoreGame;
using Tirovan.Tools;

namespace Tirovan.Tests;

/// An errand from the sign over a neighbour's head to the thanks on the phone.
public sealed class ErrandRoundTests : IDisposable
{
    private readonly Player player = Habits.AfterTheOpening(new() { });

    public void Dispose() => player.Dispose();

    [Fact]
    public void Tio_gets_his_fish_from_the_belt_and_pays_for_it()
    {
        var he = new Habits(player);
        var tio = NPCDataLibrary.getCharacter(NPCAlias.Tio)!;
        (tio.friendshipStatus, tio.relationshipLevel, tio.relationshipXp) = (1, 1, GameData.m_requiredXP[0]);
        QuestManager.startNewDailyQuest(QuestCategory.Fishing, NPCAlias.Tio);
        var errand = QuestManager.AvailableDailyQuest.Single();
        var fish = itemLibrary.instance.ReferenceItemList[errand.requirement[0].item.itemID];

        he.GoTo("area01");
        he.ReadOn();
        he.Use("/characters/Tio");
        player.Until(() => Habits.Popup is NPCOptionPopup, "Tio's choices", 20);
        player.Wait(2);
        player.Shot("/tmp/quests/e1.png");
        player.Tap(OptionLabels.Of(new giveQuestAspect(errand, QuestManagerType.DailyQuest)));
        player.Wait(4);
        player.Shot("/tmp/quests/e2.png");
        player.Tap("yes");
        Assert.Equal([errand], QuestManager.takenDailyQuest);

        DataLoader.addItem(fish);
        player.Wait(1);
        player.Drag(TextLibrary.showText(fish.itemName), "Tio");
        player.Wait(4);
        player.Shot("/tmp/quests/e3.png");
        he.ReadOn();
        Assert.Equal((0, errand.rewards[0].coupon), (itemLibrary.getTotalItemCount(fish.libraryIndex), GameData.coupon));

        player.Tap(nameof(popupName.hapeMain));
        player.Wait(1);
        player.Tap(nameof(popupName.smsQuest));
        player.Wait(1);
        player.Shot("/tmp/quests/e4.png");
        player.Tap(errand.Texts.SMStitle);
        player.Wait(1);
        player.Shot("/tmp/quests/e5.png");
        Assert.Contains(Habits.Popup!.Tree(), widget => widget.VisibleText == errand.Texts.QuestEndConversation);
        player.Tap("back");
        player.Wait(1);
        player.Tap("My parents' debt");
        player.Wait(1);
        player.Shot("/tmp/quests/e6.png");
        QuestManager.resetQuestData();
        QuestManager.startNewDailyQuest(QuestCategory.Fishing, NPCAlias.Tio);
        player.Tap("back");
        player.Wait(1);
        player.Shot("/tmp/quests/e7.png");
        foreach (var (n, t) in new[] { (8, GuidanceQuestType.CitizenLetters02), (9, GuidanceQuestType.CollectingShopRent), (10, GuidanceQuestType.FindOlderSenDocument) })
        {
            QuestManager.resetQuestData();
            var q = QuestManager.Give(t)!;
            gameBase.instance!.InstantiatePopup(popupName.smsQuest);
            player.Wait(1);
            player.Tap(q.smsInfoTitle);
            player.Wait(1);
            player.Shot($"/tmp/quests/e{n}.png");
        }
    }
}
