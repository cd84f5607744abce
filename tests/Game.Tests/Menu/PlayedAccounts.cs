using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests.Menu;

/// <summary>Takes the place of the save service and the social network until it is disposed.</summary>
internal sealed class PlayedAccounts : IOnlineSaves, ISocialLogin, IDisposable
{
    private readonly (IOnlineSaves, ISocialLogin) before = (saveHelper.OnlineSaves, OutsideServices.SocialLogin);
    private readonly Dictionary<int, List<saveObject>> slots = [];

    public PlayedAccounts() => (saveHelper.OnlineSaves, OutsideServices.SocialLogin) = (this, this);

    /// <summary>Downloads wait while this is set.</summary>
    public bool IsSilent { get; set; }
    public bool IsBroken { get; set; }
    public bool IsAvailable => true;
    /// <summary>True when there is a social network to log in with.</summary>
    public bool IsOffered { get; init; } = true;
    public string? UserId { get; private set; }

    public async Task<AsyncResult<List<saveObject>>> Download(int slot)
    {
        await Wait.Until(() => !IsSilent, 100);
        return IsBroken
            ? AsyncResult<List<saveObject>>.Fail("broken", ErrorCode.ServerFailure)
            : AsyncResult<List<saveObject>>.Success(slots.GetValueOrDefault(slot, []));
    }

    public Task<AsyncResult<string>> Upload(int slot, bool isFbSlot, IReadOnlyList<saveObject> values)
    {
        if (IsBroken) return Task.FromResult(AsyncResult<string>.Fail("broken", ErrorCode.NoInternet));
        slots[slot] = [.. values];
        return Task.FromResult(AsyncResult<string>.Success(""));
    }

    public Task<AsyncResult<string>> Delete(int slot, bool isFbSlot) => throw new NotSupportedException();

    public Task<bool> LogIn()
    {
        UserId = "4711";
        return Task.FromResult(true);
    }

    public Task LogOut() => throw new NotSupportedException();

    public void Dispose()
    {
        (saveHelper.OnlineSaves, OutsideServices.SocialLogin) = before;
        // Code that still waits for an answer ends with the test
        GameData.connectingToServers = false;
    }
}
