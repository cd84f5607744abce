/*
 * Checks that MorluDataFormat decodes what it encodes, where its header keeps the iv and key, and
 * how it answers empty or shortened input. Most cases let Encode choose its own seed, iv and key;
 * one passes them in to test the layout for each seed.
 */
using System.Security.Cryptography;
using CoreGame;

namespace Tirovan.Tests;

public class MorluDataFormatTests
{
    private static byte[] Bytes(int count, int first = 1) => [.. Enumerable.Range(first, count).Select(i => (byte)i)];

    /// <summary>
    /// The lengths are 49 bytes of header plus the input padded up to the next multiple of 16. A
    /// full block gains another one: 16 bytes become 32, and 32 + 49 = 81.
    /// </summary>
    [Theory]
    [InlineData(1, 65)]
    [InlineData(15, 65)]
    [InlineData(16, 81)]
    [InlineData(100, 161)]
    public void Round_trip_at_the_stated_length(int count, int encodedLength)
    {
        var input = Bytes(count);
        var first = MorluDataFormat.Encode(input)!;
        var second = MorluDataFormat.Encode(input)!;

        Assert.Equal(encodedLength, first.Length);
        Assert.NotEqual(first, second);
        Assert.Equal(input, MorluDataFormat.Decode(first));
        Assert.Equal(input, MorluDataFormat.Decode(second));
    }

    [Fact]
    public void Every_seed_decodes_and_hides_the_given_key_in_the_header()
    {
        var (iv, key) = (Bytes(16, 100), Bytes(32, 150));
        for (var seed = 0; seed <= 255; seed++)
        {
            var map = MorluDataFormat._getIndiciesMap(seed);
            Assert.Equal(16, map.Distinct().Count());
            Assert.All(map, position => Assert.InRange(position, 1, 47));

            var encoded = MorluDataFormat.Encode([7, 8, 9], (byte)seed, iv, key)!;
            // The iv lies at the map's positions in ascending order, not in the order of the map.
            // The other 32 positions from 1 to 48 hold the key.
            Assert.Equal(iv, map.Order().Select(position => encoded[position]));
            Assert.Equal(key, Enumerable.Range(1, 48).Except(map).Select(position => encoded[position]));
            Assert.Equal([7, 8, 9], MorluDataFormat.Decode(encoded, out var read));
            Assert.Equal((byte)seed, read);
        }
    }

    [Fact]
    public void Nothing_gives_nothing()
    {
        Assert.Null(MorluDataFormat.Encode(null));
        Assert.Null(MorluDataFormat.Encode([]));
        Assert.Null(MorluDataFormat.Decode(null));
        Assert.Null(MorluDataFormat.Decode(Bytes(48), out var seed));
        Assert.Null(seed);
    }

    [Fact]
    public void Damaged_data_is_refused()
    {
        var encoded = MorluDataFormat.Encode(Bytes(40))!;
        // 49 bytes are a header with no block behind it, which throws, whereas 48 bytes are too
        // few for a header and give null.
        Assert.Throws<CryptographicException>(() => MorluDataFormat.Decode(encoded[..49]));
        Assert.Throws<CryptographicException>(() => MorluDataFormat.Decode(encoded[..^1]));
    }
}
