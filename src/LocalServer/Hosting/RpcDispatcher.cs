/*
 * Carries one gRPC call from HTTP request to trailers. InvokeAsync runs AnswerAsync and turns its
 * exceptions into a status; AnswerAsync finds the route, reads the message, runs the handler and
 * writes the answer. The game's own calls go straight through, while a stranger's wait twice:
 * behind other calls of the same connection, then behind the handlers of all other strangers.
 */
using System.Buffers.Binary;
using System.Globalization;
using Microsoft.AspNetCore.Http;
using Quellor.LocalServer.Services;

namespace Quellor.LocalServer.Hosting;

/// <summary>Answers unary gRPC calls: one framed message in, one out, the status in the trailers.</summary>
sealed class RpcDispatcher(RpcRoutes routes, CancellationToken stopping)
{
    public const int MaxBody = 16 << 20;

    /// <summary>Of a stranger's request: a whole save, and little more.</summary>
    const int MaxStrangersBody = StorageService.MostOfStranger + (64 << 10);
    const int PrefixLength = 5; // a compression flag and the length

    /// <summary>However many strangers ask, the game itself waits for one of them at most.</summary>
    readonly OneByOne _strangers = new();

    public async Task InvokeAsync(HttpContext http, Guest guest)
    {
        http.Response.ContentType = "application/grpc";
        var (status, detail) = (RpcStatus.Ok, "");
        try
        {
            using var ending = CancellationTokenSource.CreateLinkedTokenSource(http.RequestAborted, stopping);
            // The connection's turn also covers reading the body, so a stranger holds at most one
            // request in memory per connection, however many calls it opens.
            if (guest.IsOwn) await AnswerAsync(http, isStranger: false, ending.Token);
            else await guest.Calls.RunAsync(() => AnswerAsync(http, isStranger: true, ending.Token), ending.Token);
        }
        catch (RpcFailure e)
        {
            (status, detail) = (e.Status, e.Message);
        }
        catch (OperationCanceledException) when (stopping.IsCancellationRequested)
        {
            (status, detail) = (RpcStatus.Unavailable, "the server stops");
        }
        catch (Exception e) when (!http.RequestAborted.IsCancellationRequested)
        {
            (status, detail) = (RpcStatus.Unknown, e.GetType().Name);
        }

        // With the client gone, most exceptions pass the filter above and leave this method. This
        // return is for an abort after the answer or beside a failure already caught.
        if (http.RequestAborted.IsCancellationRequested) return;
        http.Response.AppendTrailer("grpc-status", ((int)status).ToString(CultureInfo.InvariantCulture));
        if (detail.Length > 0) http.Response.AppendTrailer("grpc-message", Uri.EscapeDataString(detail));
    }

    async Task AnswerAsync(HttpContext http, bool isStranger, CancellationToken cancellation)
    {
        var route = routes.Find(http.Request.Path.Value!);
        // The route is looked up first, so an unknown path fails before any of its body is read.
        var request = await ReadMessageAsync(http.Request.Body, isStranger ? Math.Min(route.MaxBody, MaxStrangersBody) : route.MaxBody, cancellation);
        byte[] answer = [];
        if (!isStranger) answer = route.Handler(request, http.Request.Headers.Authorization);
        else await _strangers.RunAsync(async () =>
        {
            answer = route.Handler(request, http.Request.Headers.Authorization, isStranger: true);
            // The wait comes after the handler has let go of the store's lock but still within the
            // strangers' turn, so no other stranger can take the lock meanwhile.
            await Task.Delay(1, cancellation); // a gap through which the game gets its turn
        }, cancellation);
        // Outside the strangers' turn, so a client that reads slowly holds up only its own
        // connection.
        await WriteMessageAsync(http.Response, answer, cancellation);
    }

    static async Task<byte[]> ReadMessageAsync(Stream body, int maxLength, CancellationToken cancellation)
    {
        var prefix = new byte[PrefixLength];
        await body.ReadExactlyAsync(prefix, cancellation);
        if (prefix[0] != 0) throw new RpcFailure(RpcStatus.Unimplemented, "compressed message");

        var length = BinaryPrimitives.ReadUInt32BigEndian(prefix.AsSpan(1));
        // Checked before the buffer is allocated, since the length is just the sender's claim. The
        // bytes 0 0 0 1 0 announce 256 bytes.
        if (length > maxLength) throw new RpcFailure(RpcStatus.ResourceExhausted, "message too large");

        var message = new byte[length];
        await body.ReadExactlyAsync(message, cancellation);
        // Only the end of the body may follow. The prefix has been evaluated by now and serves as
        // scratch space.
        if (await body.ReadAsync(prefix, cancellation) != 0) throw new RpcFailure(RpcStatus.Internal, "more than one message");
        return message;
    }

    static async Task WriteMessageAsync(HttpResponse response, byte[] message, CancellationToken cancellation)
    {
        // The span may be longer than asked for; Advance commits just the five bytes, which go out
        // together with the message.
        var prefix = response.BodyWriter.GetSpan(PrefixLength);
        prefix[0] = 0;
        BinaryPrimitives.WriteInt32BigEndian(prefix[1..], message.Length);
        response.BodyWriter.Advance(PrefixLength);
        await response.BodyWriter.WriteAsync(message, cancellation);
    }
}
