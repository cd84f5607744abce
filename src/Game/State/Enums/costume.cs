/*
 * Numbers the outfits 0 to 38 without a gap; a name inserted before BlackSuit would make KokoPutih
 * 14 as well.
 */
namespace CoreGame;

public enum costume
{
    normal = 0, Parkir, Petani, Olahraga, Batik, Hoodie, Koki, Ojol, Madura, Sunda, KokoHitam, Flannel, Hawaii, KokoPutih,
    BlackSuit = 14, JasAbu, Dokter, Toga, Santa, Training, Anjing, Pocong, Robot, Bengkel, Jersey, Pengemis, Singlet, Rompi,
    JaketKulit = 28, SeragamBiru, SeragamHijau, SeragamKuning, bankTeller, bankCS, bankManager, KokoUngu, BajuLunar, BajuPink,
    Yomart = 38,
}
