using CoreGame;
using Tirovan.Engine;

try
{
    using var window = new WindowHost("Tirovan", new AppOptions());
    GameStart.Begin(null, args);
    window.Run();
    return 0;
}
catch (Exception e)
{
    Log.Error("Tirovan had to stop", e);
    return 1;
}
