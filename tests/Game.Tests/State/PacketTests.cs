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
        GameData.CURRENT_OLD_MAN_HINT = 5;
        for (var i = 0; i < 3; i++) new giveItemToNPCPacket(NPCAlias.KakekSen, reactionEnum.suka, "next").startConversation(stage, hints);
        new giveItemToNPCPacket(NPCAlias.KakekSen, reactionEnum.benci, "next").startConversation(stage, hints);
        new giveItemToNPCPacket(NPCAlias.Alex, reactionEnum.suka, "next").startConversation(stage, hints);

        Assert.Equal(["two", "one", "two", ". . .", ". . ."], stage.Said);
        Assert.Equal("next", stage.Stored);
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
        Assert.Equal((int)ItemEnum.Telur, rewards[^1].itemID);
        Assert.Equal(present != ItemEnum.none, rewards[0].itemID > 0);
        if (present is { } item and not ItemEnum.none) Assert.Equal((int)item, rewards[0].itemID);
    }

    public static TheoryData<OptionAspect, popupName?> Options => new()
    {
        { new buyAspect("inside_keefsi"), popupName.buyKeefsi },
        { new buyAspect("inside_masjid"), null },
        { new giveQuestAspect(new Quest(), QuestManagerType.DailyQuest), popupName.startQuest },
        { new SecondDatereminderAspect(new()), popupName.startQuest },
        { new SecondDatereminderAspect(new() { isActive = true }), popupName.remindQuest },
        { new GuidancereminderAspect(new() { isDone = true }), popupName.remindQuest },
        { new GuidancereminderAspect(new() { isDone = true, isOtherConditionDone = true }), null },
        { new functionAspect(NPCOptionButtonFunctionsEnum.petFollow, new()), popupName.petFollow },
        { new functionAspect(NPCOptionButtonFunctionsEnum.petUnfollow, new()), null },
        { new fridgeAspect(), null },
    };

    [Theory, MemberData(nameof(Options))]
    public void A_resident_s_button_opens_its_popup(OptionAspect aspect, popupName? popup) =>
        Assert.Equal(popup, new NPCOption("", aspect).Destination?.Popup);

    private static kakekSenTutorial Hint(string text) => new() { characterDialogues = [new() { TextByLanguage = [text] }] };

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

        public void startConversationWifeRewards(IReadOnlyList<string> texts, IReadOnlyList<string> speakers,
            IReadOnlyList<string> expressions, string defaultSpeaker, object? storedData) =>
            startConversation(texts, speakers, expressions, defaultSpeaker, storedData);

        public void instantiateCutscene(string name) => Said.Add(name);
    }
}
