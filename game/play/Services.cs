using System.Reflection;
using Engine;

namespace Vostle;

/// <summary>
/// What a scene has once, by type. Templates leave a field open for each service they need and so know nothing of each other;
/// the scene fills these fields before anything wakes.
/// </summary>
internal sealed class Services
{
    private static readonly Dictionary<Type, FieldInfo[]> open_fields = [];

    private readonly Dictionary<Type, Component> all = [];

    public void Add(Component service) => all.TryAdd(service.GetType(), service);

    public void Give(SceneObject tree)
    {
        foreach (var taker in tree.GetAllInChildren<Component>(activeOnly: false)) Give(taker);
    }

    private void Give(Component taker)
    {
        var type = taker.GetType();
        if (type.Assembly != typeof(Services).Assembly) return;
        if (!open_fields.TryGetValue(type, out var fields))
            open_fields[type] = fields =
                [.. type.GetFields(BindingFlags.Public | BindingFlags.Instance).Where(field => field.FieldType.IsSubclassOf(typeof(Component)))];
        foreach (var field in fields)
            if (all.TryGetValue(field.FieldType, out var service) && service.Exists() && service != taker && field.GetValue(taker) == null)
                field.SetValue(taker, service);
    }
}
