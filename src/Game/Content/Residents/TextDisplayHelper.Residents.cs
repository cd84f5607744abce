/*
 * Shows the text unchanged when no resident has that name.
 */
namespace CoreGame;

public static partial class TextDisplayHelper
{
    public static string DisplayCharacterName(string characterName) => NPCDataLibrary.getCharacter(characterName)?.GetName ?? characterName;
}
