using System.Runtime.CompilerServices;
using Quellor.Engine;

namespace Quellor.Game.Tests;

static class TestData
{
    /// <summary>No test touches the data of whoever runs it.</summary>
    [ModuleInitializer]
    internal static void UseOwnFolder()
    {
        DataFolder.Root = Directory.CreateTempSubdirectory("quellor-tests").FullName;
        AppDomain.CurrentDomain.ProcessExit += (_, _) => Directory.Delete(DataFolder.Root, recursive: true);
    }
}
