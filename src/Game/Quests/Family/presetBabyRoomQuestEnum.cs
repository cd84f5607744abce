namespace CoreGame;

/// <summary>The names are the ids of the quests, also in saved games.</summary>
public enum presetBabyRoomQuestEnum
{
    BabyEquipmentBaby_KayuSuper, BabyEquipmentBaby_TempatTidur, BabyEquipmentBaby_Gergaji, BabyEquipmentBaby_Palu,
    BabyEquipmentBaby_Cermin, BabyEquipmentBaby_Pahat, BabyEquipmentBaby_RakBajuBayi, BabyEquipmentBaby_RakKuno,
    BabyEquipmentBaby_Gramaphone, BabyEquipmentBaby_PetiMainan, BabyEquipmentBaby_SurpriseEgg, BabyEquipmentBaby_BonekaTangan,
    BabyEquipmentBaby_PolaJahitBoneka,
}
