namespace CoreGame;

public enum fishingLocation
{
    none = -1, river, sewer, hole, pond, lake, fishery, bojonglima,
}

/// <summary>The investigations; each has a scene of its own.</summary>
public enum HiddenObjectName
{
    None, Area01, RumahPlayer, GedungTerbengkalai, KabinTengahHutan, HolidayHouse, Area01Brankas,
}

/// <summary>What is carried on the belt of an investigation.</summary>
public enum HO_ItemID
{
    None = -1, KacaPembesar, KemasanRacun, Senter, SidikJari, RobekanNameTag1, RobekanNameTag2, NameTagGedung, Obeng, KertasPassword,
    KameraRusak, MemoryCard, MemoryCardNoPassword, InvoiceKabin, LarutanPembersihKarat, Sikat, SapuLidi, CatatanAngka, Linggis,
    KunciBerkarat, KunciBersih, KunciMailbox, KunciNonMailbox1, SekopTaman, Pickexe, KunciBrankas, Brankas, WarisanMbahSen, SekopBaja,
    MetalDetector, KacangKenari, KunciNonMailbox2, KotakTerkunci,
}

/// <summary>The steps of an investigation: searching a thing, using a clue on it, putting two clues together.</summary>
public enum HO_InteractType { HiddenClicks, Drag, Combine }
