namespace CoreGame;

/// <summary>The result of a call to a service. A failure is a result, not an exception.</summary>
public readonly record struct AsyncResult<T>(T? Result, bool IsSuccess, string Message, bool IsCanceled, ErrorCode ErrorCode)
{
    public bool IsFail => !IsSuccess;
    public bool IsFailOrCanceled => !IsSuccess || IsCanceled;

    public static AsyncResult<T> Success(T result) => new(result, true, "", false, 0);
    public static AsyncResult<T> Fail(string message = "", ErrorCode errorCode = 0) => new(default, false, message, false, errorCode);
    public static AsyncResult<T> Fail(ErrorCode errorCode) => Fail(errorCode.ToString(), errorCode);
    public static AsyncResult<T> Cancel(string message) => new(default, false, message, true, 0);

    public T? GetResultIfSuccessOrDefault(T? defaultValue = default) => IsSuccess ? Result : defaultValue;
}

[Flags]
public enum ErrorCode
{
    NotImplemented = 1,
    NotInitialized = 4,
    Unknown = 8,
    SystemFailure = 16,
    ServerFailure = 32,
    NullReference = 64,
    NoInternet = 128,
    WriteFailure = 256,
    ReadFailure = 512,
    AddressNotFound = 1024,
    FileNotFoundOrEmpty = 2048,
    SystemBusy = 4096,
    FatalError = 8192,
}
