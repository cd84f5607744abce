namespace CoreGame.Locations;

/// <summary>The parents' yard, where the game begins: Mother sees the player off, and he learns to walk.</summary>
public sealed class kampungHalaman : localScriptBase
{
    /// <summary>The mother must be there before the first cutscene looks for her.</summary>
    public override void Start() => _gamebase.onDaytimeChangeDelegate += BringMother;

    private void BringMother()
    {
        var mother = Scene.Add("ibu", Scene.First<SceneLayout>()!.File.Points["ibu"], "extraNPC", Scene.Reach("/characters"));
        var talks = Array.ConvertAll(
            ExtraDialogueLibrary.instance.Find(Scene.Name, mother.Name)?.NPCDialogue ?? [], talk => Talk.Of(talk.dialogueScript));
        var speaker = NPCPlacer.BringToLife(mother, mother.Name, Direction.left);
        speaker.SetConversations(talks);
        // She says goodbye only once
        speaker.passedData = (Action)(() => speaker.SetConversations(talks.TakeLast(1)));
    }
}
