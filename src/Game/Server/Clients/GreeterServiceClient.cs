/*
 * Client of the greeter service, with one call that sends no argument.
 */
using Quellor.Wire;

namespace Quellor.Game.Server.Clients;

public sealed class GreeterServiceClient(RpcPipe pipe) : ServiceClient(pipe, nameof(IGreeterService)), IGreeterService
{
    public Task<string> HelloAsync() => CallAsync<string>();
}
