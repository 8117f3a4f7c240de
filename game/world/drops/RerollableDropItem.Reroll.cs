using Engine;

namespace Vostle;

/// <summary>Gems for a chance of a monster that is one rarity higher. The first press only asks.</summary>
public sealed partial class RerollableDropItem
{
    /// <summary>Seconds for which the card shows what became of a reroll.</summary>
    private const float shows_success = 2, shows_failure = 1;

    public bool has_rerolled;
    /// <summary>Seconds until a rerolled card closes.</summary>
    public float reroll_ttl = shows_success;
    /// <summary>The button was pressed once and asks.</summary>
    public bool has_expressed_reroll_intent;
    /// <summary>Seconds for which it still asks, and for which it does so in all.</summary>
    public float reroll_intent_ttl = -1, reroll_intent_wait = 2;

    private void StepReroll()
    {
        if (has_expressed_reroll_intent)
        {
            reroll_intent_ttl -= Clock.RealDt;
            if (reroll_intent_ttl <= 0) ExpireRerollIntent();
        }
        if (!has_rerolled || reroll_ttl <= 0) return;
        reroll_ttl -= Clock.RealDt;
        if (reroll_ttl <= 0) drop_messages.RemoveDropMessage(this);
    }

    public void ExpressRerollIntent()
    {
        has_expressed_reroll_intent = true;
        reroll_intent_ttl = reroll_intent_wait;
        ShowIntent();
    }

    public void ExpireRerollIntent()
    {
        has_expressed_reroll_intent = false;
        ShowIntent();
    }

    private void Reroll()
    {
        var dropped = synced_character;
        if (dropped.def.rarity >= CharacterRarity.LEGENDARY) throw new InvalidOperationException("can't reroll a legendary or greater");
        if (has_rerolled || has_paid_out || is_paused || is_closing) return;
        if (!has_expressed_reroll_intent)
        {
            ExpressRerollIntent();
            return;
        }
        ExpireRerollIntent();

        var profile = VostleUtil.GetProfile();
        float chance = profile.GetRerollChance(dropped.def.rarity);
        int price = profile.GetRerollPrice(dropped.def.rarity);
        var candidates = GetRerollCandidates(dropped.def);
        if (candidates.Count == 0 || profile.data.gems < price) return;
        profile.AddGems(-price, SourcesAndSinks.REROLL);

        // The highest draw is 1, too.
        bool is_won = chance >= 1 || EngineRandom.Value < chance;
        var rerolled = is_won ? Win(profile, dropped, candidates, chance) : null;
        if (!is_won) Lose(profile, dropped);
        VostleAnalytics.RerollCharacter(dropped.def, rerolled?.def, og_source);
        has_rerolled = true;
    }

    private CharacterInstance Win(VostleProfileModel profile, CharacterInstance dropped, List<CharacterDef> candidates, float chance)
    {
        if (chance >= 1) GetAccum(dropped).num_rerolls = 0;
        var kind = candidates[EngineRandom.Range(0, candidates.Count)];
        profile.data.reroll_inventory.Remove(dropped);
        var rerolled = profile.CreateCharacter(kind, false, 1, EngineRandom.Source);
        profile.AddCharacterToInventory(rerolled, og_source switch
        {
            CharacterSourcesAndSinks.GACHA => CharacterSourcesAndSinks.GACHA_REROLL,
            CharacterSourcesAndSinks.AETHER_PACK => CharacterSourcesAndSinks.AETHER_REROLL,
            _ => CharacterSourcesAndSinks.REROLL,
        }, true);
        has_paid_out = true;
        reroll_ttl = shows_success;
        Sync(rerolled, RerollStatus.ROLL_SUCCESS);
        Present(kind.rarity);
        return rerolled;
    }

    private void Lose(VostleProfileModel profile, CharacterInstance dropped)
    {
        GetAccum(dropped).num_rerolls++;
        profile.SaveLocal();
        reroll_ttl = shows_failure;
        Sync(dropped, RerollStatus.ROLL_FAIL);
        Payout();
        Play("wah_clip", 0.15f);
    }

    private static RerollAccum GetAccum(CharacterInstance character) =>
        VostleUtil.GetProfile().data.character_reroll_accums.Find(accum => accum.rarity == character.def.rarity)!;

    /// <summary>Whom a reroll may bring: kinds of the next rarity and the same allegiance. The accursed stay among themselves.</summary>
    public static List<CharacterDef> GetRerollCandidates(CharacterDef dropped)
    {
        bool is_accursed = dropped.tribe == CharacterTribe.ACCURSED;
        return [.. CharacterDefStore.GetOfRarity(dropped.rarity + 1).Values.Where(kind => kind.alliance == dropped.alliance && (is_accursed
            ? kind.tribe == CharacterTribe.ACCURSED
            : kind.tribe is not (CharacterTribe.NONE or CharacterTribe.ACCURSED) && (kind.first_dimension >= 0 || kind.alliance != CharacterAlliance.NONE)))];
    }
}
