namespace CoreGame;

/// How the player's child looks at one age.
public sealed class childData
{
    public genderEnum gender = genderEnum.none;
    public growthStageEnum growth = growthStageEnum.none;
    public string image = "";
    public string gameObj = "";
    public string sleepGameObj = "";
}
