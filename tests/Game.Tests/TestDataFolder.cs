using System.Runtime.CompilerServices;
using Quellor.Engine;

namespace Quellor.Game.Tests;

static class TestDataFolder
{
    /// <summary>No test may touch the saves and settings of whoever runs it.</summary>
    [ModuleInitializer]
    public static void Use() => DataFolder.Root = Directory.CreateTempSubdirectory("quellor-tests-").FullName;
}
