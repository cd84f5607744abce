namespace CoreGame;

/// <summary>A journey that is being planned: who comes along, and what it takes of the day and of the tank.</summary>
public sealed class Trip
{
    private const int MinutesPerFuel = 6, FuelPerPassenger = 10;
    private readonly Car car;

    /// <summary>Family members who have come along stay with the player.
    /// On the first visit to his parents the whole family comes, unless it is in danger.</summary>
    public Trip(Car car, Destination from, Destination to)
    {
        (this.car, From, To) = (car, from, to);
        if (from != Destination.Town) (bringWife, bringChild) = (GameData.WifeIsAlong, GameData.ChildIsAlong);
        else bringWife = FamilyIsFree;
        if (!IsFirstVisitHome || StoryFacts.IsFamilyInDanger) return;
        var isBorn = FamilyIsFree && GameData.HasSeen(cutsceneTitleEnum.baby);
        bringWife |= GameData.MARRIED >= 1;
        bringChild |= GameData.WIFE_HASBABY && !string.IsNullOrEmpty(GameData.BABY_NAME) && (isBorn || GameData.CHILD_GROWTHLEVEL >= 1);
    }

    public Destination From { get; }
    public Destination To { get; }
    public bool bringWife { get; set; }
    public bool bringChild { get; set; }

    public int Minutes => MinutesBetween(From, To);
    public int Fuel => FuelFor(Minutes);
    public bool HasEnoughFuel => car.Fuel >= Fuel;
    /// <summary>True when the tank holds enough to drive home from there, too.</summary>
    public bool HasFuelToReturn =>
        car.Fuel >= Fuel + (To == Destination.Town ? 0 : FuelFor(MinutesBetween(To, Destination.Town)));
    public bool AsksWhoComes => FamilyIsFree && !IsFirstVisitHome && To != From;

    /// <summary>True when the wife would miss working hours in her business.</summary>
    public bool CostsIncome => LeavesBusiness && GameData.daypart is dayPart.morning or dayPart.day or dayPart.afternoon;

    /// <summary>True when the child would be out of town before school is over.</summary>
    public bool CostsSchool => bringChild && From == Destination.Town && FamilyOutings.HasSchoolAfter(GameData.currentTime + Minutes);

    private bool LeavesBusiness => bringWife && From == Destination.Town && WifeShop.IsOpen;

    private bool IsFirstVisitHome => To == Destination.HomeTown && !GameData.HasSeen(cutsceneTitleEnum.bojongLimaIntro);

    /// <summary>True when the player can choose who comes along. The family stays at home while the police need him.</summary>
    private bool FamilyIsFree => GameData.MARRIED >= 1 && From == Destination.Town
        && !QuestManager.isAnyGuidanceQuestTaken(GuidanceQuestType.ReportToThePolice)
        && !QuestManager.isAnyGuidanceQuestTaken(GuidanceQuestType.GetReportFromPolice)
        && !StoryFacts.IsFamilyInDanger
        && !(GameData.BRANDON_ARRESTED_EVENT[BrandonStep.ReportFetched] >= 1
            && GameData.BRANDON_ARRESTED_EVENT[BrandonStep.MadeLeader] == 0);

    private int MinutesBetween(Destination start, Destination end) =>
        (int)(GameData.carTimePercentage[(int)car.Profile] * start.DistanceTo(end));

    private int FuelFor(int minutes) =>
        minutes / MinutesPerFuel + (bringWife ? FuelPerPassenger : 0) + (bringChild ? FuelPerPassenger : 0);

    /// <summary>Prepares the journey. The fuel is only noted here; the car uses it up on the road.</summary>
    public void Book()
    {
        // Whatever he has ridden into the garage stays there, and the horse goes home
        PetSystem.LeaveHorse();
        GameData.usingVehicle = false;
        var leavesTown = To != Destination.Town;
        GameData.BRING_FAMILY = [leavesTown && bringWife ? 1 : 0, leavesTown && bringChild ? 1 : 0];
        GameData.lastGasolineValue = Fuel;
        GameData.passedData = new travelingPacket(From.Scene.ToString(), To.Scene.ToString(), To.Arrival, Direction.front,
            GameData.carSpeedPercentage[(int)car.Profile] / 100f, Minutes);
        if (LeavesBusiness && GameData.daypart is dayPart.day or dayPart.afternoon)
        {
            GameData.WIFE_BUSINESS_LEAVE_WORK[GameData.daypart == dayPart.day ? 0 : 1] = 1;
            FamilyOutings.CutWifeBusinessIncome();
        }
        GameData.WIFE_BUSINESS_START_LEAVE_DAYPART = (int)GameData.daypart;
    }
}
