/*
 * Checks how pets react to gifts and which commands they offer. Gift tests go through Give, which
 * opens a scene, places a pet and hands over an item, and then read the pet's trust, the backpack
 * and the spoken sentence. The command test changes trust, house, training and vehicle step by
 * step on one pet and reads the offered options after each change.
 */
using CoreGame;

namespace Tirovan.Tests;

public sealed class PetFriendshipTests : PetTest
{
    /// <summary>
    /// The scene is opened first because the pet is placed relative to the player in it. The
    /// assertion only says that the offer reached the pet: it holds for refused gifts too, so
    /// callers must check what became of the item.
    /// </summary>
    private void Give(petAlias alias, ItemEnum item)
    {
        Open("area02");
        var pet = NPCPlacer.instantiatePet(new(alias, Player.WorldPosition + new System.Numerics.Vector2(2, 0), Direction.left))!;
        GameData.Backpack[0] = new((int)item, 3);
        Assert.True(Controller.GiveAt(pet.Get<PetFigure>()!.Bounds.Center, Thing(item), 0));
    }

    /// <summary>
    /// Picks the first consumable to which dog01 has the wanted reaction, so the test needs no
    /// fixed item. First throws if the library has none.
    /// </summary>
    private static ItemEnum Tasting(reactionEnum taste) => (ItemEnum)itemLibrary.instance.ReferenceItemList.First(item =>
        item.type == itemTypeEnum.consumable && item.petReaction.Contains(new(petAlias.dog01, taste))).libraryIndex;

    /// <summary>
    /// Disliked food costs 2, liked food gives 3, the favourite 5. Trust stops at 0, so 1 - 2 gives
    /// 0. 143 + 5 = 148 stays on the level, while 146 + 5 = 151 is cut to 149 and raises the level
    /// to 1.
    /// </summary>
    [Theory]
    [InlineData(reactionEnum.benci, 10, 8, 0)]
    [InlineData(reactionEnum.benci, 1, 0, 0)]
    [InlineData(reactionEnum.suka, 10, 13, 0)]
    [InlineData(reactionEnum.favorit, 143, 148, 0)]
    [InlineData(reactionEnum.favorit, 146, 149, 1)]
    public void Trust_follows_the_taste(reactionEnum taste, int before, int after, int level)
    {
        var dog = Pet(petAlias.dog01);
        dog.trustXp = before;
        Give(dog.alias, Tasting(taste));
        Assert.Equal((after, level, true, 0), (dog.trustXp, dog.trustLevel, dog.hasReceivedGift, itemLibrary.countBackpackItem()));
        // The sprinkle may appear only when trust has risen, so the disliked rows expect none.
        Assert.Equal(after > before, Controller.Scene.First<Sprinkle>() != null);
    }

    /// <summary>
    /// A null trust leaves the points unchecked. Both cats get the same duck, but only cat02 may
    /// set the indicator and change its look.
    /// </summary>
    [Theory]
    [InlineData(petAlias.dog01, ItemEnum.parcelHadiah, 8, false)]
    [InlineData(petAlias.rusa02, ItemEnum.parcelHadiahIstimewa, 15, false)]
    [InlineData(petAlias.cat01, ItemEnum.bebekKaret, null, false)]
    [InlineData(petAlias.cat02, ItemEnum.bebekKaret, null, true)]
    public void Some_presents_are_special(petAlias alias, ItemEnum item, int? trust, bool wearsTheDuck)
    {
        Give(alias, item);
        if (trust != null) Assert.Equal(trust, Pet(alias).trustXp);
        Assert.Equal((wearsTheDuck, wearsTheDuck), (GameData.DRUSEL_INDICATOR, PetLife.Of(Pet(alias))!.Figure.Look == "cat02/duck"));
    }

    [Theory]
    [InlineData(ItemEnum.CincinNikah, false, "tX_pet_specialItem")]
    [InlineData(ItemEnum.petNametag, false, "tX_pet_nameTag_notAdopted")]
    [InlineData(ItemEnum.Roti, true, "tX_haveGivenGift_pet")]
    public void What_is_refused_stays_in_the_bag(ItemEnum item, bool isFed, string answer)
    {
        Pet(petAlias.dog01).hasReceivedGift = isFed;
        Give(petAlias.dog01, item);
        Host.Run(0.2f);
        // A refusal has three signs: the right sentence, the item still in the first place and
        // trust still at 0.
        Assert.Equal((TextLibrary.showText(answer), (int)item, 0), (Said, GameData.Backpack[0].Item, Pet(petAlias.dog01).trustXp));
    }

    [Fact]
    public void A_pet_and_a_neighbour_of_the_same_name_keep_their_faces()
    {
        // Tio is also the name of a neighbour. The label follows the given name, while the
        // portrait is looked up by "dog01", so the two faces stay apart.
        Tame(petAlias.dog01).userGivenPetName = "Tio";
        Assert.Equal(("Tio", "dog01", "Tio"),
            (Speaker.Of("dog01", "").Label, NPCPortraitLibrary.LookOf("dog01"), NPCPortraitLibrary.LookOf("Tio")));
    }

    [Fact]
    public void The_commands_come_with_trust_room_and_training()
    {
        var deer = Pet(petAlias.rusa01);
        // Leaves out the first option and works the list out anew at each call, so every assertion
        // sees the state set just above it.
        string Offered() => string.Join(' ', PetOptions.Of(deer).Skip(1).Select(option => option._otherFunctions));
        deer.trustLevel = 1;
        Assert.Equal("", Offered());
        GameData.petHouses[1] = 1;
        Assert.Equal("petAdopt", Offered());
        // Three more tame animals use up the room, so adoption is withdrawn although trust and
        // house are unchanged.
        foreach (var other in (petAlias[])[petAlias.kambing01, petAlias.kambing02, petAlias.rusa02]) Tame(other);
        Assert.Equal("", Offered());
        deer.hasHome = true;
        Assert.Equal("petTraining", Offered());
        Tame(deer.alias);
        Assert.Equal("petFollow petInventory petGiveItem", Offered());
        // On horseback only the bag is left. Once the deer itself is the walking pet, petFollow
        // gives way to petUnfollow.
        GameData.currentVehicle = (int)AbilityId.horse;
        Assert.Equal("petInventory", Offered());
        (GameData.currentVehicle, GameData.currentWalkPetAlias) = (0, deer.alias);
        Assert.Equal("petInventory petGiveItem petUnfollow", Offered());
    }

    [Fact]
    public void A_goat_without_a_house_takes_no_commands()
    {
        // No pet house is set here, so using the tame goat must lead to a plain conversation
        // instead of its commands.
        GameData.GOAT_IDUL_ADHA = true;
        Tame(petAlias.kambing01);
        Open("area03");
        PetLife.Of(Pet(petAlias.kambing01))!.Use();
        Host.Run(0.2f);
        Assert.Equal(nameof(popupName.conversation), Popup);
    }
}
