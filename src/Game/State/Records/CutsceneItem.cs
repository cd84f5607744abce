namespace CoreGame;

/// <summary>One step of a cutscene. Its kind says which of the fields count; characters go by the names of their objects.</summary>
public sealed class CutsceneItem
{
    public CutsceneEnum ItemFunction;
    /// <summary>A scene that the player must have seen, or else the step is left out.</summary>
    public cutsceneTitleEnum after = cutsceneTitleEnum.undefined;

    public string characterToSummon = "";
    public Vector2 SummonLocation;
    public string characterToMoveAndWait = "";
    public Vector2 MoveAndWaitLocation;
    public string characterToMove = "";
    public Vector2 MoveLocation;
    public string characterToRemove = "";
    public string characterToFace = "";
    public Direction directionToFace;
    public string characterToAnimate = "";
    public characterAnimation animationToPlay;
    public float AnimationTimeInSeconds;
    public string characterToAnimateNoWait = "";
    public characterAnimation animationToPlayNoWait;
    public float AnimationTimeInSecondsNoWait;
    public string cameraToNPC = "";
    /// <summary>The one group of the scene that is seen from now on.</summary>
    public string groupToShow = "";
    public float WaitInSecond;

    public Dialogue[] dialogues = [];
    public Dialogue ChoiceDialogue = new();
    public choiceItem[] choices = [];
    public checker? checker;
    public string CGSceneToPlay = "";
    public float timeInSeconds;
    public string[] blackscreenTextByLanguage = [];
    public playMusicChoice? musicChoice;

    public SpecialCutsceneActionEnum specialAction;
    public bool enableClothesTesting;
    public ItemEnum itemToGive = ItemEnum.none;
    public costume costumeToGive;
    public abilityEnum ability;
    public NPCAlias characterToAddXP = NPCAlias.none;
    public int addedRelationshipXP;
    public int addedEnergy;

    public int day;
    public int hour;
    public int minutes;
    /// <summary>The time to which the clock moves, in minutes since midnight. When it is 0, `day`, `hour` and `minutes` pass
    /// instead.</summary>
    public int until;
    public bool needSceneRestart = true;
    public dayPart changedaypart;

    public sceneName SceneName;
    public Vector2 CharacterStartingPosition;
    public Direction CharacterStartingFacing;
    public bool isInstantChange;
    public string cutsceneToChange = "";
    public sceneName moveToNewScene;
    public string newStartCutscene = "";
}

/// <summary>Music to start in a cutscene; without new music the scene's own comes back.</summary>
public sealed record playMusicChoice(bool isPlayNewMusic, musicEnum newCutsceneMusic);
