using Engine;

namespace Vostle;

/// <summary>What a death means for the party that suffers it, and for the one that dealt it.</summary>
public partial class WorldParty
{
    /// <summary>From these levels on the merchant's building adds to the party's gold.</summary>
    private const int merchant_bonus_level = 3, second_merchant_bonus_level = 8;

    private void OnMemberDie(WorldCharacter character)
    {
        using var all = Snapshot.Of(members);
        foreach (var member in all)
            foreach (var trait in member.trait_impls.ToArray()) trait.OnPartyMemberDie(character.instance);
        on_member_die.Raise(character);
        DieIfWiped();
    }

    /// <summary>A fallen member won't be revived after all: the party may be beaten by now, or need another leader.</summary>
    private void OnRevivalCancelled(long id)
    {
        if (is_dead || !instance.members.Contains(id)) return;
        DieIfWiped();
        if (GetLeader() is { has_died: false } leader && leader != hop_leader) AssignLeadership(leader, null);
    }

    private void DieIfWiped()
    {
        if (is_dead || HasPending()) return;
        foreach (var member in members)
            if (member.IsAlive()) return;
        is_dead = true;
        on_die.Raise();
        ClearGridTrain();
    }

    private void OnMemberKill(WorldCharacter killer, WorldCharacter victim, WorldParty? victim_party)
    {
        foreach (var trait in killer.trait_impls.ToArray()) trait.OnKill(victim.instance, victim_party);
        using (var all = Snapshot.Of(members))
            foreach (var member in all)
                foreach (var trait in member.trait_impls.ToArray()) trait.OnEnemyPartyMemberDie(victim.instance);

        if (victim.allegiance != CharacterAllegiance.MONSTER || IsPending(victim.instance)) return;
        victim.SpawnDrops(this);
        var profile = VostleUtil.GetProfile();
        profile.data.num_characters_killed++;
        if (victim.IsEnemyBoss())
        {
            profile.data.num_bosses_killed++;
            victim.Fall();
        }
    }

    /// <summary>Each member's traits may make a capture likelier, but no capture asks them.</summary>
    public float ApplyTraitCaptureRateFilter(float capture_rate, CharacterInstance potential_captive)
    {
        foreach (var member in members)
            foreach (var trait in member.trait_impls) capture_rate = trait.CaptureRateFilter(capture_rate, potential_captive);
        return capture_rate;
    }

    /// <summary>What the party's traits and the merchant make of gold that it has earned.</summary>
    public int ApplyTraitGoldFilter(int gold)
    {
        foreach (var member in members)
            foreach (var trait in member.trait_impls) gold = trait.GoldFilter(gold);
        int merchant = VostleUtil.GetProfile().GetBuildingLevel(BuildingID.MERCHANT);
        if (merchant >= merchant_bonus_level) gold = (int)(gold * 1.25f);
        if (merchant >= second_merchant_bonus_level) gold = (int)(gold * 1.5f);
        return gold;
    }
}
