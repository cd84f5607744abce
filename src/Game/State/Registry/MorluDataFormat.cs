using System.Security.Cryptography;

namespace CoreGame;

/// <summary>The form of every local data file: AES with a fresh key, which lies scattered in the header in front of the data. It protects
/// files against accidental changes, but does not keep them secret.</summary>
public static class MorluDataFormat
{
    /// <summary>The seed that all files of the game are written with.</summary>
    public const byte DictSeed = 113;

    private const int IvLength = 16;
    private const int KeyLength = 32;
    private const int HeaderLength = 1 + IvLength + KeyLength;

    /// <summary>Null for an empty input, which has no encoded form.</summary>
    public static byte[]? Encode(byte[]? input, byte dictSeed = DictSeed, byte[]? iv = null, byte[]? key = null)
    {
        if (input is not { Length: > 0 }) return null;

        using var aes = Aes.Create();
        key ??= aes.Key;
        iv ??= aes.IV;
        aes.Key = key;
        var data = aes.EncryptCbc(input, iv);

        var output = new byte[HeaderLength + data.Length];
        output[0] = dictSeed;
        WalkHeader(dictSeed, (position, isIv, index) => output[position] = (isIv ? iv : key)[index]);
        data.CopyTo(output, HeaderLength);
        return output;
    }

    public static byte[]? Decode(byte[]? input) => Decode(input, out _);

    /// <summary>Null for an input that is shorter than a header. Throws a CryptographicException for a damaged one.</summary>
    public static byte[]? Decode(byte[]? input, out byte? seed)
    {
        seed = null;
        if (input is null || input.Length < HeaderLength) return null;
        if (input.Length == HeaderLength) throw new CryptographicException("The data behind the header is missing.");

        var iv = new byte[IvLength];
        var key = new byte[KeyLength];
        WalkHeader(input[0], (position, isIv, index) => (isIv ? iv : key)[index] = input[position]);

        using var aes = Aes.Create();
        aes.Key = key;
        var output = aes.DecryptCbc(input.AsSpan(HeaderLength), iv);
        seed = input[0];
        return output;
    }

    /// <summary>The header positions of the IV, in the order drawn. A generator of our own, since files outlive versions of .NET.</summary>
    internal static int[] _getIndiciesMap(int dictSeed)
    {
        var state = (uint)dictSeed;
        var map = new List<int>(IvLength);
        while (map.Count < IvLength)
        {
            state = state * 1664525 + 1013904223;
            var position = (int)((state >> 8) / (double)(1 << 24) * (HeaderLength - 1));
            if (position != 0 && !map.Contains(position)) map.Add(position);
        }
        return [.. map];
    }

    private static void WalkHeader(byte dictSeed, Action<int, bool, int> visit)
    {
        var ivPositions = _getIndiciesMap(dictSeed);
        var (ivCount, keyCount) = (0, 0);
        for (var position = 1; position < HeaderLength; position++)
        {
            var isIv = ivPositions.Contains(position);
            visit(position, isIv, isIv ? ivCount++ : keyCount++);
        }
    }
}
