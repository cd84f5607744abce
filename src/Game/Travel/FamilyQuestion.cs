/*
 * Offers a switch for the wife and, once there is a child to speak of, one for the child. The
 * switches write straight into the Trip they were given, and Tell then reads the new costs back
 * from it. The same Trip must therefore be the one that depart uses, or the choices are lost.
 */
namespace CoreGame;

/// <summary>Asks who comes along, and shows what that does to the fuel, to the wife's business and to school.</summary>
public sealed class FamilyQuestion : ConfirmationPanel
{
    private readonly Trip trip;
    /// <summary>
    /// Stays empty unless the child's seat is locked; it must be set before Tell first runs.
    /// </summary>
    private readonly string whyNoChild = "";

    public FamilyQuestion(Trip trip, Action depart) : base("", depart)
    {
        this.trip = trip;
        frame.Things.Gap = 60;
        Seat("tX_wife", NPCDataLibrary.getWifeData(-1), trip.bringWife, comes => trip.bringWife = comes);
        var isNamed = !string.IsNullOrEmpty(GameData.BABY_NAME);
        if (isNamed || GameData.HasSeen(cutsceneTitleEnum.baby))
        {
            var seat = Seat("tX_child", nameof(portraitOption.PlayerChild), trip.bringChild, comes => trip.bringChild = comes);
            // The child needs both a name and a daycare of level 1 or more; otherwise the seat is
            // shown dimmed and locked.
            seat.Enabled = isNamed && GameData.unlockedVillageBuildings[(int)villageBuildings.daycare] >= 1;
            if (!seat.Enabled) (seat.Parent!.Opacity, whyNoChild) = (0.5f, TextLibrary.showText("tX_noteBuildChildCare"));
        }
        Tell();
    }

    private Switch Seat(string key, string who, bool isTaken, Action<bool> changed)
    {
        var seat = frame.Things.Add(new Row(14));
        // Whole figures, because the faces are much alike and only the sizes differ
        seat.Add(new FigureView(PictureCast.LookOf(who), 0.8f) { Size = new(84, 150) });
        seat.Add(new Label(TextLibrary.showText(key), Style.Name));
        var comes = seat.Add(new Switch { Name = TextLibrary.showText(key) });
        // Set before the handler is attached, so that the starting state neither clicks nor calls
        // Tell on a half-built panel.
        comes.Set(isTaken);
        comes.Changed += on =>
        {
            soundLibrary.playSound(soundEnum.click02);
            changed(on);
            Tell();
        };
        return comes;
    }

    /// <summary>
    /// Each passenger adds 10 fuel: a drive of 90 minutes takes 90 / 6 = 15 alone and 25 with the
    /// wife. The warning about school goes before the reason for a locked seat.
    /// </summary>
    private void Tell() => (frame.Heading, frame.Text, frame.Note) = (
        TextLibrary.showText(trip.CostsIncome ? "tX_wifeBusiness_incomeDecrease" : "tX_bringFamilyQuestion"), carTravelPopup.CostOf(trip),
        trip.CostsSchool ? TextLibrary.showText("tX_noteMissesSchool", GameData.BABY_NAME) : whyNoChild);
}
