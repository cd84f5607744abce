namespace CoreGame;

/// <summary>What a pet does by itself, and how it reacts to the player and his presents.</summary>
public sealed class PetLife(petData pet, PetFigure figure, Walker walker) : TameAnimal(figure, walker)
{
    /// <summary>The seconds for which a pet is busy with a present.</summary>
    public const float JoySeconds = 1.3f;
    private const float Notices = 2.8f, Forgets = 4.5f, BacksAway = 1.5f;
    private static readonly Picture bag = Picture.Load($"art/items/{ItemEnum.tasHewan}.svg");
    private Entity? hunger;
    private bool hasNoticed;
    private double enjoysUntil;

    public override string Caption => NPCDataLibrary.choosePetName(pet);

    protected override bool IsAbsorbed => App.Time.Seconds < enjoysUntil || IsSearching;

    private bool IsSearching => Entity.Get<petController>()!.IsSearching;
    private PetNature Nature => PetNature.Of(pet);
    private bool WalksAlong => pet.alias == GameData.currentWalkPetAlias;
    private bool IsWild => !pet.hasHome && pet.trustXp < GameData.petTrustXPCeiling / 2;

    /// <summary>The pet in the open scene; null while it is not there.</summary>
    public static PetLife? Of(petData pet) => App.Scenes.Current?.Find($"/characters/{pet.alias}")?.Get<PetLife>();

    public override void Start()
    {
        hunger = Scene.Add("hunger", new(0.3f, Figure.Height + 0.45f), parent: Entity);
        hunger.Add(new Sign(Icons.Get("hungry")) { ShownWithin = 7 });
    }

    public override void Frame()
    {
        hunger!.Active = pet.trustLevel < 1 && !pet.hasReceivedGift && !testInteraction();
        Figure.Load = WalksAlong && pet.carryBagType >= 0 && pet.alias != petAlias.horse01 ? bag : null;
        if (IsCalled || gameBase.instance is not { CanUseThings: true })
        {
            Walker.Stop();
            return;
        }
        var distance = Vector2.Distance(PlayerPlace, Position);
        if (WalksAlong) WaitForHim();
        else if (distance < Notices && !hasNoticed) Greet();
        else if (IsBored) PassTheTime(distance < Notices);
        hasNoticed = distance < (hasNoticed ? Forgets : Notices);
    }

    /// <summary>Shows with hearts and a trick how much the pet likes a present. Without hearts it only watches.</summary>
    public void Enjoy(int hearts)
    {
        Attend();
        Figure.Look = NPCDataLibrary.LookOf(pet);
        Figure.Do(hearts <= 0 ? Trick.Watch : hearts == 1 ? Trick.Wag : Nature.Joy);
        if (hearts <= 0) return;
        enjoysUntil = App.Time.Seconds + JoySeconds;
        Sprinkle.Hearts(Figure, hearts);
        soundLibrary.playSound(Nature.Voice);
    }

    protected override void Answer()
    {
        soundLibrary.playSound(Nature.Voice);
        Figure.Do(IsWild ? Trick.Watch : Trick.Wag);
        gameBase.instance!.interactWithPet(pet);
    }

    private void Greet()
    {
        Attend();
        if (IsWild && Nature.IsShy) StrollTo(Home + Vector2.Normalize(Position - PlayerPlace + new Vector2(0.01f)) * BacksAway, 4);
        else if (IsWild) Figure.Do(Trick.Watch);
        else
        {
            Figure.Do(pet.hasHome ? Nature.Joy : Nature.Plea);
            soundLibrary.playSound(Nature.Voice);
        }
    }

    private void PassTheTime(bool isWatched)
    {
        if (isWatched) Figure.TurnTo(PlayerPlace);
        if (isWatched && !pet.hasReceivedGift) Figure.Do(IsWild ? Trick.Watch : Nature.Plea);
        else if (!isWatched && GameData.daypart is dayPart.night or dayPart.midnight && pet.hasHome) Figure.Do(Trick.Sleep);
        else if (!isWatched && App.Random.Next(2) == 0) StrollTo(Near(Home, Nature.Range), Nature.Pace);
        else DoAsUsual();
        Rest(2.5f, 6);
    }

    /// <summary>On a walk the pet plays only after the player has stood still for a while.</summary>
    private void WaitForHim()
    {
        Home = Position;
        if (Walker.IsWalking || IsSearching) Rest(2, 4);
        else if (IsBored)
        {
            Figure.TurnTo(PlayerPlace);
            DoAsUsual();
            Rest(5, 9);
        }
    }

    private void DoAsUsual()
    {
        var habit = Nature.Habits[App.Random.Next(Nature.Habits.Length)];
        // Indoors the pet can neither dig nor graze
        Figure.Do(gameBase.instance!.isIndoor && habit is Trick.Dig or Trick.Graze ? Trick.Sit : habit);
    }
}
