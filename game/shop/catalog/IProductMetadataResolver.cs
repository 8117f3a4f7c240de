using Engine;

namespace Vostle;

/// <summary>Finds what a product is called, and how it looks.</summary>
public interface IProductMetadataResolver
{
    /// <summary>A text about a product; empty when there is none.</summary>
    string Resolve(string id, string key);

    Sprite? ResolveObject(string id, string key);
}

public sealed class LocalizedMetadataResolver : IProductMetadataResolver
{
    public string Resolve(string id, string key) => Texts.Get($"{id}_{key}".ToUpperInvariant());

    public Sprite? ResolveObject(string id, string key) => Resolve(id, key) is { Length: > 0 } name ? Sprites.Get("gui_atlas", name) : null;
}
