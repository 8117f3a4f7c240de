namespace Vostle;

/// <summary>Two accursed monsters, and the amplifier that calls more of them.</summary>
public sealed class AccursedBundleProduct(string id, string category, int monster_level) : BaseProduct(id, category)
{
    public static readonly IReadOnlyList<CharacterPersonality> monsters = [CharacterPersonality.DARK_POPE, CharacterPersonality.ANCIENT_ASTRONAUT];
    public readonly int monster_level = monster_level;

    public override bool IsAvailable() => base.IsAvailable() && VostleUtil.GetAccursedEventHost()?.IsAccursedEventRunning() == true;

    public IReadOnlyList<CharacterPersonality> GetMonsters() => monsters;

    public override void Fulfill()
    {
        Profile.data.accursed_event_state.num_amplifiers_owned = 1;
        GiveMonsters(monsters, monster_level);
    }
}
