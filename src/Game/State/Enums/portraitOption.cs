namespace CoreGame;

/// <summary>Who speaks a line. Below 0 stand speakers without one fixed face; otherCharacter is named by the line itself.</summary>
public enum portraitOption
{
    Wife = -7, Pet, PlayerChild, otherCharacter, defaultCharacter, Player, Anonim, Nabila, Isma, Sarah, Windy, Tio, KakekSen,
    BuTuti = 6, DrDimas, GengGosip, BangTigor, MpokLela, KakSeno, Arpat, Alex, TehImas, Nopandi, PakTatang, UstadzDidi,
    Anak_Magang = 18, Lina, Rara, Shelli, Citra, Jessica, Tasya, BuNoer, PakSoleh, Indah, Nissa, Asih, Milah, Imas, Joko,
    TuanTanah = 33, CEO, Julia, AsihJadul, JokoJadul, BartoKelvan, SariLenora,
}

public enum expressionOption
{
    Normal, Happy, Angry, Sad, Shocked, Shy,
}
