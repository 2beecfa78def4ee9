namespace Quellor.Game.Storage;

/// <summary>
/// One save record. Its public fields are what is kept, under their own names: renaming one loses it.
/// Everything else (properties, private lookups) lives in memory and is rebuilt by <see cref="Initialize"/>.
/// </summary>
public abstract class VersionedBundle
{
    /// <summary>The version the record was last prepared with; 0 in a new one.</summary>
    public int SaveVersion;

    public virtual int CurrentVersion => 13;

    /// <summary>Runs after every load and for every new record, once the tables are there.</summary>
    public virtual void Initialize()
    {
    }

    /// <summary>Brings older content up to date; <see cref="SaveVersion"/> still tells how old it is.</summary>
    public virtual void Migration()
    {
    }

    public void Migrations()
    {
        if (SaveVersion < CurrentVersion) Migration();
        SaveVersion = CurrentVersion;
    }
}
