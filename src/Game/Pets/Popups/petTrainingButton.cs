/*
 * Builds a card for one skill of a pet, in one of three states. A learnt skill shows only its
 * progress, a skill whose tool is not worn goes to OfferTool, and one whose tool is worn goes to
 * OfferLesson. The card's own click carries the action, which leads back to petTrainingPopup.
 * Nothing is refreshed here, so a change of state needs a new card.
 */
namespace CoreGame;

/// <summary>One skill in the list: what the pet must wear for it, what a lesson costs, or that it is learnt.</summary>
public sealed class petTrainingButton : CardButton
{
    private const float Height = 216, Dimmed = 0.3f;
    /// <summary>
    /// The left edge and the width of the space beside the icon, measured from the card's centre. A
    /// width of 900 gives -270 and 690, so the space ends at 420, 30 short of the card's edge.
    /// </summary>
    private readonly float left, room;

    public petTrainingButton(float width, petData pet, PetSkill skill, petTrainingPopup parentmenu) : base(new(width, Height))
    {
        (Name, left, room) = (skill.Name, 180 - width / 2, width - 210);
        var isLearnt = !skill.IsInTraining(pet);
        var icon = isLearnt ? PortraitArt.Icon(NPCDataLibrary.LookOf(pet)) : IconOf(skill.Tool);
        Add(new SlotImage(icon, 132) { Position = new(90 - width / 2, 2) });
        Add(new SkillBar(pet, skill, room, Style.Name) { Position = new(left + room / 2, isLearnt ? 2 : 54) });
        // A learnt skill gets no click handler here.
        if (isLearnt) return;
        if (skill.IsEquipped(pet)) OfferLesson(PetSkill.getTrainingTreats(pet), () => parentmenu.trainPet(skill));
        else OfferTool(skill.Tool, () => parentmenu.applySkillItemToPet(skill));
    }

    internal static Picture IconOf(ItemEnum item) => Icons.Item(itemLibrary.Get(item));

    private static bool Owns(ItemEnum item) => itemLibrary.getTotalItemCount(item) > 0;

    private void OfferTool(ItemEnum tool, Action putOn)
    {
        const float ButtonWidth = 220;
        // The first case that holds wins: a tool already owned is to be put on, an open pet shop
        // can sell it, and otherwise the shop must be unlocked first.
        var key = Owns(tool) ? "tX_petHouse_needApplyUtilityItem"
            : GameData.unlockedVillageBuildings[(int)villageBuildings.petshop] > 0 ? "tX_petHouse_needBuyUtilityItem"
            : "tX_petHouse_needUnlockPetshop";
        // Leaves space for the button only when it will be there: 690 becomes 454 with the tool
        // and stays 690 without.
        var width = room - (Owns(tool) ? ButtonWidth + 16 : 0);
        Add(new Label(TextLibrary.showText(key, itemLibrary.GetItemName(tool)), Style.Note with { Size = 30 })
        {
            Size = new(width, 84), Position = new(left + width / 2, -44),
        });
        // Without the tool the card only informs, since Offer is not reached.
        if (!Owns(tool)) return;
        Add(new PushButton(TextLibrary.showText("tX_petHouse_GiveItem"))
        {
            Size = new(ButtonWidth, 72), Position = new(left + room - ButtonWidth / 2, -44),
        });
        // The button above is given no action; putOn hangs on the click of the card.
        Offer(putOn);
    }

    private void OfferLesson(ItemEnum treat, Action train)
    {
        const float CostWidth = 290;
        var cost = petTrainingPopup.Lesson;
        Add(new Label(Written.Entry(TextLibrary.showText("tX_requirements"), $"{cost.Minutes} {TextLibrary.showText("tX_minute")},\n")
            + $"{cost.Energy} {TextLibrary.showText("tX_energy")} +", Style.Note)
        {
            Size = new(CostWidth, 84), Position = new(left + CostWidth / 2, -44),
        });
        // Centres the treats in what the cost text leaves free: between 290 and 690 that is 490
        // from the left edge.
        var treats = Add(new Row(10) { Position = new(left + (CostWidth + room) / 2, -44) });
        treats.Add(Treat(treat));
        treats.Add(new Label(TextLibrary.showText("tX_OR"), Style.Note.Centered) { Size = new(64, 44) });
        treats.Add(Treat(ItemEnum.makananPet4X));
        treats.Add(new Label(TextLibrary.showText("tX_noMinigame"), Style.Note with { Size = 26 }) { Size = new(150, 84) });
        // Either treat is enough for a lesson. With neither, a click names only the pet's own
        // treat as missing.
        if (Owns(treat) || Owns(ItemEnum.makananPet4X)) Offer(train);
        else Clicked += () => Tell(treat);
    }

    /// <summary>Tells the player which treat is missing, because there is no lesson without one.</summary>
    private void Tell(ItemEnum treat)
    {
        soundLibrary.playSound(soundEnum.zonk);
        effectGenerator.generateEffectFromCanvas(
            ToCanvas(Vector2.Zero), TextLibrary.showText("tX_petHouse_needBuyUtilityItem", itemLibrary.GetItemName(treat)));
    }

    private void Offer(Action action) => Clicked += () =>
    {
        soundLibrary.playSound(soundEnum.click01);
        action();
    };

    /// <summary>
    /// A treat that the player lacks is dimmed to 0.3 but still shown, so both choices stay
    /// visible.
    /// </summary>
    private static SlotImage Treat(ItemEnum item) => new(IconOf(item), 80) { Opacity = Owns(item) ? 1 : Dimmed };
}
