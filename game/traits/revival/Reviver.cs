namespace Vostle;

/// <summary>Brings fallen teammates back.</summary>
public abstract class Reviver : TraitImpl
{
    private readonly ResurrectionTracker? res_tracker = VostleUtil.GetResTracker();

    /// <summary>Revivals that it has begun and not given up.</summary>
    protected int num_procs;

    protected abstract bool WillRevive();

    /// <summary>Whether a revival goes on though the party leaves the map.</summary>
    protected virtual bool IsCertain => true;

    public override void OnPartyMemberDie(CharacterInstance victim)
    {
        if (victim == character || !Revival.IsAllowed(res_tracker, victim, character)) return;
        if (world.GetWorldCharacter(victim.id)?.CanResurrect() != true || !WillRevive()) return;
        num_procs++;
        new Revival(res_tracker!, world, victim, character) { is_certain = IsCertain, on_revive = NoteProc, on_abandon = () => num_procs-- }.Begin();
    }
}
