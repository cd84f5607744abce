using System.Text;

namespace CoreGame;

/// <summary>What all content texts share: versions and caches on disk, texts by language, and a log of what went wrong.</summary>
public static partial class JsonConvertionHelper
{
    /// <summary>One line for each thing that was done or failed since the start.</summary>
    public static string ExMessage { get; private set; } = "";

    /// <summary>Writes the lines so far into the data folder, for a player to send in.</summary>
    public static void MyDebug()
    {
        if (ExMessage.Length > 0) App.Files.Write("MyDebugLog.txt", MorluDataFormat.Encode(Encoding.UTF8.GetBytes(ExMessage)));
    }

    internal static void Note(string line) => ExMessage += line + "\n";
}
