/*
 * Wraps a service in a proxy that throws an RpcException for the method names in a set and passes
 * other calls on to the real service. T must be an interface, as DispatchProxy demands.
 */
using System.Reflection;
using Grpc.Core;

namespace Quellor.Game.Tests.Account;

/// <summary>Stands before a service and lets the calls of some names fail.</summary>
public class Faults<T> : DispatchProxy where T : class
{
    T _service = null!;
    /// <summary>
    /// The caller's own set, not a copy: names added or cleared later count from the next call on.
    /// </summary>
    HashSet<string> _failing = [];

    public static T Before(T service, HashSet<string> failing)
    {
        var proxy = Create<T, Faults<T>>();
        ((Faults<T>)(object)proxy)._service = service;
        ((Faults<T>)(object)proxy)._failing = failing;
        return proxy;
    }

    protected override object? Invoke(MethodInfo? method, object?[]? arguments) =>
        _failing.Contains(method!.Name) ? throw new RpcException(new Status(StatusCode.Internal, "a test wants this to fail")) : method.Invoke(_service, arguments);
}
