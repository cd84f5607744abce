/*
 * Member names also serve as lookup text, as nameof(NPCAlias.PakSoleh) does in buyCouponMenu, so
 * renaming one changes its key.
 */
namespace CoreGame;

/// <summary>The named residents of the town.</summary>
public enum NPCAlias
{
    none = -1, Nabila, Isma, Sarah, Windy, Tio, KakekSen, BuTuti, DrDimas, GengGosip, BangTigor, MpokLela, KakSeno, Arpat, Alex,
    TehImas = 14, Nopandi, PakTatang, UstadzDidi, Anak_Magang, Lina, Rara, Shelli, Citra, Jessica, Tasya, BuNoer, PakSoleh,
    Indah = 27, Nissa, Asih, Milah, Imas, Joko, Julia,
}
