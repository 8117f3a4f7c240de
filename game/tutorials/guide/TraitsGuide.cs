/*
 * Lists traits under one tab per entry of types. Each change of tab runs GetTraits, so events are
 * looked up again then, and the sorted result goes to the listing, which fills a row per trait.
 */
using Engine;

namespace Vostle;

/// <summary>The page of all traits: those that monsters are born with, and those that they can learn.</summary>
public sealed class TraitsGuide : GuidePage
{
    /// <summary>
    /// The index in this array links a tab's label to the traits it shows.
    /// </summary>
    private static readonly TraitType[] types = [TraitType.CORE, TraitType.LEARNABLE];

    public Label description;
    public TraitsGuideRarityListing trait_listing;
    public AetherEventHost? aether_host;
    public AccursedEventHost? accursed_host;

    protected override void Started()
    {
        FillIn(description);
        AddTabs(types.Select(static type => type.ToString()), i => trait_listing.Init(GetTraits(types[i])));
    }

    private IEnumerable<TraitDef> GetTraits(TraitType type)
    {
        var traits = TraitDefStore.GetAll().Values.Where(trait => trait.type == type && trait.is_active).ToList();
        if (type == TraitType.CORE)
        {
            if (aether_host?.GetCurrentEvent() is { } aether)
            {
                // The abilities of the event's monsters and of its boss reward are added even if
                // those traits are not active.
                var guests = aether.monsters.Append(aether.boss_reward).Select(GetAbility);
                // Distinct is needed because a guest's ability may already be in the list or be
                // shared by two guests.
                traits = [.. traits.Concat(guests).Where(static trait => trait.type == TraitType.CORE).Distinct()];
            }
            if (accursed_host?.IsAccursedEventRunning() == true) traits.AddRange(AccursedEventHost.monsters.Select(GetAbility));
        }
        // The key is the rarity's number followed by the name, so "1Zeal" comes before "2Armor";
        // this holds while the numbers have one digit.
        return traits.OrderBy(static trait => $"{(int)trait.rarity}{TraitHelpers.GetLocalizedName(trait.trait_id)}", StringComparer.OrdinalIgnoreCase);
    }

    private static TraitDef GetAbility(CharacterPersonality kind) => TraitDefStore.Get(CharacterDefStore.Get(kind).ability);
}

public sealed class TraitsGuideRarityListing : GuideListing<TraitDef>
{
    protected override void Fill(SceneObject row, TraitDef entry) => row.Get<TraitsGuideListItem>()!.Init(entry, has_details: true);
}
