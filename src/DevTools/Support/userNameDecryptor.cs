using System.Security.Cryptography;
using System.Text;

namespace CoreGame;

/// <summary>Reads the text that a player copies in the menu for the game's support.</summary>
public static class userNameDecryptor
{
    /// <summary>The decoded text; empty when the given one is no support text.</summary>
    public static string decryptText(string encryptedText)
    {
        try
        {
            if (MorluDataFormat.Decode(Convert.FromBase64String(encryptedText)) is { } text) return Encoding.UTF8.GetString(text);
            Log.Info("feedbackBytes nonexistent");
        }
        catch (Exception e) when (e is FormatException or CryptographicException)
        {
            Log.Info($"That is no support text: {e.Message}");
        }
        return "";
    }

    /// <summary>The id that owns a slot. The menu writes each id below a heading: the player's own in the second line, the social
    /// network's in the last.</summary>
    public static string OwnerOf(int slot, string decrypted) => decrypted.Split('\n') switch
    {
        [_, _, _, _, var social] when SlotRules.IsSocial(slot) => social,
        [_, var own, ..] => own,
        _ => decrypted,
    };
}
