using static CoreGame.ItemEnum;
using static CoreGame.wifeSkillType;

namespace CoreGame;

/// <summary>One kind of the wife's business at one level: what it takes to build, and what it brings.</summary>
public sealed record WifeRoom(wifeBusinessRoom Kind, int Level)
{
    private static readonly Materials annexe = new((bambu, 3), (genteng, 6), (TumpukanBata, 10), (tumpukanJerami, 3));

    /// <summary>In the order of wifeBusinessRoom.</summary>
    private static readonly (string Drawing, wifeSkillType[] Skills, Materials[] Levels)[] kinds =
    [
        ("catering", [culinary, artCraft],
        [
            new((Langseng, 1), (Teko, 2), (Sendok, 3), (Garpu, 3), (PenyedapMasakan, 1)),
            new((batuHias, 3), (PlatBaja, 3), (tupperware, 1), (toplesKaca, 2)),
            new((bambu, 3), (pilarMarmer, 6), (tupperware, 2), (kaca, 5)),
        ]),
        ("author", [literatur, communication],
        [
            new((Pensil, 3), (Notebook, 5), (Novel, 3), (cerpen, 1), (puisi, 1)),
            new((laporanRiset, 3), (pena, 1), (botolTinta, 3), (PatungKuno, 1)), annexe,
        ]),
        ("salon", [beauty, healthFitness],
        [
            new((Kosmetik, 1), (MajalahCewek, 3), (Sisir, 3), (kuas, 1)),
            new((bohlam, 2), (kaca, 3), (toplesKaca, 2), (pilarMarmer, 1)), annexe,
        ]),
        ("craft", [artCraft, education],
        [
            new((tanahLiat, 2), (KalengCat, 3), (BenangJahit, 3), (TubeLem, 1), (Kain, 1)),
            new((botolTinta, 3), (toplesKaca, 2), (Artbook, 3), (ubin, 3), (kerikilWarnaWarni, 2)), annexe,
        ]),
        ("course", [education, communication],
        [
            new((Pensil, 1), (Notebook, 3), (Kamus, 3), (Weker, 1)),
            new((pena, 1), (botolTinta, 3), (laporanRiset, 1), (sirkuitElektronik, 3)), annexe,
        ]),
        ("photo", [beauty, artCraft],
        [
            new((Keranjang, 2), (Kain, 2), (terpal, 1), (tripleks, 1)),
            new((batuHias, 2), (kaca, 3), (pilarMarmer, 2), (kerikilWarnaWarni, 2)), annexe,
        ]),
    ];

    /// <summary>The room that the wife has now; null before the first one is built.</summary>
    public static WifeRoom? Built => GameData.WIFEROOM_COMPLETE && GameData.WIFEROOM_TYPE >= 0 && GameData.WIFEROOM_LEVEL >= 1
        ? new((wifeBusinessRoom)GameData.WIFEROOM_TYPE, GameData.WIFEROOM_LEVEL)
        : null;

    public string Name => TextLibrary.showText(GameData.WifeRoomToBuildNames[Kind]);
    public int Income => GameData.WifeRoomIncomeBase[Kind][Level];
    public string Piece => $"business/{kinds[(int)Kind].Drawing}-{Math.Min(Level, GameData.WIFEROOM_LEVEL_MAX)}";
    public Picture Picture => Picture.Load($"art/indoor/{Piece}.svg");
    public wifeSkillType[] Skills => kinds[(int)Kind].Skills;
    public bool HasSkills => Array.TrueForAll(Skills, skill => GameData.WIFE_SKILL[(int)skill] >= Level);
    public string SkillText => string.Join('\n', Skills.Select(skill =>
        $"{TextLibrary.showText(GameData.WifeSkillTypeNames[skill])} {TextDisplayHelper.DisplayLevel(Level)}"));

    /// <summary>What it takes to build this level; null when there is no such level.</summary>
    public Construction? Plan => kinds[(int)Kind].Levels.ElementAtOrDefault(Level - 1) is { } materials
        ? new(new([.. materials.Things, .. Tokens]), () => false, Finish) { WifeRoom = this }
        : null;

    /// <summary>The tokens that the level costs. They are paid once for each level, however often the business changes.</summary>
    private (ItemEnum, int)[] Tokens => GameData.WIFE_BUSINESS_LEVEL_PASS[Level - 1] != 0 ? []
        : Level == 1 ? [(friendshipToken, 3)]
        : [(GoldenFriendshipToken, 1)];

    /// <summary>Called when the room is built. It earns from today on. Goods that an old business was working on are lost.</summary>
    private void Finish()
    {
        if (GameData.WIFE_BUSINESS_ROOM_CHANGE)
        {
            GameData.WIFE_BUSINESS_ITEMS_WILL_GET = [-1, -1, -1];
            (GameData.WIFE_BUSINESS_ITEMS_HAVE_REWARDS, GameData.WIFE_BUSINESS_ITEMS_REMAIND_DAY) = (false, 0);
        }
        (GameData.WIFEROOM_COMPLETE, GameData.WIFEROOM_TYPE, GameData.WIFEROOM_LEVEL) = (true, (int)Kind, Level);
        (GameData.WIFE_BUSINESS_INCOME[GameData.DAY], GameData.WIFE_BUSINESS_LEVEL_PASS[Level - 1]) = (Income, 1);
    }
}
