using System.Reflection;
using System.Runtime.CompilerServices;
using Quellor.Engine.Objects;

namespace Quellor.Engine.Injection;

/// <summary>
/// Has the code of all that can stand on a screen compiled before it is needed, so that a screen's first opening takes no longer than
/// the next ones. It runs beside the game, on a thread that gives way to everything else.
/// </summary>
public static class Rehearsal
{
    const BindingFlags All = BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Instance | BindingFlags.Static | BindingFlags.DeclaredOnly;

    public static void Start(params Assembly[] assemblies) =>
        new Thread(() =>
        {
            try
            {
                Array.ForEach(assemblies, Run);
            }
            catch (Exception error)
            {
                // Without it the game only hesitates a little more.
                Log.Warning(nameof(Rehearsal), error.Message);
            }
        })
        { IsBackground = true, Priority = ThreadPriority.Lowest, Name = nameof(Rehearsal) }.Start();

    public static void Run(Assembly assembly)
    {
        foreach (var type in assembly.GetTypes())
        {
            // The runtime itself writes the methods of delegates.
            if (type.ContainsGenericParameters || type.IsInterface || type.IsSubclassOf(typeof(Delegate))) continue;
            if (type.IsSubclassOf(typeof(Lifecycle))) InjectionPlan.Of(type);
            foreach (var method in type.GetMethods(All)) Prepare(method);
            foreach (var constructor in type.GetConstructors(All)) Prepare(constructor);
        }
    }

    static void Prepare(MethodBase method)
    {
        // Static constructors would do more than be compiled.
        if (!method.IsAbstract && !method.ContainsGenericParameters && !(method.IsConstructor && method.IsStatic) && (method.Attributes & MethodAttributes.PinvokeImpl) == 0) RuntimeHelpers.PrepareMethod(method.MethodHandle);
    }
}
