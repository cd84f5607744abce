namespace CoreGame.Locations;

/// <summary>The parents' yard, where the game begins: Mother sees the player off, and he learns to walk.</summary>
public sealed class kampungHalaman : localScriptBase
{
    /// <summary>The mother must be there before the first cutscene looks for her.</summary>
    public override void Start() => _gamebase.onDaytimeChangeDelegate += BringMother;

    private void BringMother()
    {
        var mother = Scene.Add("ibu", Scene.First<SceneLayout>()!.File.Points["ibu"], "extraNPC", Scene.Reach("/characters"));
        var talks = ExtraDialogueLibrary.instance.Find(Scene.Name, mother.Name)?.NPCDialogue ?? [];
        NPCPlacer.BringToLife(mother, mother.Name, Direction.left).SetConversations(talks.Select(talk => Talk.Of(talk.dialogueScript)));
    }
}
