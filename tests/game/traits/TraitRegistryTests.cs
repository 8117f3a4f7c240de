/*
 * Walks through all trait definitions and checks that the factory builds an implementation for
 * each, and that a helper for numbers exists just for those not listed here as having none.
 */
using Vostle;

namespace Tests;

public class TraitRegistryTests
{
    private static readonly TraitID[] without_numbers =
    [
        TraitID.ALLY, TraitID.ROCKFALL, TraitID.SONIC_BOOM, TraitID.FLURRY, TraitID.ZOMBIE, TraitID.NECROMANCER, TraitID.BACKSTAB,
        TraitID.REAP, TraitID.SPECTRE, TraitID.DOUBLE_TROUBLE, TraitID.DEADLY_AIM, TraitID.CONSTRICTOR, TraitID.SACRED_SYMBOL,
        TraitID.WALL_OF_SOUND, TraitID.CONCUSSION, TraitID.LASER_VISION, TraitID.UNDERLICK,
    ];

    [Fact]
    public void Every_trait_has_its_behaviour_and_its_numbers()
    {
        var factory = new TraitImplFactory();
        foreach (var (trait_id, def) in TraitDefStore.GetAll())
        {
            var impl = factory.CreateTrait(new(def, 1), new(), new World());
            Assert.Equal(trait_id, impl?.instance.trait_id);
            // This works both ways: an unlisted trait without a helper fails, and so does a listed
            // one that has gained a helper. The list must change along with the helpers.
            Assert.Equal(!without_numbers.Contains(trait_id), TraitInstanceHelpers.helpers.ContainsKey(trait_id));
        }
    }
}
