using System.Globalization;

namespace Vostle;

/// <summary>Tells the player when the monsters ahead become rarer.</summary>
public partial class SpawnBoxSyncer
{
    private const string yes = "<color=green>yes</color>";

    private bool is_prime_box_active, was_accursed;

    public void World_Generator_On_Change_Chunk(WorldChunkIndex wci, bool is_accursed)
    {
        SyncPrimeSpawnBox();
        SyncSubprimeSpawnBox();
        var outpost = Profile.data.furthest_outpost_reached_idx;
        if (wci.world_id == WorldID.REGULAR && (outpost.distance_idx > 0 || outpost.depth_idx >= 1)) Announce(wci.distance_idx, is_accursed);
        was_accursed = is_accursed;
    }

    private void Announce(int distance, bool is_accursed)
    {
        bool was_prime = is_prime_box_active, is_prime = GetSpawnBox(distance) == prime_spawn_box;
        if (is_accursed)
        {
            if (!was_accursed) Say("Rarity: <color=#DB4848>accursed!</color>\n", false, true);
            return;
        }
        is_prime_box_active = is_prime;
        if (is_prime && !was_prime) Say("Rarity: <color=green>boosted!</color>\n", true, false);
        else if (!is_prime && (was_prime ? distance >= 1 : distance == 1)) Say("Rarity: <color=#BBBBBB>normal</color>\n", false, false);
        else if (!is_prime && !was_prime && distance == 0) system_messages.Clear();
    }

    private void Say(string text, bool is_prime, bool is_accursed) => system_messages.AddMessage(AugmentSystemMessage(text, is_prime, is_accursed));

    public static string AugmentSystemMessage(string base_message, bool is_prime, bool is_accursed)
    {
        string legendary = is_accursed || is_prime && HasBarracks(BarracksLevels.ALLOW_LEGENDARY_SPAWNS) ? yes : "no";
        string master = is_accursed || is_prime && HasBarracks(BarracksLevels.ALLOW_MASTER_SPAWNS) ? yes : "no";
        float boost = DropBoosterHelpers.GetBoost(Profile.data.drop_booster_level);
        string drops = boost > 1 ? boost.ToString("0.##", CultureInfo.InvariantCulture) + "x" : "no";
        return $"{base_message}<size=8>Legendary: {legendary}, Master: {master}, Drop Boost: {drops}</size>";
    }
}
