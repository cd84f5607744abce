/*
 * Plays a single fishing errand to its end: Tio offers it, the player accepts, drags the fish from
 * the belt onto him and finds his thanks on the phone. The quest is started through QuestManager,
 * and its record supplies the item, the reward and the texts that the test looks for on the
 * screen.
 */
using CoreGame;
using Tirovan.Tools;

namespace Tirovan.Tests;

/// <summary>An errand from the sign over a neighbour's head to the thanks on the phone.</summary>
public sealed class ErrandRoundTests : IDisposable
{
    private readonly Player player = Habits.AfterTheOpening();

    public void Dispose() => player.Dispose();

    [Fact]
    public void Tio_gets_his_fish_from_the_belt_and_pays_for_it()
    {
        var he = new Habits(player);
        var tio = NPCDataLibrary.getCharacter(NPCAlias.Tio)!;
        (tio.friendshipStatus, tio.relationshipLevel, tio.relationshipXp) = (1, 1, GameData.m_requiredXP[0]);
        QuestManager.startNewDailyQuest(QuestCategory.Fishing, NPCAlias.Tio);
        // Single also checks that no other errand is on offer.
        var errand = QuestManager.AvailableDailyQuest.Single();
        var fish = itemLibrary.instance.ReferenceItemList[errand.requirement[0].item.itemID];

        he.GoTo("area01");
        he.ReadOn();
        he.Use("/characters/Tio");
        player.Until(() => Habits.Popup is NPCOptionPopup, "Tio's choices", 20);
        player.Wait(2);
        player.Tap(OptionLabels.Of(new giveQuestAspect(errand, QuestManagerType.DailyQuest)));
        player.Wait(4);
        player.Tap("yes");
        Assert.Equal([errand], QuestManager.takenDailyQuest);

        // The fish is put into his bag directly, as catching it is not part of this test.
        DataLoader.addItem(fish);
        player.Wait(1);
        // Onto the name over his head
        player.Drag(TextLibrary.showText(fish.itemName), "Tio");
        player.Wait(4);
        he.ReadOn();
        // The fish is gone and the coupons equal the reward, so he must have had none before.
        Assert.Equal((0, errand.rewards[0].coupon), (itemLibrary.getTotalItemCount(fish.libraryIndex), GameData.coupon));

        player.Tap(nameof(popupName.hapeMain));
        player.Wait(1);
        player.Tap(nameof(popupName.smsQuest));
        player.Wait(1);
        player.Tap(errand.Texts.SMStitle);
        player.Wait(1);
        Assert.Contains(Habits.Popup!.Tree(), widget => widget.VisibleText == errand.Texts.QuestEndConversation);
    }
}
