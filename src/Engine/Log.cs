namespace Quellor.Engine;

public enum LogLevel { Verbose, Debug, Information, Warning, Error, None }

/// <summary>Where log lines end up. The level tells a sink which channel to use.</summary>
public delegate void LogSink(LogLevel level, string line);

/// <summary>The one logger. A call below the current level does nothing, not even ask the message for its text.</summary>
public static class Log
{
    public static LogLevel Level { get; set; } = LogLevel.Error;

    /// <summary>Receives every printed line; standard output and standard error at first.</summary>
    public static LogSink Sink { get; set; } = WriteToConsole;

    public static void Verbose(string? category, object? message) => Write(LogLevel.Verbose, 'V', category, message);

    public static void Debug(string? category, object? message) => Write(LogLevel.Debug, 'D', category, message);

    public static void Info(string? category, object? message) => Write(LogLevel.Information, 'I', category, message);

    public static void Warning(string? category, object? message) => Write(LogLevel.Warning, 'W', category, message);

    public static void Error(string? category, object? message) => Write(LogLevel.Error, 'E', category, message);

    static void Write(LogLevel level, char tag, string? category, object? message)
    {
        if (Level > level) return;
        Sink(level, $"[{tag}] [{category}] {message}");
    }

    static void WriteToConsole(LogLevel level, string line) =>
        (level >= LogLevel.Warning ? Console.Error : Console.Out).WriteLine(line);
}
