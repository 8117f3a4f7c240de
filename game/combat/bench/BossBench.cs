/*
 * Plays a boss fight step by step: both fronts get debuffs, the parties fight, our front dies and
 * then comes back. The steps share the bodies taken at the start, and their order matters, since
 * the return relies on the revival announced before the death.
 */
using Engine;

namespace Vostle;

/// <summary>A boss, troubles of all kinds, a death and a return.</summary>
public sealed class BossBench : SceneTest
{
    private static readonly CharacterPersonality[] heroes = [CharacterPersonality.DWARF, CharacterPersonality.ELF, CharacterPersonality.WIZARD];

    public override void Open()
    {
        var arena = new Arena();
        Meadow.Lay(arena.world);
        var ours = arena.Join(2, heroes.Select(kind => Arena.Make(kind, 60)));
        var foes = arena.Oppose(5, Arena.Make(CharacterPersonality.CYCLOPS, 60), Arena.Make(CharacterPersonality.KOBOLD_WIZARD, 60));
        // Element 0 is the front, here the dwarf and the cyclops.
        var (front, boss) = (ours.members[0], foes.members[0]);

        Step("troubles", () =>
        {
            foreach (var body in new[] { front, boss })
                foreach (var cause in new[] { TraitID.VENOMOUS, TraitID.OVERWHELM, TraitID.SLIME, TraitID.GROWL })
                    body.AddEffect(new Trouble(cause), null);
        });
        Step("fight", () => ours.Attack(boss));
        Step("fall", () =>
        {
            // Announced before the death, so that the revival is already pending when the body
            // falls. Fulfill must name the same id and the same -1, or it finds nothing to
            // complete.
            arena.res_tracker.Track(front.instance.id, -1);
            front.PrettyDie(null);
        });
        Until("the fallen is gone", () => !front.Exists(), 2);
        Step("return", () =>
        {
            // The old body is gone, but its instance lives on. It gets its hit points back before
            // the party is synced to it.
            front.instance.hp = front.instance.max_hp;
            ours.SyncToInstance();
            arena.res_tracker.Fulfill(front.instance.id, -1);
        });
        // Compares instances, not bodies, because front still refers to the body that has gone.
        Until("the front leads again", () => ours.GetLeader()?.instance == front.instance, 2);
    }

    private sealed class Trouble(TraitID cause) : TimedEffect(20, StatusEffectType.DEBUFF, true, cause);
}
