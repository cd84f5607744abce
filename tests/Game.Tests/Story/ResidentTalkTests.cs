using System.Numerics;
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests;

public sealed class ResidentTalkTests : StoryStage
{
    private static NPCData Tio => NPCDataLibrary.getCharacter(NPCAlias.Tio)!;

    [Fact]
    public void A_stranger_introduces_himself_and_the_first_talk_of_a_day_brings_both_closer()
    {
        var tio = Place("Tio");
        Assert.Single(tio.ConversationList);
        tio.startConversation();
        Assert.Equal((1, 1, 1, 1), (Tio.friendshipStatus, Tio.relationshipXp, GameData.commGainToday, GameData.COMMUNICATION_SKILL_XP));
        // Now he has more to say
        Assert.True(tio.ConversationList.Count > 1);
        tio.startConversation();
        Assert.Equal((1, 1), (Tio.relationshipXp, GameData.commGainToday));
    }

    [Fact]
    public void The_menu_greets_and_is_chosen_from_by_number()
    {
        var tio = Place("Tio");
        Stage.InstantiatePopup(popupName.NPCOption, new NPCOptionPacket
        {
            NPCGameObject = tio.Entity,
            buttonIdentifierList =
            [
                new("", new conversationAspect(tio)), new("", new fridgeAspect()), new("", new popupAspect(popupName.itemRetrieval)),
            ],
        });
        Host.Run(5);
        // The fridge is not open to the player yet, so there is no button without a word on it
        Assert.Equal(["1", "2"], Answers.Select(answer => answer.Tree().OfType<Label>().Last().Text));
        Tap();
        Assert.NotNull(Stage.PopUpObject);
        var greeting = tio.ConversationList[0].Texts[0];
        Press(Key.D1);
        Assert.Equal(greeting, Talk.currentSentence);
    }

    [Fact]
    public void An_invitation_must_be_answered()
    {
        GameData.currentSecondDateOwnerTalk = (int)NPCAlias.Isma;
        Stage.InstantiatePopup(popupName.NPCOption, new NPCOptionPacket
        {
            NPCGameObject = Place("Isma").Entity,
            buttonIdentifierList =
                [.. new[] { NPCOptionButtonFunctionsEnum.acceptSecondDate, NPCOptionButtonFunctionsEnum.declineSecondDate }
                    .Select(answer => new NPCOption("", new functionAspect(answer)))],
        });
        Host.Run(0.3f);
        Press(Key.Escape);
        Assert.NotNull(Stage.PopUpObject);
        Assert.Equal(2, Answers.Length);
    }

    [Theory]
    [InlineData(cutsceneTitleEnum.Romance01_Isma, CGenum.marriedRomanceIsma)]
    [InlineData(cutsceneTitleEnum.Romance02_Imas, CGenum.marriedRomance2Imas)]
    public void A_romance_stays_in_the_gallery(cutsceneTitleEnum romance, CGenum picture)
    {
        GameData.CGDATA[(int)picture] = 0;
        Gallery.unlockRomanceCGScene(romance);
        Assert.Equal(1, GameData.CGDATA[(int)picture]);
        GameData.CGDATA[(int)picture] = 0;
    }

    private static NPCInteraction Place(string name)
    {
        var interaction = NPCPlacer.instantiateNPC(new(Enum.Parse<NPCAlias>(name), Vector2.Zero, Direction.front)).Get<NPCInteraction>()!;
        SceneDialogueManager.generateNPCDialogueForTheScene();
        return interaction;
    }
}
