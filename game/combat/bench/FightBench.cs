/*
 * Runs an ordinary fight from the march to the end. Our five start on tile 1 and walk right
 * towards four enemies on tile 5. The waits then follow the fight in order: a target is found,
 * somebody falls, one side is beaten.
 */
using Engine;

namespace Vostle;

/// <summary>Two parties meet on a meadow.</summary>
public sealed class FightBench : SceneTest
{
    private static readonly CharacterPersonality[]
        heroes = [CharacterPersonality.WARRIOR, CharacterPersonality.TOAD, CharacterPersonality.ANGEL, CharacterPersonality.MAGE, CharacterPersonality.GRIFFIN],
        fiends = [CharacterPersonality.SLIME, CharacterPersonality.GHOUL, CharacterPersonality.GHOST, CharacterPersonality.UNDEAD_MAGE];

    public override void Open()
    {
        var arena = new Arena();
        Meadow.Lay(arena.world);
        var ours = arena.Join(1, heroes.Select(kind => Arena.Make(kind, 30)));
        var foes = arena.Oppose(5, fiends.Select(kind => Arena.Make(kind, 30)));

        Step("march", () => ours.Move(1));
        Until("they meet", () => ours.target_party == foes);
        // The arrays give the starting sizes, so fewer than 4 foes or fewer than 5 heroes means
        // that one has left its party.
        Until("somebody falls", () => foes.members.Count < fiends.Length || ours.members.Count < heroes.Length, 60);
        Until("one side is beaten", () => foes.is_dead || ours.is_dead, 300);
    }
}
