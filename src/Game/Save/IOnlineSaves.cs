namespace CoreGame;

/// Keeps saved games outside this computer.
public interface IOnlineSaves
{
    bool IsAvailable { get; }
    /// An empty list when nothing is saved there.
    Task<AsyncResult<List<saveObject>>> Download(int slot);
    Task<AsyncResult<string>> Upload(int slot, bool isFbSlot, IReadOnlyList<saveObject> values);
    Task<AsyncResult<string>> Delete(int slot, bool isFbSlot);
}
