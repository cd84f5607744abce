namespace CoreGame;

/// <summary>How the player's child looks at one age.</summary>
public sealed class childData
{
    public genderEnum gender = genderEnum.none;
    public growthStageEnum growth = growthStageEnum.none;
    public string image = "";
    public string gameObj = "";
    public string sleepGameObj = "";
}
