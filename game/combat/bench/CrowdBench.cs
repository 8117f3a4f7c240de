/*
 * Stages a crowded fight in which healing auras and status icons fill the screen. Both sides are
 * built by the local Make, the foes get their marks, and our party sets off at once, with no step
 * to trigger it. The bench then waits until either party is dead.
 */
using Engine;
using static Vostle.CharacterPersonality;

namespace Vostle;

/// <summary>Five against five, healed and marked all over, to see whether such a fight can be read. It begins by itself.</summary>
public sealed class CrowdBench : SceneTest
{
    private static readonly CharacterPersonality[]
        heroes = [ELEPHANT, DOG, WIZARD, GRIFFIN, TOAD],
        fiends = [ELEPHANT, RAT, OGRE, EAGLE, OCTOPUS];
    private static readonly TraitID[] causes = [TraitID.RAGE, TraitID.HASTE, TraitID.FOCUS];

    public override void Open()
    {
        var arena = new Arena();
        Meadow.Lay(arena.world);
        var ours = arena.Join(3, heroes.Select(Make));
        var foes = arena.Oppose(5, fiends.Select(Make));
        // Only the foes are marked: five bodies with three causes each make 15 effects.
        foreach (var foe in foes.members)
            foreach (var cause in causes) foe.AddEffect(new Mark(cause), null);
        ours.Move(1);

        Until("one side is beaten", () => foes.is_dead || ours.is_dead, 300);
    }

    /// <summary>
    /// Gives everybody the healing aura, so that heals show on both sides.
    /// </summary>
    private static CharacterInstance Make(CharacterPersonality kind)
    {
        var character = Arena.Make(kind, 20);
        character.LearnTrait(new(TraitDefStore.Get(TraitID.HEALING_AURA), 5));
        return character;
    }

    /// <summary>
    /// A plain StatusEffect, not a timed one, which takes its icon from the trait that caused it.
    /// </summary>
    private sealed class Mark(TraitID cause) : StatusEffect(StatusEffectType.BUFF, true, cause)
    {
        public override Sprite? GetIcon() => TraitHelpers.GetIcon(causative_trait);
    }
}
