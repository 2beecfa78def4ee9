using System.Reflection;
using Quellor.Engine.Objects;

namespace Quellor.Engine.Injection;

/// <summary>
/// Makes things and gives them what they need. A child container sees its parent's bindings and its own win; bindings may be added
/// at any time. Order for each new thing: construct, store as the single, fill its [Inject] members, call its <c>Construct</c>.
/// </summary>
public sealed class Container(Container? parent = null) : IDisposable
{
    readonly Dictionary<(Type, string?), List<(Binding Binding, Container Home)>> _bindings = [];
    readonly List<Binding> _own = [];

    public Container? Parent => parent;

    public Container CreateChild() => new(this);

    /// <summary>One for this container, made when first asked for.</summary>
    public Container BindSingle<T>(Func<Container, T>? make = null, string? id = null) where T : class => Bind<T>(make, true, id, typeof(T));

    /// <summary>A new one for everybody who asks.</summary>
    public Container BindTransient<T>(Func<Container, T>? make = null, string? id = null) where T : class => Bind<T>(make, false, id, typeof(T));

    /// <summary>A single that is found by its type and by each interface it has.</summary>
    public Container BindInterfacesAndSelf<T>(Func<Container, T>? make = null, bool isSingle = true) where T : class =>
        Bind<T>(make, isSingle, null, [typeof(T), .. typeof(T).GetInterfaces()]);

    /// <summary>Something that exists already, by its own type and the further ones given. It is taken as it is: inject it yourself if needed.</summary>
    public Container BindInstance<T>(T instance, string? id = null, params Type[] alsoAs) where T : class
    {
        Register(Binding.Of(instance), id, [typeof(T), .. alsoAs]);
        return this;
    }

    public T Resolve<T>(string? id = null) where T : class => (T)Find(typeof(T), id, "the caller", optional: false)!;

    public object Resolve(Type type, string? id = null) => Find(type, id, "the caller", optional: false)!;

    /// <summary>None when nothing is bound.</summary>
    public T? TryResolve<T>(string? id = null) where T : class => (T?)Find(typeof(T), id, "the caller", optional: true);

    /// <summary>Everything bound to a type here and above, in the order of binding.</summary>
    public IEnumerable<T> ResolveAll<T>() where T : class
    {
        foreach (var above in parent?.ResolveAll<T>() ?? []) yield return above;
        if (_bindings.TryGetValue((typeof(T), null), out var own))
            foreach (var (binding, home) in own.ToArray()) yield return (T)binding.Get(home);
    }

    /// <summary>Forgets this container's own bindings of a type.</summary>
    public void Unbind<T>(string? id = null) => _bindings.Remove((typeof(T), id));

    /// <summary>Makes something that isn't bound.</summary>
    public T Instantiate<T>() where T : class
    {
        var made = (T)Construct(typeof(T));
        Inject(made);
        return made;
    }

    /// <summary>Fills a thing that exists; of a scene object also its components and all below it, parents first.</summary>
    public void Inject(object target)
    {
        var plan = InjectionPlan.Of(target.GetType());
        if (!plan.IsEmpty) plan.Fill(target, this);
        if (target is not SceneObject tree) return;
        foreach (var component in tree.Components) Inject(component);
        for (var i = 0; i < tree.Children.Count; i++) Inject(tree.Children[i]);
    }

    /// <summary>Disposes the singles made here, the youngest first.</summary>
    public void Dispose()
    {
        for (var i = _own.Count - 1; i >= 0; i--)
            if (_own[i].Made is IDisposable made and not Container)
                try
                {
                    made.Dispose();
                }
                catch (Exception error)
                {
                    Log.Error(nameof(Container), $"{made.GetType().Name} failed to dispose: {error}");
                }
        _own.Clear();
        _bindings.Clear();
    }

    internal object? Find(Type type, string? id, string asker, bool optional)
    {
        for (var at = this; at is not null; at = at.Parent)
            if (at._bindings.TryGetValue((type, id), out var found))
            {
                var (binding, home) = found[^1];
                return binding.Get(home);
            }
        if (type == typeof(Container) && id is null) return this;
        if (optional) return null;
        throw new InjectionException($"Nothing is bound to {type.Name}{(id is null ? "" : $" with the id \"{id}\"")}, needed by {asker}.");
    }

    internal object Construct(Type type)
    {
        if (type.IsAbstract) throw new InjectionException($"{type.Name} can't be constructed: bind a type that can.");
        var constructor = type.GetConstructors(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic)
            .OrderByDescending(c => c.IsPublic).ThenByDescending(c => c.GetParameters().Length).First();
        return constructor.Invoke(BindingFlags.DoNotWrapExceptions, null, Arguments(constructor, type), null);
    }

    internal object?[] Arguments(MethodBase method, Type asker)
    {
        var parameters = method.GetParameters();
        var arguments = new object?[parameters.Length];
        for (var i = 0; i < parameters.Length; i++)
        {
            var optional = parameters[i].HasDefaultValue;
            arguments[i] = Find(parameters[i].ParameterType, null, asker.Name, optional) ?? parameters[i].DefaultValue;
        }
        return arguments;
    }

    Container Bind<T>(Func<Container, T>? make, bool isSingle, string? id, params Type[] contracts) where T : class
    {
        Register(new Binding(typeof(T), make is null ? null : c => make(c), isSingle), id, contracts);
        return this;
    }

    void Register(Binding binding, string? id, Type[] contracts)
    {
        _own.Add(binding);
        foreach (var contract in contracts)
        {
            if (!_bindings.TryGetValue((contract, id), out var list)) _bindings[(contract, id)] = list = [];
            list.Add((binding, this));
        }
    }
}
