namespace CoreGame;

/// <summary>For whoever draws while the game runs.</summary>
internal static class editorClear
{
    /// <summary>The next scene shows what was changed in the files.</summary>
    public static void clearEditorCache()
    {
        PortraitArt.Forget(static _ => false);
        // The first time, what is in use is only marked
        for (var i = 0; i < 2; i++)
        {
            FigureArt.ForgetUnused();
            Picture.ForgetUnused();
        }
        DevCheats.Instance.Tell("Editor Cache has been remove");
    }
}
