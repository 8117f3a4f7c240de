using Engine;

namespace Vostle;

/// <summary>Heals everybody by a share of their full health.</summary>
public sealed class HealthPotionImpl(float relative_heal) : InstantItemImpl
{
    public readonly float relative_heal = relative_heal;

    private float BoostedHeal => BuildingBoosts.Apothecary(relative_heal);

    public override void Activate(Action<bool> on_complete)
    {
        HealParty(BoostedHeal);
        on_complete(true);
    }

    /// <summary>Nobody recovers more than all of it.</summary>
    public override Dictionary<string, object> GetDescriptionParams() => new() { ["amount"] = ItemNumbers.Percent(MathF.Min(1, BoostedHeal)) };

    internal static void HealParty(double share)
    {
        if (VostleUtil.GetPlayScene()?.GetPlayerParty() is not { } party) return;
        using var members = Snapshot.Of(party.members);
        foreach (var member in members)
            if (member.Exists()) member.TakeHeal((long)(share * member.GetMaxHP()), TraitID.NONE, null);
    }
}
