using Engine;

namespace Vostle;

/// <summary>Fills a new player's first party: whoever is captured joins it, and three chosen monsters come first.</summary>
public sealed partial class OnboardingHelper : Component
{
    /// <summary>Distance index of the last map on which only chosen monsters let themselves be captured.</summary>
    private const int last_guided_map = 5;

    private static readonly CharacterPersonality[] mons_to_force = [CharacterPersonality.SLIME, CharacterPersonality.EAGLE, CharacterPersonality.ELEPHANT];

    private VostleProfileModel profile;

    public World world;

    private List<long> FirstParty => profile.GetParty(0).members;

    protected override void Started()
    {
        profile = VostleUtil.GetProfile();
        if (profile.HasReachedFirstOutpost()) return;
        Run(RemindToTap());
        Run(RemindToLevel());
        if (FirstParty.Count >= PartyInstance.max_members) return;
        profile.on_add_character_to_inventory += OnAddCharacterToInventory;
        if (FirstParty.Count >= 2) world.on_change_chunk += OnChangeChunk;
    }

    protected override void Destroyed()
    {
        if (profile == null) return;
        profile.on_add_character_to_inventory -= OnAddCharacterToInventory;
        world.on_change_chunk -= OnChangeChunk;
    }

    /// <summary>The next maps hold these monsters, one each.</summary>
    public static void ForceMonsters(VostleProfileModel profile)
    {
        profile.data.forced_spawns.AddRange(mons_to_force.Select(kind => new ForcedSpawnDef { character_id = kind }));
        profile.SaveLocal();
    }

    public void OnAddCharacterToInventory(CharacterInstance character, CharacterSourcesAndSinks reason)
    {
        Comment(character.def.personality);
        int slot = FirstParty.Count;
        if (slot < PartyInstance.max_members)
        {
            // A monster captured on the way is revived with the others at home.
            if (world.GetCurrentChunk()?.idx.IsHome() != true) character.hp = 0;
            profile.AddCharacterToParty(PartyID.PARTY_0, slot, character.id);
        }
        if (slot == 1)
        {
            ForceMonsters(profile);
            world.on_change_chunk += OnChangeChunk;
        }
        if (slot >= PartyInstance.max_members - 1) profile.on_add_character_to_inventory -= OnAddCharacterToInventory;
    }

    private void Comment(CharacterPersonality kind)
    {
        var (text, seconds) = kind switch
        {
            CharacterPersonality.EAGLE => ("Eagle's core trait can hit the last member of the enemy team. Perfect for sniping enemy healers.", 13),
            CharacterPersonality.SLIME => (
                "Slime is a debuffing mage with a powerful core trait that can greatly lower the attack speed of the enemy team leader. "
                + "They'll spawn when you get back home.", 15),
            _ => ("", 0),
        };
        if (text != "") play_scene.dialogue.Say(text, seconds, true, DialogueCharacter.DARKNESS);
    }

    /// <summary>On the way to the first outpost only the next chosen monster lets itself be captured.</summary>
    public void OnChangeChunk(WorldChunk chunk, int og_idx)
    {
        if (chunk.idx.distance_idx > last_guided_map)
        {
            world.on_change_chunk -= OnChangeChunk;
            return;
        }
        var missing = mons_to_force.Where(kind => !profile.data.character_inventory.Exists(one => one.def.personality == kind)).ToList();
        bool is_found = false;
        foreach (var member in chunk.GetParties().SelectMany(party => party.GetViewMembers()))
        {
            bool is_next = !is_found && missing.Count > 0 && member.instance.def.personality == missing[0];
            if (is_next) is_found = member.self_drop_forced = true;
            else member.self_drop_enabled = false;
        }
        if (!chunk.idx.IsHome()) return;
        foreach (var kind in missing)
        {
            if (profile.data.forced_spawns.Exists(entry => entry.character_id == kind)) continue;
            profile.data.forced_spawns.Insert(0, new() { character_id = kind });
            return;
        }
    }
}
