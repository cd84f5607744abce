using CoreGame;

namespace Tirovan.Tests;

public class WordFilterTests
{
    [Theory]
    [InlineData("You BASTARD what a  room", "You ******* what a room")]
    [InlineData("b4st-ard goblok tanga", "******** ****** *****")]
    [InlineData("Bastardy, bastard, 2025", "Bastardy, bastard, 2025")]
    public void Whole_rude_words_are_masked(string text, string masked) => Assert.Equal(masked, WordFilterHelper.Mask(text));
}
