/*
 * Carries a stored entry, as text or bytes, and the answers to creating it, fetching it or asking
 * only for its date.
 */
namespace Quellor.Wire;

public sealed class StorageDto
{
    public string? Name { get; set; }
    public string? Json { get; set; }
    /// <summary>
    /// Travels as one binary block through ByteArrayFormatter, not as an array of numbers.
    /// </summary>
    public byte[]? Bytes { get; set; }
    public DateTimeOffset? LastModifiedDate { get; set; }
}

public sealed class StorageCreateResponse : ResponseBase
{
    public DateTimeOffset CreateTime { get; set; }
    public DateTimeOffset? LastModifiedDate { get; set; }
}

public sealed class StorageGetResponse : ResponseBase
{
    public StorageDto? StorageDto { get; set; }
}

public sealed class StorageGetLastModifiedDateResponse : ResponseBase
{
    public DateTimeOffset? LastModifiedDate { get; set; }
}
