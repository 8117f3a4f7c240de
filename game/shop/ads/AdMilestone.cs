using System.Globalization;
using Engine;

namespace Vostle;

/// <summary>A reward for so many videos after the milestone before it. What the two numbers mean depends on the effect.</summary>
public sealed record AdMilestone(int id, int num_ads_required, AdMilestoneEffectID effect_id, float param_0, float param_1)
{
    /// <summary>The rarity of the monsters that a boost is for.</summary>
    public CharacterRarity Rarity => (CharacterRarity)param_0;

    private CharacterDef Dummy => CharacterDefStore.Get((CharacterPersonality)MathF.Round(param_0));

    private int NumDummies => Math.Max(1, (int)MathF.Round(param_1));

    /// <summary>Pays gems and dummies. A boost isn't paid: it lasts, and whoever fights asks for it.</summary>
    public void Payout()
    {
        var profile = VostleUtil.GetProfile();
        if (effect_id == AdMilestoneEffectID.GEMS) profile.AddGems((long)param_0, SourcesAndSinks.AD_MILESTONE);
        if (effect_id != AdMilestoneEffectID.DUMMY) return;
        for (int i = 0; i < NumDummies; i++)
            profile.AddCharacterToInventory(profile.CreateCharacter(Dummy, true, 1, null), CharacterSourcesAndSinks.AD_MILESTONE, ignore_limit: true);
    }

    public string GetLocalizedDescription()
    {
        (object first, object second) = effect_id switch
        {
            AdMilestoneEffectID.RARITY_ATK => (Rarity, Percent(param_1 - 1)),
            AdMilestoneEffectID.RARITY_RESIST => (Rarity, Percent(param_1)),
            AdMilestoneEffectID.DUMMY => ((object)$"{CharacterDataHelpers.GetLocalizedString(Dummy.personality)} ({Dummy.rarity})", (object)NumDummies),
            _ => ((long)param_0, ""),
        };
        string text = Texts.Get("MILESTONE_EFFECT_" + effect_id, ("param_0", first), ("param_1", second));
        return text == "" ? effect_id.ToString() : text;
    }

    private static string Percent(float share) => (share * 100).ToString("N1", CultureInfo.InvariantCulture) + "%";
}
