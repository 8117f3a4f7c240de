using Engine;

namespace Vostle;

/// <summary>For scenes that look traits up through a component.</summary>
public sealed class TraitDefProvider : Component
{
    public static TraitDef Get(TraitID trait_id) => TraitDefStore.Get(trait_id);
}
