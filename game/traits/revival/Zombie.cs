/*
 * Begins a Revival of itself when it dies; IsAllowed refuses while one is pending or once it has
 * revived itself before.
 */
namespace Vostle;

/// <summary>Stands up again after its first death.</summary>
public sealed class Zombie : TraitImpl
{
    private readonly ResurrectionTracker? res_tracker = VostleUtil.GetResTracker();

    public override void OnPartyMemberDie(CharacterInstance victim)
    {
        if (victim == character && Revival.IsAllowed(res_tracker, character, character))
            new Revival(res_tracker!, world, character, character) { on_revive = NoteProc }.Begin();
    }
}
