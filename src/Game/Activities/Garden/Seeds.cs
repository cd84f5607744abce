using static CoreGame.ItemEnum;

namespace CoreGame;

/// What can be sown, and how much room it needs.
public static class Seeds
{
    public const int Small = 0, Big = 1, Tree = 2;

    /// In the order in which they are offered.
    public static readonly ItemEnum[] seedList =
    [
        biji_random, benih_brokoli, benih_bayam, benih_tomat, benih_kailan, benih_semangka, benih_melon, benih_kol, benih_terong,
        benih_cabai, benih_apel, benih_jeruk, benih_nangka, benih_jengkol, benih_Pisang, biji_Aneh, BibitTebu,
    ];

    /// The smallest size of pot that will do.
    public static int SizeOf(ItemEnum seed) => seed switch
    {
        benih_apel or benih_jeruk or benih_nangka or benih_jengkol or biji_Aneh => Tree,
        benih_semangka or benih_melon or benih_kol or benih_terong or benih_cabai or benih_Pisang or BibitTebu => Big,
        _ => Small,
    };
}
