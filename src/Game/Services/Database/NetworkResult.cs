namespace CoreGame;

/// <summary>The result of a request to the database.</summary>
public class NetworkResult
{
    public bool Success { get; init; }
    /// <summary>The reason for a failure; an `OperationCanceledException` when the time ran out.</summary>
    public Exception? Exception { get; init; }
    /// <summary>True when the time ran out or the reply made no sense; false for a refusal or a missing connection.</summary>
    public bool IsError { get; init; }

    /// <summary>The reason for the log and for messages to the player.</summary>
    public string ErrorText => $"Error [{Exception?.Message}] While Sending";
}

public sealed class NetworkResult<T>(T? data = default) : NetworkResult
{
    public T? Data { get; } = data;
    public bool hasData => Data != null;
}
