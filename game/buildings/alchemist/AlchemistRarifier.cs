/*
 * Trades a fixed number of monsters of one rarity for a random one of the next rarity. GetRecipe
 * sets the number, PreviewRarify checks a choice against it, and Rarify makes the exchange and
 * starts the cooldown. The new monster is in the inventory from then on; the saved state serves
 * only the cooldown and the notice at its end. The inherited Step calls Complete when the time is
 * up.
 */
using Engine;

namespace Vostle;

/// <summary>Makes one monster of many that are less rare.</summary>
public sealed class AlchemistRarifier : AlchemistSection
{
    /// <summary>
    /// In minutes, by the rarity of what goes in. A rarity without an entry gets the largest span.
    /// </summary>
    private static readonly Dictionary<CharacterRarity, double> cooldown_lookup = new()
    {
        [CharacterRarity.COMMON] = 30, [CharacterRarity.RARE] = 60, [CharacterRarity.EPIC] = 360, [CharacterRarity.LEGENDARY] = 720,
    };

    public Action<CharacterInstance>? on_complete_rarification;

    /// <summary>
    /// Handed out by reference, so that the base class writes straight into the saved state.
    /// </summary>
    protected override ref double CooldownEnd => ref State.rarifier_cooldown_end;

    public override bool IsUnlocked() => Level > (int)AlchemistLevels.RARIFIER_0;

    /// <summary>The rest after monsters of this rarity. No level shortens it.</summary>
    public TimeSpan GetCooldownForRarity(CharacterRarity rarity) =>
        cooldown_lookup.TryGetValue(rarity, out double minutes) ? TimeSpan.FromMinutes(minutes) : TimeSpan.MaxValue;

    /// <summary>
    /// The first monster speaks for all, since Rarify accepts only one rarity at a time. Without
    /// any, the span is the largest, and Step then leaves the cooldown's end as it is.
    /// </summary>
    public override TimeSpan GetOriginalCooldownForCurrentInput() =>
        GetCooldownForRarity(State.rarifier_inputs is [var first, ..] ? first.def.rarity : CharacterRarity.NONE);

    /// <summary>
    /// The switch binds tighter than the comparison: it turns the level into the highest rarity
    /// allowed. At the level equal to RARIFIER_2 that is RARE, so COMMON passes and EPIC does not.
    /// </summary>
    public bool CanRarify(CharacterRarity rarity) => rarity <= Level switch
    {
        <= (int)AlchemistLevels.RARIFIER_0 => CharacterRarity.NONE,
        <= (int)AlchemistLevels.RARIFIER_1 => CharacterRarity.COMMON,
        <= (int)AlchemistLevels.RARIFIER_2 => CharacterRarity.RARE,
        <= (int)AlchemistLevels.RARIFIER_3 => CharacterRarity.EPIC,
        _ => CharacterRarity.MASTER,
    };

    /// <summary>What monsters of this rarity can become: none for the rarest.</summary>
    public RarifyRecipe? GetRecipe(CharacterRarity input_rarity)
    {
        if (input_rarity is < CharacterRarity.COMMON or > CharacterRarity.LEGENDARY) return null;
        // Higher levels need fewer monsters: 8 at first, then 7, then 6.
        int num = Level switch { <= (int)AlchemistLevels.RARIFIER_1 => 8, <= (int)AlchemistLevels.RARIFIER_2 => 7, _ => 6 };
        return new(input_rarity, num, input_rarity + 1);
    }

    /// <summary>The rarity that these monsters would give, if any.</summary>
    public CharacterRarity PreviewRarify(IReadOnlyList<CharacterInstance> inputs)
    {
        // The count is tested before inputs[0] is read, so an empty list is harmless. The number
        // must match exactly: eight monsters give nothing where seven are asked for.
        if (inputs.Count == 0 || GetRecipe(inputs[0].def.rarity) is not { } recipe || inputs.Count != recipe.num) return CharacterRarity.NONE;
        return inputs.All(input => input.def.rarity == recipe.input) ? recipe.output : CharacterRarity.NONE;
    }

    /// <summary>
    /// Makes one monster of many. When they give nothing, one is gone, or the network's time is unknown, nothing happens and none comes back.
    /// The bag always has room for the new monster.
    /// </summary>
    public CharacterInstance? Rarify(List<CharacterInstance> inputs)
    {
        double now = Profile.GetWarpedNetworkTime();
        var rarity = PreviewRarify(inputs);
        // All conditions are tested before anything is changed, so a refusal leaves the monsters
        // and the machine as they were.
        if (now < 0 || rarity == CharacterRarity.NONE || !Profile.AreConsumable(inputs)) return null;

        int dimension = Profile.data.mono_furthest_map_reached_idx.depth_idx;
        var output = Profile.CreateCharacter(Util.Choose(GetCandidates(rarity, dimension)), is_clean: false, level: 1, null);
        (State.rarifier_inputs, State.rarifier_output) = ([.. inputs], output);
        // The rarity that went in sets the length, not the one that came out: COMMON monsters give
        // 30 minutes, so the end is now + 1800.
        CooldownEnd = now + GetCooldownForRarity(inputs[0].def.rarity).TotalSeconds;
        // The saved state holds its own list of the inputs by now, which the cooldown's length is
        // read from after they are gone.
        Profile.Consume(inputs, CharacterSourcesAndSinks.ALCHEMIST);
        Profile.AddCharacterToInventory(output, CharacterSourcesAndSinks.ALCHEMIST, ignore_limit: true);
        return output;
    }

    /// <summary>
    /// Only kinds met by the furthest dimension reached can come out. With dimension 2, a kind
    /// first met in 0, 1 or 2 qualifies, one from 3 does not, and a negative first_dimension rules
    /// a kind out.
    /// </summary>
    private static List<CharacterDef> GetCandidates(CharacterRarity rarity, int dimension) => [.. CharacterDefStore.GetOfRarity(rarity).Values.Where(kind =>
        !CharacterDataHelpers.IsDummy(kind.personality) && kind.first_dimension >= 0 && kind.first_dimension <= dimension
        && kind.tribe is not (CharacterTribe.NONE or CharacterTribe.ACCURSED))];

    public void CompleteRarify()
    {
        if (!IsActive()) return;
        // Read before the state is cleared, or there would be nothing left to tell.
        var output = State.rarifier_output;
        (State.rarifier_inputs, State.rarifier_output, State.rarifier_cooldown_end) = (null, null, -1);
        // Saved before the listeners run, so they find the machine already idle.
        Profile.SaveLocal();
        if (output != null) on_complete_rarification.Raise(output);
    }

    protected override void Complete() => CompleteRarify();
}
