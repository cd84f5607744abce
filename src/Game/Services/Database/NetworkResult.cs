namespace CoreGame;

/// What came of a request to the database.
public class NetworkResult
{
    public bool Success { get; init; }
    /// A time-out is an `OperationCanceledException`.
    public Exception? Exception { get; init; }
    /// The time ran out or the reply made no sense; a refusal or a missing connection does not count.
    public bool IsError { get; init; }

    /// For the log and for notices.
    public string ErrorText => $"Error [{Exception?.Message}] While Sending";
}

public sealed class NetworkResult<T>(T? data = default) : NetworkResult
{
    public T? Data { get; } = data;
    public bool hasData => Data != null;
}
