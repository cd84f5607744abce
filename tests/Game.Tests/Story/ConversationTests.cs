/*
 * Plays conversations on a running stage: typed lines, names and portraits, answers, and what
 * follows a talk. Say or InstantiatePopup opens a talk, Host.Run lets time pass, and taps or keys
 * carry it on; Talk, Answers and Seen show the result. Timing matters throughout, because the same
 * key first completes a line that is still being typed and only then moves to the next.
 */
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests;

public sealed class ConversationTests : StoryStage
{
    [Fact]
    public void A_line_is_typed_and_a_tap_or_Enter_shows_it_all_then_goes_on()
    {
        Say(null, "Hold on to the counter, $playerName.", "Everybody does.");
        Host.Run(0.1f);
        Assert.True(Talk.StillTalking);
        Tap();
        Assert.False(Talk.StillTalking);
        Assert.Equal("Hold on to the counter, Ujang.", Talk.currentSentence);
        Press(Key.Enter);
        // currentSentence holds the whole line as soon as it begins. The next Enter therefore only
        // finishes the typing, and the one after it closes the talk.
        Assert.Equal("Everybody does.", Talk.currentSentence);
        Press(Key.Enter);
        Press(Key.Enter);
        Assert.Null(Stage.PopUpObject);
    }

    [Fact]
    public void The_name_stands_below_the_portrait_of_whoever_speaks()
    {
        Stage.startConversation(["Young man?", "That's me."], ["Tio", "Player"], null, "Tio", null);
        foreach (var portrait in new[] { "portrait", "player" })
        {
            Host.Frame();
            var (name, face) = (Talk.Tree().Single(part => part.Name == "speaker"), Talk.Tree().Single(part => part.Name == portrait));
            // Equal signs mean that name and face are on the same side of the middle, whichever
            // side the speaker has.
            Assert.Equal(MathF.Sign(face.Position.X), MathF.Sign(name.Position.X));
            Tap();
            Tap();
        }
    }

    /// <summary>
    /// The wife and child take their names from the state set below, and defaultCharacter takes the
    /// second argument, PakTatang. A key that belongs to nobody known, such as the old fisherman,
    /// is shown as it is.
    /// </summary>
    [Theory]
    [InlineData("Tio", "Tio")]
    [InlineData("Joko", "????")]
    [InlineData("Wife", "Isma")]
    [InlineData("Imas", "Teh Imas")]
    [InlineData("defaultCharacter", "Pak Tatang")]
    [InlineData("CEO", "Brandon")]
    [InlineData("Old fisherman", "Old fisherman")]
    [InlineData("PlayerChild", "Budi")]
    [InlineData("Anonim", "")]
    public void Speakers_go_by_the_names_that_the_player_knows(string key, string label)
    {
        (GameData.MARRIED, GameData.WIFE_ID, GameData.BABY_NAME) = (1, (int)NPCAlias.Isma, "Budi");
        Assert.Equal(label, Speaker.Of(key, "PakTatang").Label);
    }

    [Fact]
    public void What_a_talk_leads_to_comes_before_the_queue_and_nothing_in_the_queue_is_lost()
    {
        var notice = new popupPacket();
        notice.initializePopup(popupName.generalNotice, "Next in the queue");
        PopUpManager.queuePopup(notice);
        Say(new noticePacket("no room"), "Hello.");
        ReadOn();
        Assert.Contains("Next in the queue", Seen);

        Stage._popupmanager.CloseCurrentPopup(true);
        Say((Action)(() => Say(null, "The follow-up")), "Hello.");
        // Queued while the talk is still open, the notice could cut in at its end. The follow-up
        // has to come first and the notice after it.
        PopUpManager.queuePopup(notice);
        ReadOn();
        Assert.Equal("The follow-up", Talk.currentSentence);
        ReadOn();
        Assert.Contains("Next in the queue", Seen);
    }

    [Fact]
    public void A_new_level_of_friendship_follows_the_talk_with_the_rewards_that_it_was_going_to_pay()
    {
        var isma = NPCDataLibrary.getCharacter("Isma")!;
        (isma.relationshipLevel, isma.relationshipXp) = (0, GameData.m_requiredXP[1]);
        Say(new multipleRewardPacket([new(70, -1, 0)]), "Hello.");
        // The level rises as the talk opens, before anything is read, and here by two at once,
        // from 0 to 2.
        Assert.Equal(2, isma.relationshipLevel);
        ReadOn();
        Assert.Equal(isma.hearts["2"].TextByLanguage[0], Talk.currentSentence);
        // The pending 70 must travel on with the news of the new level, not be replaced by its
        // rewards. The sum ignores rewards that pay no money.
        Assert.Equal(70, Assert.IsType<multipleRewardPacket>(Talk.FollowUpPacket).rewards.Sum(reward => reward.money));
    }

    [Fact]
    public void A_new_level_of_friendship_waits_for_whatever_else_the_talk_leads_to()
    {
        var isma = NPCDataLibrary.getCharacter("Isma")!;
        (isma.relationshipLevel, isma.relationshipXp) = (0, GameData.m_requiredXP[1]);
        // An action cannot be joined to the rewards as a reward packet can, so it runs first and
        // the news of the new level waits.
        Say((Action)(() => Say(null, "The follow-up")), "Hello.");
        ReadOn();
        Assert.Equal("The follow-up", Talk.currentSentence);
        ReadOn();
        Assert.Equal(isma.hearts["2"].TextByLanguage[0], Talk.currentSentence);
    }

    [Fact]
    public void An_answer_acts_and_its_reaction_follows_in_the_same_popup()
    {
        var tio = NPCDataLibrary.getCharacter("Tio")!;
        Stage.InstantiatePopup(popupName.giveOption, new giveOptionPacket
        {
            optionDialogue = Line("Two sugars?"),
            choices =
            [
                new() { TextByLanguage = ["One."], ReactionDialogues = [Line("Hm.")] },
                new()
                {
                    TextByLanguage = ["Two."], action = choiceEnum.increaseRelationship, NPCToAdd = NPCAlias.Tio, amountToAdd = 3,
                    ReactionDialogues = [Line("Good.")],
                },
            ],
        });
        Host.Run(1);
        Tap();
        Assert.Equal(2, Answers.Length);
        Press(Key.D2);
        // The reaction appears in the open popup, the answers are gone, and the 3 points are
        // already added.
        Assert.Equal(("Good.", 3, 0), (Talk.currentSentence, tio.relationshipXp, Answers.Length));
        ReadOn();
        Assert.Null(Stage.PopUpObject);
    }

    /// <summary>The answers come up under the key that reads on.</summary>
    [Fact]
    public void Nobody_answers_while_he_hurries_through_a_talk()
    {
        (GameData.money, GameData.KOSAN) = (500, 0);
        foreach (var (popup, question) in ((popupName, object)[])
            [
                (popupName.giveOption, new giveOptionPacket { optionDialogue = Line("Tea, or would you rather have coffee?"), choices = [new(), new()] }),
                (popupName.livingspace, new livingspacePacket("Will you stay, young man?", 500, 2, "", NPCAlias.BuNoer)),
            ])
        {
            Stage.InstantiatePopup(popup, question);
            // Nine presses 0.3 seconds apart must leave both answers standing, although 2.7
            // seconds have passed in all. After a rest of 0.7 seconds the same key is accepted.
            for (var i = 0; i < 9; i++)
            {
                Host.Run(0.3f);
                Press(Key.E);
            }
            Assert.Equal(2, Answers.Length);

            Host.Run(0.7f);
            Press(Key.E);
            Press(Key.E);
            Assert.Empty(Answers);
        }
    }

    [Fact]
    public void A_new_level_of_friendship_that_the_trader_s_greeting_finds_is_told_after_it()
    {
        var trader = NPCDataLibrary.getCharacter("PakTatang")!;
        (trader.relationshipLevel, trader.relationshipXp) = (0, GameData.m_requiredXP[1]);
        Stage.InstantiatePopup(popupName.TatangPopup);
        // Leaving the stall with Escape is what brings the news, since the greeting itself leads
        // to the trader's answers.
        Host.Run(0.3f);
        Press(Key.Escape);
        Assert.Equal(trader.hearts["2"].TextByLanguage[0], Talk.currentSentence);
    }

    [Theory]
    [InlineData(popupName.TatangPopup)]
    [InlineData(popupName.bangunanMenu)]
    public void A_click_beside_the_answers_leaves_no_stall(popupName stall)
    {
        Stage.InstantiatePopup(stall);
        // Taps may finish the greeting but must not close the stall or choose an answer; Escape
        // does close it.
        for (var i = 0; i < 4; i++) Tap();
        Assert.NotEmpty(Answers);
        Press(Key.Escape);
        Assert.Null(Stage.PopUpObject);
    }

    /// <summary>
    /// Exactly the price is enough: 500 leaves 0 and gives home 2. With 499 nothing is paid, no
    /// home is given and the landlady stays unknown.
    /// </summary>
    [Theory]
    [InlineData(500, 0, 2)]
    [InlineData(499, 499, 0)]
    public void A_landlord_s_question_brings_its_answers_and_yes_pays_what_can_be_paid(int money, int left, int home)
    {
        (GameData.money, GameData.KOSAN) = (money, 0);
        Stage.InstantiatePopup(popupName.livingspace, new livingspacePacket("Will you stay?", 500, 2, "", NPCAlias.BuNoer));
        // The answers are not there at once; they come up only after the question has had time to
        // be typed.
        Assert.Empty(Answers);
        Host.Run(1);
        Press(Key.D1);
        var isKnown = NPCDataLibrary.getCharacter(NPCAlias.BuNoer)!.friendshipStatus > 0;
        Assert.Equal((left, home, home > 0), (GameData.money, GameData.KOSAN, isKnown));
    }

    [Theory]
    [InlineData(1, NPCAlias.MpokLela), InlineData(2, NPCAlias.BuTuti)]
    public void Whoever_rents_a_room_is_introduced_to_his_landlady_once(int home, NPCAlias owner)
    {
        (GameData.money, GameData.KOSAN) = (500, 0);
        var (first, again) = (MoveIn(), MoveIn());
        Assert.All([first, again], words => Assert.Contains(TextLibrary.showText($"tX_movedIn_{owner}"), words));
        // The introduction must be more than one line that only the first visit has. Except also
        // drops repeats, so a sentence collected twice counts once.
        Assert.True(first.Except(again).Count() > 1);

        List<string> MoveIn()
        {
            Stage.InstantiatePopup(popupName.livingspace, new livingspacePacket("Will you stay?", 100, home, "", owner));
            Host.Run(1);
            Press(Key.D1);
            var words = new List<string>();
            // Reads until the popup is no longer a dialogue. An Enter that only finishes the
            // typing collects the same sentence again.
            for (; Stage.PopUpObject is DialogueSystem talk; Press(Key.Enter)) words.Add(talk.currentSentence);
            return words;
        }
    }

    [Fact]
    public void Stars_shine_only_for_whom_they_are_lit()
    {
        Say(null, "For me? Today?");
        Assert.False(Talk.StarParticle.IsOnScreen);
        // A plain talk leaves the stars unlit. Once they are made visible, they need some time to
        // run before they are on screen.
        Talk.StarParticle.Visible = true;
        Host.Run(0.5f);
        Assert.True(Talk.StarParticle.IsOnScreen);
        if (ShotFolder != null) Host.Shot(Path.Combine(ShotFolder, "birthday.png"));
    }

    private static Dialogue Line(string text) => new() { portrait = portraitOption.Tio, TextByLanguage = [text] };

    /// <summary>
    /// Waits long enough for a short line to be typed out, so that the tap moves on instead of
    /// finishing the line, then gives the next popup time to open.
    /// </summary>
    private void ReadOn()
    {
        Host.Run(1.5f);
        Tap();
        Host.Run(0.3f);
    }
}
