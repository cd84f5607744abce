namespace CoreGame.Locations;

/// <summary>The house in which the player chases his child, furnished like the one that he has just left. The mother looks on.</summary>
public sealed class house_kejarAnak : house
{
    protected override SceneFile File { get; } = SceneFile.Load(nameof(sceneName.inside_rumah));

    public override void executeLocalScript()
    {
        daytimeScript();
        cookingObject.PutStove(Scene.Add("stove", Array.Find(File.Objects, thing => thing.Name == "kompor")!.At!.Value));
        if (GameData.MARRIED < 1) return;
        MoveAndAnimateCharacter.Embody(Scene.Add("mother", File.Points["wife"]), NPCPortraitLibrary.LookOf(nameof(portraitOption.Wife)));
    }
}
