/*
 * Sets a party of four heroes against one boss at a time and makes that boss use its world attack.
 * For each kind it registers an entry step, a wait until the spawn state is over, and a strike.
 * The steps share the party variable, so each entry removes the boss before it.
 */
using Engine;

namespace Vostle;

/// <summary>Bosses show what they can call into the world.</summary>
public sealed class AttackBench : SceneTest
{
    private static readonly CharacterPersonality[]
        heroes = [CharacterPersonality.WARRIOR, CharacterPersonality.TOAD, CharacterPersonality.ANGEL, CharacterPersonality.MAGE],
        bosses =
        [
            CharacterPersonality.CYCLOPS, CharacterPersonality.RAMESSES, CharacterPersonality.DARK_ONE, CharacterPersonality.SKELESNAKE,
            CharacterPersonality.PIRATE_SHIP, CharacterPersonality.BIZARRO_MAN, CharacterPersonality.ELDRITCH_HORROR,
            CharacterPersonality.CALLIOPE_CART,
        ];

    public override void Open()
    {
        var arena = new Arena();
        Meadow.Lay(arena.world);
        var ours = arena.Join(3, heroes.Select(kind => Arena.Make(kind, 1_000)));
        WorldParty? party = null;
        foreach (var kind in bosses)
        {
            Step($"enter {kind}", () =>
            {
                party?.Destroy();
                party = arena.Oppose(6, Arena.Make(kind, 1));
            });
            Until("it has appeared", () => party!.members[0].state_machine.current_state is not SpawnState, 2);
            Step("strike", () =>
            {
                // Single demands exactly one world attack on the boss. OnAttack strikes only by
                // chance, and ttl rises above zero only after a Strike that returned true, so the
                // loop repeats until one has.
                var trait = party!.members[0].trait_impls.OfType<WorldEffectTrait>().Single();
                while (trait.ttl <= 0) trait.OnAttack([ours.members[0].instance], new(50, DamageType.PHYSICAL, DamageElement.NONE), false, null);
            });
        }
    }
}
