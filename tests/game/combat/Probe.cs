/*
 * Writes each trait callback into `heard` as a short phrase, so that a test can compare what was
 * told and in which order. Hear adds the phrase before it calls `on_hear`, so a test's reaction
 * runs in the middle of the game's event and finds the phrase already listed. The other public
 * fields set the answers to the game's queries, which leave no entry in `heard`.
 */
using Vostle;

namespace Tests;

/// <summary>A trait that tells what it is asked, and does what a test wants.</summary>
internal sealed class Probe : TraitImpl
{
    public readonly List<string> heard = [];
    public Action<string>? on_hear;
    public float resistance;
    public bool is_immune;
    public bool forbids_revival;

    private void Hear(string what)
    {
        heard.Add(what);
        on_hear?.Invoke(what);
    }

    public override void OnAttack(List<CharacterInstance> targets, Damage damage, bool is_critical, WorldCharacter.TakeDamageResponse? take_dmg_res) =>
        Hear(take_dmg_res == null ? "attack refused" : take_dmg_res.did_avoid ? "attack avoided" : "attack");

    public override void OnBeforeTakeDamage(Damage damage, WorldCharacter? from_who)
    {
        damage.amount = 0;
        Hear("before hit");
    }

    public override void OnTakeDamage(Damage damage, bool did_avoid, WorldCharacter? from_who) => Hear(did_avoid ? "hit avoided" : "hit");

    public override void OnKill(CharacterInstance victim, WorldParty? party) => Hear("kill");

    public override void OnPartyMemberDie(CharacterInstance victim) => Hear("member dies");

    public override void OnEnemyPartyMemberDie(CharacterInstance victim) => Hear("enemy dies");

    /// <summary>
    /// Stackability is looked at first, so an effect skipped for both reasons is heard as "again".
    /// </summary>
    public override void OnAddEffect(StatusEffect effect, bool skip_for_stackability, bool skip_for_afflictability, WorldCharacter? from_who) =>
        Hear($"{effect.GetType().Name} {(skip_for_stackability ? "again" : skip_for_afflictability ? "refused" : "taken")}");

    public override bool GetCanBeAfflictedBy(StatusEffect effect) => !is_immune;

    public override bool GetCanResurrect() => !forbids_revival;

    public override float GetPhysicalResistance(CharacterInstance interrogator, CharacterInstance? attacker) => resistance;
}
