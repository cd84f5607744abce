namespace CoreGame;

/// For whoever draws while the game runs.
internal static class editorClear
{
    /// The next scene shows what was changed in the files.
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
