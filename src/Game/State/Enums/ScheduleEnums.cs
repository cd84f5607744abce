namespace CoreGame;

/// <summary>Which of several schedules a resident follows.</summary>
public enum NPCstatus
{
    normal, isMarried, isInBusiness, isInSpecialMoment,
}

/// <summary>When a place opens or an extra resident appears.</summary>
public enum specialConditionEnum
{
    none, AfterWedding, AfterChild, onXmas, haveCar, nohaveCar, haveHouse, onLunarNewYear, onEidFitr, onEidAdha, onValentine,
    onRamadhan, onEaster, onAscensionDay, onBeforeIdulAdha, onIndependenceDay, onKakekSenGrieving, onEviction, onStoryJokoAsih,
    onBrandonArrested,
}
