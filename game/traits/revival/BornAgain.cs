/*
 * Revives its own monster after death and multiplies its damage for each return so far. Its first
 * self-revival is certain and later ones depend on a roll, so it checks the tracker itself instead
 * of using Revival.IsAllowed, which would refuse a second one. The tracker holds the true number
 * of returns; the counter is only a copy for the icon, set in Init, after a revival and by Step.
 */
using Engine;

namespace Vostle;

/// <summary>Comes back ever stronger.</summary>
public sealed class BornAgain : TraitImpl
{
    private readonly ResurrectionTracker? res_tracker = VostleUtil.GetResTracker();
    private float counter_update_ttl = 1;

    /// <summary>Counts anew: its icon may still show the number of the body before.</summary>
    public override void Init(TraitInstance instance, CharacterInstance character, World world)
    {
        base.Init(instance, character, world);
        // The return that brings this body is noted only when it stands.
        SetCounter(CountReturns() + (res_tracker?.IsPendingResurrection(character.id) == true ? 1 : 0));
    }

    /// <summary>
    /// Counts returns whoever caused them, unlike the query in OnPartyMemberDie, which asks only
    /// for those by its own hand. Without a tracker it is 0.
    /// </summary>
    private int CountReturns() => res_tracker?.GetNumResurrections(character.id, -1) ?? 0;

    public override void OnPartyMemberDie(CharacterInstance victim)
    {
        if (victim != character || res_tracker == null || res_tracker.IsPendingResurrection(character.id)) return;
        if (Body is not { party: not null } owner || !owner.CanResurrect()) return;
        // A revival by a teammate does not use up the certain one, since only those with itself as
        // reviver count here.
        bool is_first = res_tracker.GetNumResurrections(character.id, character.id) == 0;
        if (is_first || Roll(GetHelper<BornAgainHelper>().GetChance(instance)))
            new Revival(res_tracker, world, character, character) { on_revive = OnRevive }.Begin();
    }

    private void OnRevive()
    {
        NoteProc();
        SetCounter(CountReturns());
    }

    /// <summary>
    /// With a multiplier of 1.25, two returns give 1.25 * 1.25 = 1.5625, and no return gives 1.
    /// </summary>
    public override float GetDamageBoost(Damage damage, CharacterInstance subject, CharacterInstance victim) =>
        subject == character ? MathF.Pow(GetHelper<BornAgainHelper>().GetDamageMultiplier(instance), CountReturns()) : 1;

    /// <summary>Looks how often it came back. Others revive it too, and at home all is forgotten.</summary>
    public override void Step(float dt)
    {
        if ((counter_update_ttl -= dt) > 0) return;
        counter_update_ttl = 1 + 0.5f * EngineRandom.Value;
        if (CountReturns() != counter) SetCounter(CountReturns());
    }
}

public sealed class BornAgainHelper : TraitInstanceHelper
{
    public float GetChance(TraitInstance instance) => GetAbilityFloat(0.01f, instance);

    public override float GetDamageMultiplier(TraitInstance instance) => 1.2f + GetAbilityFloat(0.04f, instance);

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) => new()
    {
        ["chance"] = TraitDescriptionFormat.Percent(GetChance(instance)),
        ["damage_multi"] = TraitDescriptionFormat.Multiplier(GetDamageMultiplier(instance)),
    };
}
