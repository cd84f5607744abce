namespace CoreGame;

/// <summary>For artists who change drawings while the game runs.</summary>
internal static class editorClear
{
    /// <summary>Forgets the loaded pictures, so that the next scene shows the changed files.</summary>
    public static void clearEditorCache()
    {
        PortraitArt.Forget(static _ => false);
        // The first call only marks the pictures, the second one removes those that are still marked
        for (var i = 0; i < 2; i++)
        {
            FigureArt.ForgetUnused();
            Picture.ForgetUnused();
        }
        DevCheats.Instance.Tell("Editor Cache has been remove");
    }
}
