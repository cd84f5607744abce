using System.Numerics;
using CoreGame;
using Tirovan.Engine;
using Tirovan.Tools;

namespace Tirovan.Tests;

/// Life with animals, played through the interface by somebody who has come to own a house.
public sealed class AnimalTests : IDisposable
{
    private const string Upstairs = "inside_rumah_secondFloor", Garden = "garden_rumah", Yard = "bojongLima_rumahOrangtua";
    private static readonly string? shots = Environment.GetEnvironmentVariable("TIROVAN_SHOTS");
    private readonly Player player = Habits.AfterTheOpening();
    private readonly Habits he;

    public AnimalTests()
    {
        he = new(player);
        foreach (var title in Enum.GetValues<cutsceneTitleEnum>())
            if (title.ToString().Contains("Intro", StringComparison.Ordinal)) GameData.EVENT_COMPLETED[(int)title] = 1;
        (GameData.KOSAN, GameData.CURRENT_WEEK, GameData.petUnlocked, GameData.money) = (3, 12, true, 50_000);
        NPCDataLibrary.setPetLocation();
    }

    public void Dispose() => player.Dispose();

    private static petData Dog => PetSystem.Pet(petAlias.dog01)!;
    private static petData Cat => PetSystem.Pet(petAlias.cat01)!;

    [Fact]
    public void Two_strays_are_won_and_housed_and_learn_to_carry_and_to_dig()
    {
        while (Dog.trustLevel + Cat.trustLevel < 2)
        {
            foreach (var stray in (petData[])[Dog, Cat])
            {
                Seek(stray);
                Give(stray, ItemEnum.Bolen_Lilit);
                player.Until(() => Habits.Popup != null, "its thanks", 2);
                he.ReadOn();
            }
            Sleep();
        }
        BuildTheSmallHouse();

        Adopt(Dog);
        Give(Dog, ItemEnum.petNametag);
        player.Press("Escape", 0.1f);
        Assert.Equal(1, itemLibrary.getTotalItemCount(ItemEnum.petNametag));
        Drop(Dog, ItemEnum.petNametag);
        player.Type("Si-Bolang");
        player.Press("Enter", 0.1f);
        Assert.Equal(("SiBolang", 0), (Dog.userGivenPetName, itemLibrary.getTotalItemCount(ItemEnum.petNametag)));
        PutOn(Dog, PetSkill.Following);
        PlayALesson(Dog, PetSkill.Following, byKeys: true);
        PlayALesson(Dog, PetSkill.Following, byKeys: false);
        Assert.Equal(2, Dog.training_FollowPlayerXP);
        Teach(Dog, PetSkill.Following, PetSkill.Carrying);
        TakeAlong(Dog);
        Own(ItemEnum.Apel);
        Command(Dog, "Pet Bag");
        he.Press(NameOf(ItemEnum.Apel));
        he.Press("close");
        Assert.Equal((int)ItemEnum.Apel, GameData.PetBackpack[0].Item);

        Adopt(Cat);
        Teach(Cat, PetSkill.Following, PetSkill.Finding);
        Command(Cat, "Search");
        TakeAlong(Cat);
        Sleep();
        player.SaveAndRestart();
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
        foreach (var answer in (string[])["no", "yes", "yes", "yes"])
        {
            he.Use("kandangAyam");
            he.Reach(popupName.chickenHouse);
            he.Press("buy");
            he.Press(answer);
            he.ReadOn();
        }
        Assert.Equal((3, 48_500), (GameData.CHICKEN_AMMOUNT, GameData.money));

        foreach (var eggs in (int[])[0, 0, 1, 1])
        {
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
        TakeAlong(horse);
        he.GoTo(Garden);
        Command(horse, TextLibrary.showText("tX_petCommand_unfollowPlayer"));
        Assert.Null(PetLife.Of(horse));

        he.GoTo("area03");
        TakeAlong(horse);
        GameData.petHouses[1] = 1;
        player.Press("V", 0.1f);
        he.GoTo("area02");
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
        Array.Fill(deer.locationScene, "area02");
        Array.Fill(deer.locationCoord, SceneFile.Load("area02").Points["pet1"]);
        he.GoTo("area02");
        Command(deer, "Adopt");
        he.ReadOn();
        Assert.Equal((Garden, false), (player.Scene.Name, PetSystem.HorseIsHisVehicle));
        Assert.True(App.Screen.Visible.Contains(player.Scene.Camera.ToCanvas(PetLife.Of(deer)!.Position)));
        Look("deer");
    }

    private void BuildTheSmallHouse()
    {
        foreach (var material in (ItemEnum[])[ItemEnum.tripleks, ItemEnum.bambu, ItemEnum.BonekaPerca, ItemEnum.terpal, ItemEnum.kawat])
            GameData.INVENTORY_ITEM[(int)material] = 4;
        he.GoTo(Upstairs);
        he.Use("/petHouses/smallPetHouse");
        he.Reach(popupName.petHouse);
        he.Press("yes");
        he.ReadOn();
        Assert.Equal((1, 50, 1), (GameData.petHouses[0], GameData.energy, GameData.INVENTORY_ITEM[(int)ItemEnum.kawat]));
        Sleep();
    }

    private void Adopt(petData stray)
    {
        Seek(stray);
        Command(stray, "Adopt");
        he.ReadOn();
        Assert.Equal(Upstairs, player.Scene.Name);
    }

    private void PutOn(petData pet, PetSkill skill)
    {
        Own(skill.Tool);
        Command(pet, "Train");
        he.Press(skill.Name);
        he.Press("yes");
        he.Press("close");
    }

    private void BeginALesson(petData pet, PetSkill skill, ItemEnum treat)
    {
        if (GameData.energy < 30)
        {
            Sleep();
            he.GoTo(Upstairs);
        }
        Own(treat);
        Command(pet, "Train");
        he.Press(skill.Name);
        he.Press("yes");
    }

    private void PlayALesson(petData pet, PetSkill skill, bool byKeys)
    {
        BeginALesson(pet, skill, PetSkill.getTrainingTreats(pet));
        for (var round = 0; round < 2; round++)
        {
            player.Wait(2.2f);
            Look("lesson-look");
            if (byKeys) player.Press("Enter", 0.1f);
            else player.Tap("ready");
            foreach (var command in player.Scene.First<petTraining_gameBase>()!.systemCommandSequence)
            {
                player.Wait(0.4f);
                if (byKeys) player.Press(command.Key.ToString(), 0.1f);
                else player.Tap(command.Name);
                player.Wait(0.2f);
                Look($"lesson-{command.Name}");
            }
        }
        he.ReadOn(() => player.IsFreeIn(Upstairs));
    }

    private void Teach(petData pet, params PetSkill[] skills)
    {
        foreach (var skill in skills)
        {
            if (!skill.IsEquipped(pet)) PutOn(pet, skill);
            for (var lessons = 0; lessons < 5; lessons++) BeginALesson(pet, skill, ItemEnum.makananPet4X);
            he.ReadOn();
            Assert.True(skill.IsMastered(pet));
        }
    }

    private void TakeAlong(petData pet)
    {
        Command(pet, "Follow Me");
        he.Press("yes");
    }

    private void LetTheCatDig()
    {
        GameData.activePetTreasurePlaces = [.. GameData.petTreasurePlaces.Select(_ => true)];
        he.GoTo("area01");
        var mound = scavengingManager.instance!.Mounds.First(place => place.isEnabled);
        gameBase.instance!.Aim.WalkTo(mound.Position + new Vector2(1.5f, -1));
        he.ReadOn(() => PetLife.Of(Cat)!.Figure.Doing == Trick.Dig && Vector2.Distance(PetLife.Of(Cat)!.Position, mound.Position) < 2);
        player.Wait(0.8f);
        Look("digging");
        player.Until(() => Habits.Popup != null, "what the cat has found", 2);
        Assert.False(GameData.activePetTreasurePlaces[mound.activePetTreasurePlaces_index]);
    }

    /// Strays turn up all over the country.
    private void Seek(petData stray)
    {
        Travel(stray.locationScene[(int)GameData.daypart]);
        he.Use($"{stray.alias}");
        he.ReadOn();
    }

    private void Travel(string scene)
    {
        gameBase.instance!.GoToScene(scene, Vector2.Zero, Direction.front);
        he.ReadOn();
    }

    private void Sleep()
    {
        Travel(gameBase.HomeScene);
        he.Sleep();
        he.ReadOn();
        GameData.utilityBillIsPaid = true;
    }

    private void Command(petData pet, string option)
    {
        he.Use($"{pet.alias}");
        player.Wait(2);
        Look("options");
        player.Tap(option);
        player.Wait(0.4f);
    }

    private void Give(petData pet, ItemEnum item)
    {
        Own(item);
        Drop(pet, item);
    }

    private void Drop(petData pet, ItemEnum item)
    {
        he.ReadOn(() => gameBase.instance?.PopUpObject is { IsQuickBelt: true });
        player.Wait(0.5f);
        player.Drag(NameOf(item), $"{pet.alias}");
        player.Wait(0.55f);
        Look($"gift-{pet.alias}-{item}");
    }

    private static void Own(ItemEnum item) => DataLoader.addItem(itemLibrary.instance.ReferenceItemList[(int)item]);
    private static string NameOf(ItemEnum item) => itemLibrary.GetItemName(item);

    private void Look(string name)
    {
        if (shots != null) player.Shot(Path.Combine(shots, $"{name}.png"));
    }
}
