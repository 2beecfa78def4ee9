/*
 * Holds the server's RPC routes against the service interfaces in Quellor.Wire by reflection.
 * Services builds the routes without the server being started. Fits then judges each path with its
 * request and response, and the test lists those that don't fit.
 */
using System.Runtime.CompilerServices;
using MessagePack;
using Quellor.LocalServer.Data;
using Quellor.LocalServer.Hosting;
using Quellor.Wire;

namespace Quellor.LocalServer.Tests.Hosting;

public sealed class RpcRoutesTests
{
    /// <summary>A path is only a text: a slip of the pen in it, or an argument too many, would show when a player calls.</summary>
    [Fact]
    public async Task Each_route_answers_a_method_that_the_client_knows_with_its_arguments()
    {
        await using var server = new LocalGameServer(new(Path.Combine(Path.GetTempPath(), Path.GetRandomFileName())) { IsDeveloper = true });
        var routes = server.Services(new ServerStore(Path.Combine(Path.GetTempPath(), Path.GetRandomFileName()))).Routes.All;
        // Guards against an empty or shrunken list, which the next check would pass without a
        // word.
        Assert.True(routes.Count > 40);
        Assert.Empty(routes.Where(route => !Fits(route.Key, route.Value)).Select(route => $"{route.Key}: {route.Value.Request} => {route.Value.Response}"));
    }

    static bool Fits(string path, RpcRoute route)
    {
        if (path.Split('/') is not ["", var service, var name] || typeof(IAccountService).Assembly.GetType($"Quellor.Wire.{service}")?.GetMethod(name) is not { } method) return false;
        var known = method.GetParameters().Select(parameter => parameter.ParameterType).ToArray();
        // Several parameters travel as one tuple, so a request of (int, int) is compared as two
        // ints. With exactly one parameter the request type stands as it is, even if it is a
        // tuple.
        Type[] taken = route.Request == typeof(Nil) ? [] : route.Request.IsAssignableTo(typeof(ITuple)) && known.Length != 1 ? route.Request.GetGenericArguments() : [route.Request];
        return taken.SequenceEqual(known) && method.ReturnType == typeof(Task<>).MakeGenericType(route.Response);
    }
}
