/*
 * Shows the house for one size of pet, or the plan for building it while its level is 0.
 * processStoredData sets size first, because the level, the plans and the list of pets all depend
 * on it. A tapped row goes to selectPet, which changes the house pet and redraws the card. A
 * confirmed plan goes to Build, which raises the level and passes on to WorkBreak.
 */
namespace CoreGame;

/// <summary>The player builds and enlarges a pet house here, and chooses which of its pets is seen there.</summary>
[Popup(popupName.petHouse)]
public sealed class petHousePopup : menuBase
{
    private static readonly WorkCost building = new(300, 50);
    /// <summary>The plans by house, then by the level that the house has.</summary>
    private static readonly (string Title, Materials Materials)[][] plans =
    [
        [
            ("tX_petItem_buildingSmallHouse",
                new((ItemEnum.tripleks, 4), (ItemEnum.bambu, 2), (ItemEnum.BonekaPerca, 1), (ItemEnum.terpal, 1), (ItemEnum.kawat, 3))),
        ],
        [
            ("tX_petItem_buildingBigHouse", new(
                (ItemEnum.TumpukanBata, 3), (ItemEnum.genteng, 2), (ItemEnum.SakSemen, 1), (ItemEnum.KalengCat, 1), (ItemEnum.bambu, 2))),
            ("tX_petItem_buildingBigHouseLvl2", new((ItemEnum.terpal, 3), (ItemEnum.kaca, 2), (ItemEnum.batuMarmer, 1))),
        ],
    ];

    private readonly PetFrame frame;
    private readonly List<(petData Pet, ShopRow Row)> rows = [];
    private petType size;

    public petHousePopup() => frame = AddClosable(new PetFrame(""));

    /// <summary>
    /// Returned by reference, so that the clamp and the increment write straight into
    /// GameData.petHouses.
    /// </summary>
    private ref int petHouse_level => ref GameData.petHouses[(int)size];
    private int MostLevels => GameData.petHousesMaxLvl[(int)size];
    private string NoPet => TextLibrary.showText(size == petType.big ? "tX_petHouse_NoPetBig" : "tX_petHouse_NoPetSmall");

    public override void processStoredData(object? storedData)
    {
        if (storedData is not petHousePacket packet)
        {
            closeMenu();
            return;
        }
        size = (petType)packet.petHouse_index;
        // The level serves as an index below, so it is brought into range first: 3 with a maximum
        // of 2 is stored as 2.
        petHouse_level = Math.Clamp(petHouse_level, 0, MostLevels);
        frame.Title = TextLibrary.showText($"tX_petHouseName_{size}");
        frame.Visible = petHouse_level > 0;
        // Without a house the frame is hidden and only the question is seen, so declining it must
        // close the whole menu.
        if (frame.Visible) refreshInventory();
        else showConstructionRequirementInfo().Declined += closeMenu;
    }

    private void refreshInventory()
    {
        // Only pets of this size that have a home and some trust, and are not waiting in town, may
        // be chosen.
        foreach (var pet in NPCDataLibrary.petDataList)
            if (pet is { hasHome: true, trustLevel: > 0 } && pet.petType == size && !PetSystem.WaitsInTown(pet))
            {
                var skills = string.Join(", ", PetSkill.Of(pet).Where(skill => skill.IsMastered(pet)).Select(skill => skill.Name));
                rows.Add((pet, frame.Rows.Add(new ShopRow(frame.Rows.RowWidth, PortraitArt.Icon(NPCDataLibrary.LookOf(pet)),
                    NPCDataLibrary.choosePetName(pet), skills, () => selectPet(pet)))));
            }
        // The next level is advertised with its own capacity: at level 1 of 2, the row names level
        // 2 and reads petHousesCapacity[2]. At the top level there is no row.
        if (petHouse_level < MostLevels)
            frame.Rows.Add(new ShopRow(frame.Rows.RowWidth, Picture.Load("art/indoor/yard/pet-house-big-2.svg"),
                TextLibrary.showText("tX_info_upgradePetHouse", $"{petHouse_level + 1}"),
                TextLibrary.showText($"tX_info_upgradePetHouse2_{size}Pets", $"{GameData.petHousesCapacity[petHouse_level + 1]}"),
                () => showConstructionRequirementInfo()) { Name = "upgrade" });
        if (rows.Count == 0)
            frame.Rows.Add(new Label(TextLibrary.showText("tX_petHouse_howToWin"), Style.Speech.Centered with { Color = Style.Soft })
            {
                Size = new(frame.Rows.RowWidth - 120, 540),
            });
        displaySelectedPet();
    }

    private void displaySelectedPet()
    {
        // A house pet that waits in town counts as none, as in the list. The rows hold real pets,
        // so a null marks none of them.
        var chosen = PetSystem.Pet(PetSystem.HousePet(size)) is { } pet && !PetSystem.WaitsInTown(pet) ? pet : null;
        foreach (var (resident, row) in rows) row.Chosen = resident == chosen;
        if (chosen == null)
        {
            frame.Card.Show("", NoPet);
            return;
        }
        frame.Card.Show(chosen);
        // The bars come after Show, which empties Below.
        foreach (var skill in PetSkill.Of(chosen)) frame.Card.Below.Add(new SkillBar(chosen, skill, 380, Style.Note));
    }

    private void selectPet(petData pet)
    {
        // The choice must be stored before displaySelectedPet, which reads it back through
        // HousePet.
        PetSystem.MakeHousePet(pet);
        if (pet.alias != petAlias.horse01) PetSystem.LeaveHorse();
        soundLibrary.playSound(PetNature.Of(pet).Voice);
        displaySelectedPet();
        NPCPlacer.refreshHousePet();
    }

    private BuildQuestion showConstructionRequirementInfo()
    {
        // The current level is the index of the next plan, so level 0 takes the first.
        // petHousesMaxLvl must not exceed the number of plans for a house, or this index would run
        // past them.
        var (title, materials) = plans[(int)size][petHouse_level];
        var question = Add(new BuildQuestion(materials, TextLibrary.showText("tX_completedRequirement", frame.Title),
            TextLibrary.showText("tX_didntcompletedRequirement", materials.Text), () => Build(materials))
        {
            Darkness = frame.Visible ? 0.42f : 0,
        });
        question.frame.Title = TextLibrary.showText(title);
        return question;
    }

    private void Build(Materials materials)
    {
        // A call that comes after the popup has ended must not raise the level again.
        if (!IsAlive) return;
        petHouse_level++;
        WorkBreak.Build(this, materials, building);
    }
}
