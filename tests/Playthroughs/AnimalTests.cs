/*
 * Plays longer stories with pets, hens, a horse and a deer. Player presses, taps and waits, while
 * Habits and PetOwner build everyday steps and dealings with pets on that same player. The
 * constructor moves the save to a time when the house is owned and pets are unlocked, and the
 * tests set GameData directly where the way there does not matter. Within a story the order
 * counts, because each step builds on what the last one left, and Sleep moves it on by a day.
 */
using System.Numerics;
using CoreGame;
using Tirovan.Engine;
using Tirovan.Tools;

namespace Tirovan.Tests;

/// <summary>Life with animals, played through the interface by somebody who has come to own a house.</summary>
public sealed class AnimalTests : IDisposable
{
    private const string Garden = "garden_rumah", Yard = "bojongLima_rumahOrangtua";
    /// <summary>
    /// The folder for pictures. Without this variable Look does nothing, and the stories run the
    /// same.
    /// </summary>
    private static readonly string? shots = Environment.GetEnvironmentVariable("TIROVAN_SHOTS");
    /// <summary>
    /// Field initializers run before the constructor body, so the opening is already over when the
    /// constructor changes GameData.
    /// </summary>
    private readonly Player player = Habits.AfterTheOpening();
    private readonly Habits he;
    private readonly PetOwner owner;

    public AnimalTests()
    {
        // The assignment inside the argument list hands PetOwner the same Habits that the tests
        // use.
        owner = new(player, he = new(player));
        // Marks the introductions as seen, so that they do not break into the stories. The
        // comparison heeds case, so a title such as intro05 is not matched here.
        foreach (var title in Enum.GetValues<cutsceneTitleEnum>())
            if (title.ToString().Contains("Intro", StringComparison.Ordinal)) GameData.EVENT_COMPLETED[(int)title] = 1;
        (GameData.KOSAN, GameData.CURRENT_WEEK, GameData.petUnlocked, GameData.money) = (3, 12, true, 50_000);
        NPCDataLibrary.setPetLocation();
    }

    public void Dispose() => player.Dispose();

    /// <summary>
    /// Looked up on every use, so that after a restart the tests read the loaded pet and not an
    /// object from before.
    /// </summary>
    private static petData Dog => PetSystem.Pet(petAlias.dog01)!;
    private static petData Cat => PetSystem.Pet(petAlias.cat01)!;

    [Fact]
    public void Two_strays_are_won_and_housed_and_learn_to_carry_and_to_dig()
    {
        Shortcuts.OwnCar();
        while (Dog.trustLevel + Cat.trustLevel < 2)
        {
            foreach (var stray in (petData[])[Dog, Cat]) owner.Treat(stray);
            Sleep();
        }
        owner.BuildHouse();
        Sleep();

        owner.Adopt(Dog);
        owner.Give(Dog, ItemEnum.petNametag);
        // Escape gives up the naming, and the tag must still be there. Only the second attempt,
        // ended with Enter, uses it up.
        player.Press("Escape", 0.1f);
        Assert.Equal(1, itemLibrary.getTotalItemCount(ItemEnum.petNametag));
        owner.Drop(Dog, ItemEnum.petNametag);
        player.Type("Si-Bolang");
        player.Press("Enter", 0.1f);
        // The hyphen is not taken into the name, so "Si-Bolang" becomes "SiBolang".
        Assert.Equal(("SiBolang", 0), (Dog.userGivenPetName, itemLibrary.getTotalItemCount(ItemEnum.petNametag)));
        owner.PutOn(Dog, PetSkill.Following);
        PlayALesson(Dog, PetSkill.Following, byKeys: true);
        PlayALesson(Dog, PetSkill.Following, byKeys: false);
        // The lesson by keys and the one by pointer count one point each.
        Assert.Equal(2, Dog.training_FollowPlayerXP);
        owner.Teach(Dog, PetSkill.Following, PetSkill.Carrying);
        owner.TakeAlong(Dog);
        Shortcuts.PutOnBelt(ItemEnum.Apel);
        owner.Command(Dog, "tX_petCommand_carryItem");
        he.Press(NameOf(ItemEnum.Apel));
        he.Press("close");
        Assert.Equal((int)ItemEnum.Apel, GameData.PetBackpack[0].Item);

        owner.Adopt(Cat);
        owner.Teach(Cat, PetSkill.Following, PetSkill.Finding);
        owner.Command(Cat, "tX_petCommand_enableAutoFindItems");
        owner.TakeAlong(Cat);
        Sleep();
        player.SaveAndRestart();
        // Name, skill and carried apple are read after the restart, so they must have come through
        // the save.
        Assert.Equal(("SiBolang", true, (int)ItemEnum.Apel),
            (Dog.userGivenPetName, PetSkill.Carrying.IsMastered(Dog), GameData.PetBackpack[0].Item));
        LetTheCatDig();
    }

    [Fact]
    public void A_coop_is_built_and_its_hens_lay_every_second_day()
    {
        (GameData.PARENT_HOUSE_COMPLETE[0], GameData.CONSTRUCTION_SKILL, GameData.FARMING_SKILL) = (true, 2, 1);
        GameData.ABILITIES_DATA[(int)AbilityId.toolbox] = 1;
        foreach (var material in (ItemEnum[])[ItemEnum.tripleks, ItemEnum.daunPisang, ItemEnum.terpal, ItemEnum.PlatBaja])
            GameData.INVENTORY_ITEM[(int)material] = 5;
        Travel(Yard);
        he.Use("chickenbuildPoint");
        he.Reach(popupName.itemBuild);
        he.Press("yes");
        he.ReadOn();
        // The first purchase is refused and three are confirmed. Coop and hens together take 1,500
        // of the 50,000.
        foreach (var answer in (string[])["no", "yes", "yes", "yes"])
        {
            he.Use("kandangAyam");
            he.Reach(popupName.chickenHouse);
            he.Press("buy");
            he.Press(answer);
            he.ReadOn();
        }
        Assert.Equal((3, 48_500), (GameData.CHICKEN_AMMOUNT, GameData.money));

        // The expected number of eggs in hand on four days running. It is a total, so the second 1
        // means that the fourth day brought no new egg.
        foreach (var eggs in (int[])[0, 0, 1, 1])
        {
            // The hen is used twice a day, so a second egg on the same day would be noticed.
            for (var tries = 0; tries < 2; tries++)
            {
                he.Use("chicken1");
                he.ReadOn();
            }
            Look($"hens-{GameData.DAY}");
            Assert.Equal(eggs, itemLibrary.getTotalItemCount(ItemEnum.Telur));
            Sleep();
            Travel(Yard);
        }
    }

    [Fact]
    public void The_horse_is_ridden_and_is_in_one_place_at_a_time()
    {
        var horse = PetSystem.Pet(petAlias.horse01)!;
        PetSystem.UnlockFullSkill_Horse01();
        he.GoTo("area03");
        owner.TakeAlong(horse);
        he.GoTo(Garden);
        owner.Command(horse, "tX_petCommand_unfollowPlayer");
        Assert.Null(PetLife.Of(horse));

        he.GoTo("area03");
        owner.TakeAlong(horse);
        // Gives the horse a home. Before this, sending it off in the garden left no horse there,
        // and at the end it stands there by itself.
        GameData.petHouses[1] = 1;
        player.Press("V", 0.1f);
        he.GoTo("area02");
        // While it is ridden, the horse must not also walk about as a pet.
        Assert.Equal((true, null), (GameData.usingVehicle, PetLife.Of(horse)));
        player.SaveAndRestart();
        he.GoTo(Garden);
        Assert.NotNull(PetLife.Of(horse));
    }

    [Fact]
    public void A_deer_is_seen_moving_in_and_takes_the_place_of_the_horse()
    {
        var deer = PetSystem.Pet(petAlias.rusa01)!;
        PetSystem.UnlockFullSkill_Horse01();
        (deer.trustLevel, GameData.petHouses[1], GameData.currentWalkPetAlias) = (1, 1, petAlias.horse01);
        // Every entry gets the same scene and point, so the deer is there whichever entry the game
        // picks.
        Array.Fill(deer.locationScene, "area02");
        Array.Fill(deer.locationCoord, SceneFile.Load("area02").Points["pet1"]);
        he.GoTo("area02");
        owner.Command(deer, "tX_petHouse_petAdopt");
        he.ReadOn();
        // The adoption itself brings the player to the garden, and the horse is no longer his
        // vehicle.
        Assert.Equal((Garden, false), (player.Scene.Name, PetSystem.HorseIsHisVehicle));
        Assert.True(App.Screen.Visible.Contains(player.Scene.Camera.ToCanvas(PetLife.Of(deer)!.Position)));
        Look("deer");
    }

    private void PlayALesson(petData pet, PetSkill skill, bool byKeys)
    {
        owner.BeginLesson(pet, skill, PetSkill.getTrainingTreats(pet));
        for (var round = 0; round < 2; round++)
        {
            player.Wait(2.2f);
            Look("lesson-look");
            if (byKeys) player.Press("Enter", 0.1f);
            else player.Tap("ready");
            // The right answers are read from the running lesson, so the test passes whatever
            // sequence was drawn.
            foreach (var command in player.Scene.First<petTraining_gameBase>()!.systemCommandSequence)
            {
                player.Wait(0.4f);
                if (byKeys) player.Press(command.Key.ToString(), 0.1f);
                else player.Tap(command.Name);
                player.Wait(0.2f);
                Look($"lesson-{command.Name}");
            }
        }
        // The lesson is over only when the player can act upstairs again, so any talk after it is
        // read through first.
        he.ReadOn(() => player.IsFreeIn(PetOwner.Upstairs));
    }

    private void LetTheCatDig()
    {
        // Makes every treasure place active, so that the scene has a mound to dig at.
        GameData.activePetTreasurePlaces = [.. GameData.petTreasurePlaces.Select(_ => true)];
        he.GoTo("area01");
        var mound = scavengingManager.instance!.Mounds.First(place => place.isEnabled);
        // The goal lies beside the mound, and it is the cat that must come within 2 units and dig.
        gameBase.instance!.Aim.WalkTo(mound.Position + new Vector2(1.5f, -1));
        he.ReadOn(() => PetLife.Of(Cat)!.Figure.Doing == Trick.Dig && Vector2.Distance(PetLife.Of(Cat)!.Position, mound.Position) < 2);
        player.Wait(0.8f);
        Look("digging");
        player.Until(() => Habits.Popup != null, "what the cat has found", 2);
        // The place must be used up, or the same find could be dug out again.
        Assert.False(GameData.activePetTreasurePlaces[mound.activePetTreasurePlaces_index]);
    }

    /// <summary>
    /// Changes the scene directly instead of walking through doors, then reads whatever talk comes
    /// up there.
    /// </summary>
    private void Travel(string scene)
    {
        gameBase.instance!.GoToScene(scene);
        he.ReadOn();
    }

    private void Sleep()
    {
        Travel(gameBase.HomeScene);
        he.Sleep();
        he.ReadOn();
        // An unpaid bill cuts the power at home, which would disturb a story that runs over
        // several days.
        GameData.utilityBillIsPaid = true;
    }

    private static string NameOf(ItemEnum item) => itemLibrary.GetItemName(item);

    private void Look(string name)
    {
        if (shots != null) player.Shot(Path.Combine(shots, $"{name}.png"));
    }
}
