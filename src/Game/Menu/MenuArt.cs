using CoreGame;

namespace Mainmenu;

/// <summary>The menu's own drawings: read while the logo shows, let go when a game begins.</summary>
internal static class MenuArt
{
    private static IEnumerable<string> Files => Assets.List("art/menu", "*.svg");

    public static void Read()
    {
        foreach (var file in Files) AssetHelper.LoadSpriteReference(file, isAllScene: true);
    }

    public static void Release() => AssetHelper.ReleaseAssetSprite(Files);
}
