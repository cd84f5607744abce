using CoreGame;

namespace Tirovan.Tests;

public sealed class ConditionsTests : ContentTest
{
    /// <summary>The list is for a day of Ramadan, with nobody near the player.</summary>
    [Fact]
    public void A_newcomer_has_hardly_anything_behind_him() => Assert.Equal(
        [Condition.isSingle, Condition.fast, Condition.kuntiSate, Condition.beforeNissa, Condition.susterPengganti, Condition.hisDegree,
            Condition.notExpecting],
        Enum.GetValues<Condition>().Where(condition => condition.IsTrue()));
}
