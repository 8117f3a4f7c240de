using Engine;

namespace Vostle;

/// <summary>One capsule out of a monster box. The last one brings another monster with it.</summary>
public sealed class CreatureBoxProduct(string id, string category, Gachapon gacha, CharacterRarity bonus) : BaseProduct(id, category)
{
    private readonly Gachapon gacha = gacha;
    private readonly CharacterRarity bonus = bonus;
    private CharacterPersonality forced_personality = CharacterPersonality.NONE;
    private IReadOnlyList<TraitID>? forced_traits;

    /// <summary>The monster that came out last. Older ones may wait for their cards before it.</summary>
    public CharacterInstance? last_pulled;

    public Gachapon GetGachapon() => gacha;

    public CharacterRarity GetBonusRarity() => bonus;

    /// <summary>The lowest rarity that could come out last time.</summary>
    public CharacterRarity GetPromise() =>
        (CharacterRarity)gacha.capsules.Where(static capsule => capsule.quantity > 0).Select(static capsule => capsule.id)
            .Append((int)last_pulled!.def.rarity).Min();

    public string GetContentsDescription() =>
        string.Concat(gacha.capsules.Select(static capsule => $"{(CharacterRarity)capsule.id}{capsule.quantity}\n"));

    /// <summary>Decides which monster comes out next.</summary>
    public void Force(CharacterPersonality personality, IReadOnlyList<TraitID>? traits) => (forced_personality, forced_traits) = (personality, traits);

    public override bool CanFulfill() => gacha.GetNumPullsRemaining() > 0;

    public override void Fulfill()
    {
        var random = new SeededRandom(inventory_resolver.shop_state.gacha_seed);
        var def = Pull(random);
        var monster = Profile.CreateCharacter(def, CharacterDataHelpers.IsDummy(def.personality) || forced_traits != null, 1, random);
        foreach (var trait in forced_traits ?? []) monster.LearnTrait(new(TraitDefStore.Get(trait), 1));
        Profile.data.num_gacha_pulls++;
        last_pulled = monster;
        Profile.AddCharacterToRerollInventory(monster, CharacterSourcesAndSinks.GACHA, ignore_limit: true);
        if (gacha.GetNumPullsRemaining() < 1) GiveBonus(random);
        inventory_resolver.shop_state.ResetGachaSeed();
        Force(CharacterPersonality.NONE, null);
    }

    private CharacterDef Pull(RandomSource random)
    {
        if (forced_personality == CharacterPersonality.NONE) return Util.Choose(GetCandidates((CharacterRarity)gacha.Pull(random)), random);
        var def = CharacterDefStore.Get(forced_personality);
        int capsule = (int)def.rarity;
        // A box without a capsule of that rarity gives up another one.
        if (gacha.GetNumRemainingOfID(capsule) > 0) gacha.Pull(random, capsule);
        else gacha.Pull(random);
        return def;
    }

    /// <summary>
    /// The kinds that a capsule of this rarity may hold. Dummies teach traits: nobody needs the common ones, nor any before the first ascent.
    /// </summary>
    private static List<CharacterDef> GetCandidates(CharacterRarity rarity)
    {
        bool has_ascended = Profile.data.mono_furthest_map_reached_idx.depth_idx > 0;
        return [.. CharacterDefStore.GetOfRarity(rarity).Values.Where(def => CharacterDataHelpers.IsDummy(def.personality)
            ? has_ascended && def.rarity != CharacterRarity.COMMON
            : def.first_dimension >= 0 && def.tribe is not (CharacterTribe.ACCURSED or CharacterTribe.NONE))];
    }

    private void GiveBonus(RandomSource random)
    {
        List<CharacterDef> kinds = [.. CharacterDefStore.GetOfRarity(bonus).Values.Where(static def => def.first_dimension >= 0)];
        var monster = Profile.CreateCharacter(Util.Choose(kinds), is_clean: false, 1, random);
        Profile.AddCharacterToRerollInventory(monster, CharacterSourcesAndSinks.GACHA, ignore_limit: true);
    }
}

/// <summary>Fills a monster box.</summary>
public sealed class CreatureBoxResetProduct(string id, string category, Gachapon gacha, string box_id) : BaseProduct(id, category)
{
    public readonly string box_id = box_id;

    /// <summary>Whether something was drawn from the box: a full one needs no filling.</summary>
    public override bool IsAvailable() => base.IsAvailable() && gacha.capsules.Exists(static capsule => capsule.quantity < capsule.og_quantity);

    public override void Fulfill() => gacha.Reset();
}
