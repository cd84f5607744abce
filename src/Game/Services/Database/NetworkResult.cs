namespace CoreGame;

/// <summary>What came of a request to the database.</summary>
public class NetworkResult
{
    public bool Success { get; init; }
    /// <summary>A time-out is an `OperationCanceledException`.</summary>
    public Exception? Exception { get; init; }
    /// <summary>The time ran out or the reply made no sense; a refusal or a missing connection does not count.</summary>
    public bool IsError { get; init; }

    /// <summary>For the log and for notices.</summary>
    public string ErrorText => $"Error [{Exception?.Message}] While Sending";
}

public sealed class NetworkResult<T>(T? data = default) : NetworkResult
{
    public T? Data { get; } = data;
    public bool hasData => Data != null;
}
