/*
 * Checks that the description for the log is a single line that gives the processor count but not
 * the machine's name, and that model and memory size are plausible.
 */
using Quellor.Engine.Window;

namespace Quellor.Engine.Tests.Window;

public sealed class SystemInformationTests
{
    [Fact]
    public void The_log_learns_what_the_game_runs_on_but_not_whose_it_is()
    {
        var line = SystemInformation.Describe();
        Assert.Contains($" x{Environment.ProcessorCount}, ", line);
        Assert.DoesNotContain('\n', line);
        Assert.DoesNotContain(Environment.MachineName, line);
        Assert.DoesNotContain(" ", SystemInformation.DeviceModel);
        Assert.InRange(SystemInformation.SystemMemorySize, 100, 100_000_000);
    }
}
