/*
 * Checks how game systems are started, told of saves and ended, and how the player gets an
 * account. SYSTEM.Create registers the systems and SYSTEM.Initialize runs them by rising Order,
 * first OnInitialize for all and then PostInitialize. The small systems declared here write each
 * call into one shared list, whose order the tests compare.
 */
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests;

public sealed class GameSystemTests : GameTest
{
    private readonly List<string> told = [];

    /// <summary>
    /// The name is noted before the optional start runs, so a system that hangs or throws there
    /// still shows up in the list.
    /// </summary>
    private sealed class Told(int order, string name, List<string> told, Func<Task>? start = null) : GameSystem
    {
        public override int Order => order;
        protected override async Task OnInitialize()
        {
            told.Add(name);
            if (start != null) await start();
        }
        public override Task PostInitialize()
        {
            told.Add(name + " after");
            return Task.CompletedTask;
        }
        public override void GameSaved() => told.Add(name + " saved");
        public override void Destroy() => told.Add(name + " ended");
    }

    /// <summary>
    /// Its Order of 5 puts the exception between the systems at 3 and 7, so the later one proves
    /// that the round goes on.
    /// </summary>
    private sealed class Clumsy : GameSystem
    {
        public override int Order => 5;
        public override void GameSaved() => throw new InvalidOperationException("as expected");
    }

    [Fact]
    public void Systems_start_in_order_and_none_can_stop_the_others()
    {
        // The silent system returns a task that never completes, so only this limit lets the start
        // go on. The value is static and is set back at the end.
        SYSTEM.StageLimit = 0.2f;
        SYSTEM.Create(new UserSystem(),
            new Told(7, "late", told),
            new Told(-2000, "silent", told, () => new TaskCompletionSource().Task),
            new Told(3, "broken", told, () => throw new InvalidOperationException("as expected")));
        Finish(SYSTEM.Initialize());
        Assert.Equal(["silent", "broken", "late", "silent after", "broken after", "late after"], told);
        Assert.NotEmpty(SYSTEM.User.ID);

        told.Clear();
        App.End();
        Assert.Equal(["silent ended", "broken ended", "late ended"], told);
        SYSTEM.StageLimit = 30;
    }

    [Fact]
    public void All_systems_hear_of_a_save_though_one_fails()
    {
        SYSTEM.Create(new UserSystem(), new Told(7, "late", told), new Clumsy(), new Told(3, "early", told));
        LoggedErrors.Expect("Clumsy failed");
        Finish(saveHelper.savingData(1, toLocalSave: true));
        Assert.Equal(["early saved", "late saved"], told);
    }

    [Fact]
    public void A_class_gives_way_to_those_that_derive_from_it_in_whatever_order_they_come()
    {
        var tree = new TypeTree<GameSystem>();
        // The string is no GameSystem and is left out. UserSystem arrives after TirovanUser, which
        // derives from it, and still has to give way.
        foreach (var type in (Type[])[typeof(TirovanUser), typeof(string), typeof(velkorServer), typeof(UserSystem)]) tree.Add(type);
        Assert.Equal([typeof(velkorServer), typeof(TirovanUser)], tree.GetLeaf());
    }

    [Fact]
    public void The_player_keeps_the_same_account_and_is_signed_in_offline()
    {
        Finish(GameManager.Initialize());
        var id = SYSTEM.User.ID;
        Assert.True(SYSTEM.User is TirovanUser { IsSignedIn: true });

        // Beginning again on the same folder plays a restart, so the id can only match if it was
        // kept there.
        App.Begin(new() { DataFolder = App.Files.Folder, Quiet = true });
        Finish(GameManager.Initialize());
        Assert.Equal(id, SYSTEM.User.ID);
    }

    [Fact]
    public void A_sign_in_that_fails_leaves_an_anonymous_player()
    {
        var before = OutsideServices.Account;
        OutsideServices.Account = new BrokenAccount();
        Finish(GameManager.Initialize());
        // Put back before the assertions, so that a failing one cannot leave the broken account to
        // other tests.
        OutsideServices.Account = before;
        Assert.False(SYSTEM.User.IsSignedIn);
        Assert.NotEmpty(SYSTEM.User.ID);
    }

    private sealed class BrokenAccount : IAccount
    {
        public Task<User> SignIn() => Task.FromException<User>(new HttpRequestException("no line"));
    }
}
