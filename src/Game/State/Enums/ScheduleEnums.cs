namespace CoreGame;

/// Which of her schedules a resident follows.
public enum NPCstatus
{
    normal, isMarried, isInBusiness, isInSpecialMoment,
}

/// When a place opens or an extra resident appears.
public enum specialConditionEnum
{
    none, AfterWedding, AfterChild, onXmas, haveCar, nohaveCar, haveHouse, onLunarNewYear, onEidFitr, onEidAdha, onValentine,
    onRamadhan, onEaster, onAscensionDay, onBeforeIdulAdha, onIndependenceDay, onKakekSenGrieving, onEviction, onStoryJokoAsih,
    onBrandonArrested,
}
