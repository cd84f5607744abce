namespace CoreGame;

/// <summary>Keeps saved games outside this computer.</summary>
public interface IOnlineSaves
{
    bool IsAvailable { get; }
    /// <summary>An empty list when nothing is saved there.</summary>
    Task<AsyncResult<List<saveObject>>> Download(int slot);
    Task<AsyncResult<string>> Upload(int slot, bool isFbSlot, IReadOnlyList<saveObject> values);
    Task<AsyncResult<string>> Delete(int slot, bool isFbSlot);
}
