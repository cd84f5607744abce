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
        Assert.Equal(popup, new NPCOption("", aspect).PopupToOpen?.Popup);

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
