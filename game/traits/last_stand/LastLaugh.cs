/*
 * Acts when its bearer dies: it heals the rest of the party and puts a BlindEffect on the last
 * monster party that attacked. OnTakeDamage remembers that party in last_attacking_party, and
 * OnPartyMemberDie uses it.
 */
using Engine;

namespace Vostle;

/// <summary>Its death heals its party and blinds the enemies.</summary>
public sealed class LastLaugh : TraitImpl
{
    private WorldParty? last_attacking_party;

    public override void OnTakeDamage(Damage damage, bool did_avoid, WorldCharacter? from_who)
    {
        // Avoided attacks count as well. An attacker without a party, or one that is no monster,
        // leaves the remembered party as it was.
        if (from_who is { allegiance: CharacterAllegiance.MONSTER, party: { } party }) last_attacking_party = party;
    }

    public override void OnPartyMemberDie(CharacterInstance victim)
    {
        if (victim != character || Body is not { party: { } friends } owner) return;
        // Friends get just the health they lack: at 300 of 1000 the heal is 700.
        using (var all = Snapshot.Of(friends.GetViewMembers()))
            foreach (var friend in all)
                if (friend != owner) friend.TakeHeal(friend.GetMaxHP() - friend.GetHP(), TraitID.LAST_LAUGH, owner);

        // If no monster party has attacked, the death brings the healing alone.
        if (last_attacking_party == null) return;
        using var enemies = Snapshot.Of(last_attacking_party.GetViewMembers());
        foreach (var enemy in enemies) enemy.AddEffect(new BlindEffect(GetHelper<LastLaughHelper>().GetBlindDuration(instance), TraitID.LAST_LAUGH), owner);
    }
}

public sealed class LastLaughHelper : TraitInstanceHelper
{
    public float GetBlindDuration(TraitInstance instance) => 3;

    public override Dictionary<string, object> GetDescriptionParams(TraitInstance instance, CharacterInstance subject) =>
        new() { ["duration"] = NumberAbbreviator.Suffix((long)GetBlindDuration(instance), 3) };
}
