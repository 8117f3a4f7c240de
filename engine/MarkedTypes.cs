using System.Reflection;
using System.Reflection.Metadata;
using System.Reflection.Metadata.Ecma335;

namespace Engine;

/// <summary>Finds classes by their attribute.</summary>
public static class MarkedTypes
{
    /// <summary>
    /// The classes of an assembly that carry this attribute of its own, not through a base class. Read from its tables:
    /// asking every class would load them all, which takes longer than the rest of a start.
    /// </summary>
    public static unsafe List<Type> In<T>(Assembly assembly) where T : Attribute, new()
    {
        var found = new List<Type>();
        if (!assembly.TryGetRawMetadata(out byte* tables, out int length)) throw new NotSupportedException($"{assembly} has no tables");
        var reader = new MetadataReader(tables, length);
        int maker = typeof(T).GetConstructor([])!.MetadataToken;
        foreach (var handle in reader.CustomAttributes)
        {
            var attribute = reader.GetCustomAttribute(handle);
            if (MetadataTokens.GetToken(attribute.Constructor) == maker) found.Add(assembly.ManifestModule.ResolveType(MetadataTokens.GetToken(attribute.Parent)));
        }
        return found;
    }
}
