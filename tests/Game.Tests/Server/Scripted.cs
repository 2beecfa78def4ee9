using System.Reflection;
using Grpc.Core;

namespace Quellor.Game.Tests.Server;

/// <summary>A service that gives the answers it was told, by the names of its calls, and else can't be reached.</summary>
public class Scripted<T> : DispatchProxy where T : class
{
    Dictionary<string, Func<object?[], object>> _answers = [];

    public static T With(Dictionary<string, Func<object?[], object>> answers)
    {
        var proxy = Create<T, Scripted<T>>();
        ((Scripted<T>)(object)proxy)._answers = answers;
        return proxy;
    }

    protected override object? Invoke(MethodInfo? method, object?[]? arguments) => _answers.TryGetValue(method!.Name, out var answer)
        ? answer(arguments ?? [])
        : throw new RpcException(new Status(StatusCode.Unavailable, "a test has no answer to this"));
}
