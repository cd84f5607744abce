namespace CoreGame;

/// Keeps saved games outside this computer. The service must know the player by his sign-in, not by an id that others could send.
public interface IOnlineSaves
{
    bool IsAvailable { get; }
    /// An empty list when nothing is saved there.
    Task<AsyncResult<List<saveObject>>> Download(int slot);
    Task<AsyncResult<string>> Upload(int slot, bool isFbSlot, IReadOnlyList<saveObject> values);
    Task<AsyncResult<string>> Delete(int slot, bool isFbSlot);
}

/// Without a service the online slots stay closed.
public sealed class NoOnlineSaves : IOnlineSaves
{
    public bool IsAvailable => false;
    public Task<AsyncResult<List<saveObject>>> Download(int slot) => Task.FromResult(AsyncResult<List<saveObject>>.Success([]));
    public Task<AsyncResult<string>> Upload(int slot, bool isFbSlot, IReadOnlyList<saveObject> values) => Refuse();
    public Task<AsyncResult<string>> Delete(int slot, bool isFbSlot) => Refuse();

    private static Task<AsyncResult<string>> Refuse() =>
        Task.FromResult(AsyncResult<string>.Fail("There is no save service", ErrorCode.NotInitialized));
}
