/*
 * Checks what packets and resident buttons ask of the game's stage: which lines are spoken, by
 * whom, and which popup or data comes next. FakeStage implements IStage and only records the
 * requests, so no popup is opened. Packets also read and change the static GameData, which is
 * therefore reset before and after each test.
 */
using CoreGame;

namespace Tirovan.Tests;

public class PacketTests : IDisposable
{
    private readonly FakeStage stage = new();

    public PacketTests() => GameData.Reset();
    public void Dispose() => GameData.Reset();

    [Fact]
    public void The_elders_hints_go_round()
    {
        kakekSenTutorial[] hints = [Hint("one"), Hint("two")];
        // A counter beyond the list must wrap round: 5 with two hints leads to the second, then
        // come the first and the second again.
        GameData.CURRENT_OLD_MAN_HINT = 5;
        for (var i = 0; i < 3; i++) new giveItemToNPCPacket(NPCAlias.KakekSen, reactionEnum.suka, "next").startConversation(stage, hints);
        // Neither a disliked gift nor another resident brings a hint; both get the dots, and the
        // stored data still goes on.
        new giveItemToNPCPacket(NPCAlias.KakekSen, reactionEnum.benci, "next").startConversation(stage, hints);
        new giveItemToNPCPacket(NPCAlias.Alex, reactionEnum.suka, "next").startConversation(stage, hints);

        Assert.Equal(["two", "one", "two", ". . .", ". . ."], stage.Said);
        Assert.Equal("next", stage.Stored);
    }

    [Fact]
    public void A_hint_without_lines_does_not_swallow_what_follows()
    {
        new giveItemToNPCPacket(NPCAlias.KakekSen, reactionEnum.suka, "next").startConversation(stage, [new(), Hint("two")]);
        // The dots show that the empty hint was the one drawn, not the second. The conversation
        // must still take place, because the stored data travels with it.
        Assert.Equal(". . .", Assert.Single(stage.Said));
        Assert.Equal(("next", 0), (stage.Stored, GameData.CURRENT_OLD_MAN_HINT));
    }

    [Fact]
    public void Each_speaker_goes_by_his_own_name()
    {
        var packet = new ConversationPacket
        {
            newSceneDialogues =
            [
                new() { portrait = portraitOption.Nabila, expression = expressionOption.Shy, TextByLanguage = ["Hi"] },
                new() { portrait = portraitOption.otherCharacter, NameByLanguage = ["Fisherman"], TextByLanguage = ["Ho"] },
            ],
        };
        packet.instantiatePopup(stage);
        Assert.Equal(["Nabila", "Fisherman"], stage.Speakers);
        Assert.Equal(["Hi", "Ho"], stage.Said);
    }

    /// <summary>
    /// For the present, null means some item, whichever it is, while ItemEnum.none means that no
    /// item is given. Marriage matters as well as level: at level 6 the wife brings 16 coupons and
    /// anyone else none.
    /// </summary>
    [Theory]
    [InlineData(NPCAlias.Alex, 4, NPCAlias.none, ItemEnum.friendshipToken, 10)]
    [InlineData(NPCAlias.Nabila, 5, NPCAlias.Isma, ItemEnum.GoldenFriendshipToken, 10)]
    [InlineData(NPCAlias.Nabila, 5, NPCAlias.Nabila, null, 12)]
    [InlineData(NPCAlias.Nabila, 6, NPCAlias.Nabila, ItemEnum.none, 16)]
    [InlineData(NPCAlias.Nabila, 6, NPCAlias.Isma, ItemEnum.none, 0)]
    public async Task A_closer_friendship_is_rewarded(NPCAlias who, int level, NPCAlias wife, ItemEnum? present, int coupons)
    {
        await itemLibrary.instance.getLibrary();
        (GameData.MARRIED, GameData.WIFE_ID) = (wife == NPCAlias.none ? 0 : 1, (int)wife);
        var resident = new NPCData { alias = who, relationshipLevel = level };

        new RelationshipIncreasePacket(resident, new([new(0, 0, 0)])).startConversation(stage);

        var rewards = Assert.IsType<multipleRewardPacket>(stage.Stored).rewards;
        Assert.Equal(coupons, rewards.Sum(reward => reward.coupon));
        // The packet already carries a reward of its own. The test looks for Telur at the end of
        // the list, while the present for the friendship is expected in front, at index 0.
        Assert.Equal((int)ItemEnum.Telur, rewards[^1].itemID);
        Assert.Equal(present != ItemEnum.none, rewards[0].itemID > 0);
        if (present is { } item and not ItemEnum.none) Assert.Equal((int)item, rewards[0].itemID);
    }

    /// <summary>
    /// Each row holds an option, the popup it should open and the type of the data handed over. A
    /// null popup means that the button leads to none. The same quest class can lead to different
    /// popups: a SecondDateQuest starts when inactive and only reminds when active.
    /// </summary>
    public static TheoryData<NPCOption, popupName?, Type?> Options => new()
    {
        { new(), null, null },
        { new NPCOption().enableButton("inside_keefsi"), popupName.buyKeefsi, null },
        { new NPCOption().enableButton("inside_masjid"), null, null },
        { new NPCOption().enableButton(new Quest(), QuestManagerType.DailyQuest), popupName.startQuest, typeof(giveQuestAspect) },
        { new NPCOption().enableButton(new Quest()), popupName.remindQuest, typeof(reminderAspect) },
        { new NPCOption().enableButton(new ChildSchoolQuest()), popupName.startQuest, typeof(childSchoolQuestAspect) },
        { new NPCOption().enableButton(new SecondDateQuest()), popupName.startQuest, typeof(SecondDateQuestAspect) },
        { new NPCOption().enableButton(new SecondDateQuest { isActive = true }), popupName.remindQuest, typeof(SecondDateQuestAspect) },
        { new NPCOption().enableButton(new GuidanceQuest { isDone = true }), popupName.remindQuest, typeof(GuidancereminderAspect) },
        { new NPCOption().enableButton(new GuidanceQuest { isDone = true, isOtherConditionDone = true }), null, null },
        { new NPCOption().enablePetFollowButton(new()), popupName.petFollow, typeof(petData) },
        { new NPCOption().enablePetUnfollowButton(new()), null, null },
        { new NPCOption().enableButton(popupName.refrigatorWarungPopUp), null, null },
        { new NPCOption().enableButton(new RentalShopPacket(sceneName.inside_gym)), popupName.generalNotice, typeof(RentalShopPacket) },
        { new NPCOption().enableToPopupButton(popupName.buyCar), popupName.buyCar, null },
    };

    [Theory, MemberData(nameof(Options))]
    public void A_resident_s_button_opens_its_popup(NPCOption option, popupName? popup, Type? data) =>
        Assert.Equal((popup, data), (option.Destination?.Popup, option.Destination?.Data?.GetType()));

    [Fact]
    public void No_button_asks_for_a_popup_that_the_game_does_not_have() =>
        Assert.All(Enum.GetValues<NPCOptionButtonFunctionsEnum>(), function =>
            Assert.True(new NPCOption().enableButton(function).Destination is not { Popup: var popup } || PopupTemplates.Has(popup), $"{function}"));

    private static kakekSenTutorial Hint(string text) => new() { characterDialogues = [new() { TextByLanguage = [text] }] };

    /// <summary>
    /// Said grows with each call, so a test can read several conversations in order, while Speakers
    /// and Stored keep only the latest. Cutscene names are added to Said as well.
    /// </summary>
    private sealed class FakeStage : IStage
    {
        public List<string> Said { get; } = [];
        public IReadOnlyList<string> Speakers { get; private set; } = [];
        public object? Stored { get; private set; }
        public popupName? Popup { get; private set; }

        public void InstantiatePopup(popupName popup, object? storedData) => (Popup, Stored) = (popup, storedData);

        public void startConversation(IReadOnlyList<string> texts, IReadOnlyList<string> speakers, IReadOnlyList<string> expressions,
            string defaultSpeaker, object? storedData)
        {
            Said.AddRange(texts);
            (Speakers, Stored) = (speakers, storedData);
        }

        /// <summary>
        /// Recorded like a plain conversation, so a test cannot tell from the stage which of the
        /// two calls was made.
        /// </summary>
        public void startConversationWifeRewards(IReadOnlyList<string> texts, IReadOnlyList<string> speakers,
            IReadOnlyList<string> expressions, string defaultSpeaker, object? storedData) =>
            startConversation(texts, speakers, expressions, defaultSpeaker, storedData);

        public void instantiateCutscene(string name) => Said.Add(name);
    }
}
