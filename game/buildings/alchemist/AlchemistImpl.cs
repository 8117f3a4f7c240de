namespace Vostle;

/// <summary>Turns items and monsters into better ones.</summary>
public sealed partial class AlchemistImpl(BuildingInstance instance) : BuildingImpl
{
    public readonly BuildingInstance instance = instance;
    public Action<ItemType>? on_complete_transformation;
    public Action<ItemType>? on_complete_condensation;
    public Action<CharacterInstance>? on_complete_rarification;

    public void ResetCooldowns() { }
}
