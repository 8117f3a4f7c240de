using Engine;

namespace Vostle;

/// <summary>Every kind of monster that can be met, tribe by tribe.</summary>
public sealed class MonstersGuide : GuidePage
{
    public Label description;
    public Label owned_text;
    public MonstersGuideTribeListing monster_listing;
    public CharacterTribe? shown_tribe;

    private List<CharacterTribe> tribes = [];

    private static CharacterAlliance EventAlliance =>
        Enum.TryParse(VostleUtil.GetAetherEventHost()?.GetCurrentWorldID().ToString(), out CharacterAlliance alliance) ? alliance : CharacterAlliance.NONE;

    protected override void Started()
    {
        FillIn(description);
        tribes = [CharacterTribe.BEAST, CharacterTribe.HUMAN, CharacterTribe.DEMON, CharacterTribe.UNDEAD];
        if (VostleUtil.GetAccursedEventHost()?.IsAccursedEventRunning() == true) tribes.Add(CharacterTribe.ACCURSED);
        AddTabs(tribes.Select(CharacterDataHelpers.GetLocalizedString), i =>
        {
            shown_tribe = tribes[i];
            Sync();
        });
    }

    /// <summary>Somebody may have come or gone since the book was last open.</summary>
    public void Sync()
    {
        if (shown_tribe is not { } tribe) return;
        var kinds = GetKinds(tribe).ToList();
        monster_listing.Init(kinds);
        var all = tribes.SelectMany(GetKinds).ToList();
        owned_text.Text = $"{CountKnown(kinds)} of {kinds.Count} have joined you, {CountKnown(all)} of {all.Count} in all. Ticks stay.";
    }

    private static int CountKnown(List<CharacterDef> kinds) => kinds.Count(VostleUtil.GetProfile().HasKnown);

    /// <summary>From common to rare. Guests from another world are listed while that is open.</summary>
    public static IEnumerable<CharacterDef> GetKinds(CharacterTribe tribe)
    {
        var guests = EventAlliance;
        return CharacterDefStore.GetAll().Values
            .Where(kind => kind.tribe == tribe && !kind.is_boss && (kind.first_dimension >= 0 || guests != CharacterAlliance.NONE && kind.alliance == guests))
            .OrderBy(static kind => (int)kind.rarity * 5 + kind.first_dimension);
    }
}

public sealed class MonstersGuideTribeListing : GuideListing<CharacterDef>
{
    protected override void Fill(SceneObject row, CharacterDef entry) => row.Get<MonstersGuideListItem>()!.Init(entry, VostleUtil.GetProfile().HasKnown(entry));
}
