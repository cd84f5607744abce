/*
 * Builds the controls that edit the shared testingEditor, and the buttons that start a test with
 * it. Choices go straight into the editor, except that those for pictures wait in a
 * testingCGScenePanel, and the talk and the mini-game in locals of the constructor, until their
 * button is pressed. The buttons end in goTest, which reports an unknown name by returning false;
 * only the mini-game opens its scene directly.
 */
namespace CoreGame;

/// <summary>The tester's settings, with a button for each kind of test.</summary>
internal sealed class TesterPage : DevPage
{
    private readonly testingEditor tester = testingEditor.instance;

    public TesterPage()
    {
        // While no language is chosen this shows the game's current one, and goTest then leaves
        // that setting alone.
        Row().Choice("Language", () => tester.language ?? (languageCode)GameData.language, language => tester.language = language);

        Row().Choice("Cutscene", () => tester.ChosenCutscene,
            () => CutsceneLibrary.instance.ReferenceCutsceneList.Select(one => one.name), name => tester.randomCutscene = name, 2);
        Choice("Wife", () => $"{tester.wifeAlias}", () => Residents.Where(name => DataLoader.isBachelorette(Enum.Parse<NPCAlias>(name))),
            name => tester.wifeAlias = Enum.Parse<NPCAlias>(name));
        Button("Play the cutscene", () => Play(whatToTestEnum.cutscene));

        var pictures = new testingCGScenePanel(tester);
        Row().Choice("Pictures", () => pictures.CGName, () => testingCGScenePanel.Names, name => pictures.CGName = name);
        pictures.Parts =
        [
            Choice("Event", () => pictures.EventName, name => pictures.EventName = name),
            Choice("With", () => pictures.CharName, () => Residents, name => pictures.CharName = name),
        ];
        Button("Play the pictures", () =>
        {
            // Has to come before Submit, which refuses any other kind of test. Submit also writes
            // CGSceneName, so the message below names the scene that was tried.
            tester.WhatToTest = whatToTestEnum.cgscene;
            if (!pictures.Submit()) Say($"There is no illustrated scene \"{tester.CGSceneName}\".");
        });

        var talk = tester.talk is "" ? TestTalks.Names.First() : tester.talk;
        Row().Choice("Talk", () => talk, () => TestTalks.Names, name => talk = name, 3);
        Button("Play the talk", () => Converse(talk));

        Row().Choice("Resident", () => $"{tester.ConversationNPCName}", () => Residents, name => tester.Meet(Enum.Parse<NPCAlias>(name)));
        Choice("Place", () => $"{tester.location}", () => tester.Week.Select(entry => $"{entry.scene}").Distinct(),
            name => tester.location = Enum.Parse<sceneName>(name), 2);
        Button("Go and meet", () => Converse(""));
        Choice("Hearts", () => tester.conversationHearts, hearts => tester.conversationHearts = hearts);
        Flag("First meeting", () => tester.firstMeet, isFirst => tester.firstMeet = isFirst);

        var game = nameof(sceneName.minigame_gatcha);
        Row().Choice("Mini-game", () => game, () => Minigame.Scenes.Order(), name => game = name, 2);
        Button("Play the game", () => gameBase.instance!.GoToScene(game));
    }

    private static IEnumerable<string> Residents => NPCDataLibrary.NPCDataList.Select(resident => $"{resident.alias}");

    private void Converse(string talk)
    {
        // Meet keeps the chosen place if the resident's week includes it, and otherwise moves to
        // the first place of that week. The empty talk then makes goTest stage a meeting instead
        // of playing a single talk.
        if (talk is "") tester.Meet(tester.ConversationNPCName);
        tester.talk = talk;
        Play(whatToTestEnum.conversation);
    }

    private void Play(whatToTestEnum what)
    {
        tester.WhatToTest = what;
        if (!tester.goTest()) Say($"There is no such {what}.");
    }
}
