namespace Vostle;

/// <summary>The portal's boss, tickets, and another key every day.</summary>
public sealed class AetherBundleProduct(string id, string category, int tickets, int monster_level) : BaseProduct(id, category)
{
    public readonly int tickets = tickets;
    public readonly int monster_level = monster_level;

    public override bool IsAvailable() => base.IsAvailable() && VostleUtil.GetAetherEventHost()?.GetCurrentEvent() != null;

    /// <summary>The boss of the portal; NONE without an event.</summary>
    public CharacterPersonality GetBossPersonality() => VostleUtil.GetAetherEventHost()?.GetBestEvent()?.boss_reward ?? CharacterPersonality.NONE;

    public override void Fulfill()
    {
        Profile.data.daily_aether_keys++;
        Profile.ReplenishAetherKeys();
        if (GetBossPersonality() is not CharacterPersonality.NONE and var boss) GiveMonsters([boss], monster_level);
        Profile.AddTickets(tickets, SourcesAndSinks.IAP);
    }
}
