namespace Quellor.Engine.Injection;

/// <summary>How one thing is made. Several contracts can share it, and with it the single.</summary>
sealed class Binding(Type type, Func<Container, object>? make, bool isSingle)
{
    object? _single;

    public Type Type { get; } = type;
    public bool IsBusy { get; private set; }

    /// <summary>The single, when it has been made.</summary>
    public object? Made => _single;

    public static Binding Of(object instance) => new(instance.GetType(), null, true) { _single = instance };

    public object Get(Container home)
    {
        if (_single is not null) return _single;
        if (IsBusy) throw new InjectionException($"{Type.Name} needs itself in its own constructor. Take one side as an [Inject] member.");
        IsBusy = true;
        object made;
        try
        {
            made = make is null ? home.Construct(Type) : make(home);
            // Stored before its members are filled: singles may know each other in circles.
            if (isSingle) _single = made;
        }
        finally
        {
            IsBusy = false;
        }
        home.Inject(made);
        return made;
    }
}
