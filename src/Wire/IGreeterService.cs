namespace Quellor.Wire;

/// <summary>Tells whether a signed-in call gets through.</summary>
public interface IGreeterService
{
    Task<string> HelloAsync();
}
