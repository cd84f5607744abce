/*
 * Checks pet training from the choice of treat to the points that are learnt. Train opens the
 * popup with a dog at 14 points, and Play goes on into the running game. The tests then hold the
 * keys of the shown commands, and compare the points once the player is back upstairs.
 */
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests;

public sealed class PetTrainingTests : PetTest
{
    private readonly petData dog;

    public PetTrainingTests() => dog = Tame(petAlias.dog01);

    private static petTraining_gameBase? Game => App.Scenes.Current!.First<petTraining_gameBase>();

    /// <summary>
    /// Treats have to be in the bag before the popup opens and the skill is chosen. Whether a
    /// confirmation follows depends on them.
    /// </summary>
    private void Train(params ItemEnum[] treats)
    {
        dog.training_FollowPlayerXP = 14;
        foreach (var treat in treats) DataLoader.addItem(Thing(treat));
        Open(Upstairs);
        Controller.InstantiatePopup(popupName.petTraining, dog);
        Click(PetSkill.Following.Name);
    }

    private void Play()
    {
        Train(ItemEnum.dogTreats);
        Click("yes");
        Until(() => Game is { IsInPlay: true });
    }

    /// <summary>
    /// The steps lie at 7 and 14 points: 15 seconds up to 6, 8 seconds from 7 to 13, and 5 seconds
    /// at 14.
    /// </summary>
    [Theory]
    [InlineData(0, 15)]
    [InlineData(6, 15)]
    [InlineData(7, 8)]
    [InlineData(13, 8)]
    [InlineData(14, 5)]
    public void The_time_to_look_shrinks(int experience, float seconds) =>
        Assert.Equal(seconds, petTrainingPopup.SecondsToLook(experience));

    [Fact]
    public void A_dog_does_not_work_for_the_treats_of_a_cat()
    {
        Train(ItemEnum.catTreats);
        Assert.Empty(Controller.PopUpObject!.Tree().OfType<ConfirmationPanel>());
    }

    [Fact]
    public void The_special_treat_goes_first_and_teaches_at_once_even_with_the_last_strength()
    {
        // Training costs 10 strength and half an hour, and 5 is enough to begin, which leaves -5.
        // The special treat then brings 14 to 18 points, while the ordinary one stays in the bag.
        GameData.energy = 5;
        Train(ItemEnum.dogTreats, ItemEnum.makananPet4X);
        Click("yes");
        Assert.Equal((-5, 9 * 60 + 30), (GameData.energy, GameData.currentTime));
        Until(() => GameData.minigameData == null);
        Assert.Equal((18, 1, 0), (dog.training_FollowPlayerXP,
            itemLibrary.getTotalItemCount(ItemEnum.dogTreats), itemLibrary.getTotalItemCount(ItemEnum.makananPet4X)));
    }

    /// <summary>
    /// Two right rounds bring 14 to 15 points. A mistake ends the game in its round without points,
    /// and leaving after the second right round doesn't take the point away.
    /// </summary>
    [Theory]
    [InlineData(0, 1, 14)]
    [InlineData(1, 2, 14)]
    [InlineData(2, 2, 15)]
    [InlineData(2, 2, 15, true)]
    public void Every_round_must_be_right(int rightRounds, int roundsPlayed, int experience, bool isInAHurry = false)
    {
        Play();
        var rounds = 0;
        for (; Game is { IsInPlay: true } game; rounds++)
        {
            // Too early: the row of commands is still being shown
            Hold(Key.A);
            // At 14 points the row of commands is shown for five seconds, so input counts only
            // after this wait.
            Host.Run(5);
            // A wrong round differs only in its second command. The key is A, or S where A would
            // be right, so it can't be correct by chance.
            foreach (var (place, command) in game.systemCommandSequence.Index())
                Hold(rounds < rightRounds || place != 1 ? command.Key : command.Key == Key.A ? Key.S : Key.A);
            if (isInAHurry && rounds + 1 == rightRounds) Hold(Key.Escape);
            Host.Run(2.1f);
        }
        UntilIn(Upstairs);
        Assert.Equal((roundsPlayed, experience), (rounds, dog.training_FollowPlayerXP));
    }

    [Fact]
    public void Whoever_leaves_keeps_what_was_learnt_before()
    {
        Play();
        Hold(Key.Escape);
        UntilIn(Upstairs);
        Assert.Equal(14, dog.training_FollowPlayerXP);
    }
}
