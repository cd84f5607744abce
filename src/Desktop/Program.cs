using CoreGame;
using Tirovan.Engine;

const string title = "Tirovan";

using var folder = new FolderLock(UserFiles.DefaultFolder);
if (folder.IsTaken)
{
    if (DeepLinkManager.PassOn(args)) return 0;
    WindowHost.Tell(title, GameStart.RunsAlready);
    return 2;
}
try
{
    using var window = new WindowHost(title, new AppOptions());
    if (Fonts.AreMissing) WindowHost.Tell(title, GameStart.NeedsFonts);
#if DEV_TOOLS
    DevTools.Begin(null, args);
#else
    GameStart.Begin(null, args);
#endif
    window.Run();
    return 0;
}
catch (Exception e) when (GameStart.ReportCrash(e))
{
    Log.Error("Tirovan had to stop", e);
    WindowHost.Tell(title, GameStart.HasCrashed);
    return 1;
}
