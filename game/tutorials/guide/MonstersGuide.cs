/*
 * Lists monsters under one tab per tribe. Started decides the tribes once, and each change of tab
 * runs GetKinds anew and hands the result to the listing, which fills one row per kind. The two
 * event hosts are optional; without them there are neither guests nor an accursed tab.
 */
using Engine;

namespace Vostle;

/// <summary>The page of all monsters that can be met, tribe by tribe.</summary>
public sealed class MonstersGuide : GuidePage
{
    public Label description;
    public MonstersGuideTribeListing monster_listing;
    public AetherEventHost? aether_host;
    public AccursedEventHost? accursed_host;

    /// <summary>
    /// The world's id is matched by name to an alliance. Without a host the text is null, parsing
    /// fails and the result is NONE.
    /// </summary>
    private CharacterAlliance EventAlliance =>
        Enum.TryParse(aether_host?.GetCurrentWorldID().ToString(), out CharacterAlliance alliance) ? alliance : CharacterAlliance.NONE;

    protected override void Started()
    {
        FillIn(description);
        List<CharacterTribe> tribes = [CharacterTribe.BEAST, CharacterTribe.HUMAN, CharacterTribe.DEMON, CharacterTribe.UNDEAD];
        if (accursed_host?.IsAccursedEventRunning() == true) tribes.Add(CharacterTribe.ACCURSED);
        AddTabs(tribes.Select(CharacterDataHelpers.GetLocalizedString), i => monster_listing.Init(GetKinds(tribes[i])));
    }

    /// <summary>A tribe's kinds from common to rare. Guests from another world are listed while its portal is open.</summary>
    private IEnumerable<CharacterDef> GetKinds(CharacterTribe tribe)
    {
        var guests = EventAlliance;
        // A negative first_dimension keeps a kind out unless it is a guest. In the sort, rarity 1
        // in dimension 0 gives 5 and follows rarity 0 in dimension 4, which gives 4; a
        // first_dimension of 5 or more would mix the rarities.
        return CharacterDefStore.GetAll().Values
            .Where(kind => kind.tribe == tribe && !kind.is_boss && (kind.first_dimension >= 0 || guests != CharacterAlliance.NONE && kind.alliance == guests))
            .OrderBy(static kind => (int)kind.rarity * 5 + kind.first_dimension);
    }
}

public sealed class MonstersGuideTribeListing : GuideListing<CharacterDef>
{
    protected override void Fill(SceneObject row, CharacterDef entry) => row.Get<MonstersGuideListItem>()!.Init(entry);
}
