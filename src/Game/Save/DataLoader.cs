namespace CoreGame;

/// <summary>Starts a game from a slot, from a finished game or from nothing, and offers the checks that other parts of the game
/// call.</summary>
public static partial class DataLoader
{
    private const float LibraryLimit = 60, LookAtScreen = 0.5f, ReturnAfter = 5, CountDownFrom = 2;

    /// <summary>True while a game is running. The main menu sets it to false.</summary>
    public static bool dataAdjusted { get; set; }

    /// <summary>What is being done, for the loading screen.</summary>
    public static string LoadingText { get; private set; } = "";

    /// <summary>Builds the game that the packet in GameData.passedData asks for and opens its first scene. When that fails the player
    /// is told why and comes back to the menu.</summary>
    public static async Task CheckStartingData(CancellationToken cancel = default)
    {
        LoadingText = "";
        try
        {
            await WaitForLibraries(ContentLibraries.All, LibraryLimit);
            var firstScene = Build(GameData.passedData);
            dataAdjusted = true;
            Log.Info($"WIFE_SKILL_XP 3: {debugHelper.displayArray(GameData.WIFE_SKILL_XP)}");
            PlayTime.Begin();
            saveHelper.ForgetValues();
            saveHelper.WarmUp();
            await Wait.Seconds(LookAtScreen, cancel);
            App.Scenes.Load(firstScene);
        }
        catch (Exception e) when (e is not OperationCanceledException)
        {
            Log.Error("The game cannot start", e);
            await ReturnToMenu(e is StartException ? e.Message : TextLibrary.showText("tX_gameCannotStart"), cancel);
        }
    }

    internal static async Task WaitForLibraries(IReadOnlyList<ContentLibrary> libraries, float seconds)
    {
        if (libraries.All(library => library.isReady)) return;
        var reading = Task.WhenAll(libraries.Select(library => library.getLibrary()));
        await Wait.Until(() => reading.IsCompleted, seconds);
        var missing = string.Join(", ", libraries.Where(library => !library.isReady).Select(library => library.Name));
        if (missing.Length > 0) throw new StartException(TextLibrary.showText("tX_gameDataMissing", missing));
    }

    /// <summary>Builds the game and returns the scene to begin in.</summary>
    private static string Build(IHandOver? packet)
    {
        switch (packet)
        {
            case gameSavePacket slot:
                resetData();
                loadGameValues(slot);
                GameRepairs.Run();
                NPCPortraitLibrary.PrepareWifeAsset();
                LoadingText = TextLibrary.showText("tX_loader_loaded");
                return SceneOfSlot().ToString();
            case newgamePacket { PLAYER_NAME: null }:
                throw new StartException(TextLibrary.showText("tX_savegame_saveMissingOrCorrupted"));
            case newgamePacket finished:
                BeginNewGame(finished);
                LoadingText = TextLibrary.showText("tX_loader_newGamePlus");
                TirovanFirebase.SendStartNewGamePlusAnalytic();
                break;
            default:
                BeginNewGame(null);
                LoadingText = TextLibrary.showText("tX_loader_newGame");
                TirovanFirebase.SendStartNewGameAnalytic();
                break;
        }
        return nameof(sceneName.kampungHalaman);
    }

    internal static void BeginNewGame(newgamePacket? finished = null, bool withOpening = true)
    {
        resetData();
        GameData.LIFE_ID = DrawLife();
        if (finished != null) Inheritance.TakeOver(finished);
        GameData.HAS_CONFORM_EXPIRED_FOOD = true;
        if (withOpening) GameData.OPENING = OpeningStep.Village;
        else GameRepairs.SkipOpening();
        GameRepairs.Run();
        // The daily reward does not open by itself at the start of a game; the player finds it behind its button
        GameData.popupQueue.RemoveAll(packet => packet._popupName == popupName.dailyRewards);
    }

    /// <summary>A random id for the new life. It comes from the game's own random numbers, so the same seed gives the same life.</summary>
    private static string DrawLife()
    {
        var id = new byte[16];
        App.Random.NextBytes(id);
        return $"{new Guid(id)}";
    }

    private static async Task ReturnToMenu(string reason, CancellationToken cancel)
    {
        LoadingText = reason;
        await Wait.Seconds(ReturnAfter - CountDownFrom, cancel);
        for (var left = CountDownFrom; left > 0; left--)
        {
            LoadingText = TextLibrary.showText("tX_loader_returning", $"{left}");
            await Wait.Seconds(1, cancel);
        }
        App.Scenes.Load("mainMenu");
    }
}

/// <summary>Why a game cannot start, in words for the player.</summary>
public sealed class StartException(string message) : Exception(message);
