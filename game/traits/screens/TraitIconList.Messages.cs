namespace Vostle;

/// <summary>Shows what the traits do in the fight.</summary>
public partial class TraitIconList
{
    private void OnProc(TraitProcMessage msg)
    {
        // In the pool a list still knows its last monster.
        if (!IsLive || GetIconForMessage(msg.trait_id, msg.character_id) is not { } icon) return;
        // It grows over its neighbours.
        icon.Owner.SiblingIndex = icon.Owner.Parent!.Children.Count - 1;
        icon.AnimateProc();
    }

    private void OnCounter(TraitCounterMessage msg) => GetIconForMessage(msg.trait_id, msg.character_id)?.SetCounter(msg.counter, false);

    /// <summary>None for other monsters and for traits that are not shown.</summary>
    public TraitIcon? GetIconForMessage(TraitID trait_id, long character_id)
    {
        if (character == null || character_id != character.id) return null;
        var core = character.def.ability;
        int slot = 0;
        foreach (var trait in synced_traits)
        {
            if (trait.trait_id == trait_id) return trait_id == core ? CoreIcon : GetIconAtIdx(slot);
            if (trait.trait_id != core) slot++;
        }
        return null;
    }
}
