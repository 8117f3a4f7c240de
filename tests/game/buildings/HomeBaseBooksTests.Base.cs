using Engine;
using Vostle;

namespace Tests;

/// <summary>Levels of buildings, and tributes.</summary>
public partial class HomeBaseBooksTests
{
    /// <summary>Chosen a while ago; much may have happened since.</summary>
    private readonly List<long> offering = [];

    private static AltarImpl Altar => Scene.building_host.GetImpl<AltarImpl>(BuildingID.ALTAR)!;

    /// <summary>With two fingers.</summary>
    [Deed]
    private Bill BuildOn()
    {
        if (Objects.Find<BuildingsScene>() == null) Scene.work_area.GoToBuildingsScene();
        var button = Util.Choose(Objects.Find<BuildingsScene>()!.items, random);
        int level = Profile.GetBuildingLevel(button.GetBuildingID());
        button.level_button.Press();
        button.level_button.Press();
        int levels = Profile.GetBuildingLevel(button.GetBuildingID()) - level;
        return levels == 0 ? Bill.Nothing : new(-Enumerable.Range(level, levels).Sum(i => BuildingHelpers.GetGoldLevelPrice(button.GetBuildingID(), i)));
    }

    [Deed(is_free: true)]
    private Bill ChooseOffering()
    {
        offering.Clear();
        foreach (var member in Altar.GetCurrentTribute().characters)
            if (Anybody(monster => monster.def.personality == member.personality && Profile.CanSpare(monster)) is { } monster) offering.Add(monster.id);
        return Bill.Nothing;
    }

    /// <summary>Either all of them become a tribute, or nobody goes.</summary>
    [Deed]
    private Bill PayTribute()
    {
        bool was_paying = Altar.IsPayingTribute();
        if (random.Next(2) == 0) ChooseOffering();
        Altar.BeginTribute([.. offering.Select(static id => Profile.GetCharacterInstance(id)).OfType<CharacterInstance>()]);
        return was_paying || !Altar.IsPayingTribute() ? Bill.Nothing : new() { Given = [.. offering] };
    }

    /// <summary>Each that was paid brings one bonus.</summary>
    [Deed(is_free: true)]
    private Bill ClaimTribute()
    {
        int expected = Data.last_tribute_claimed + (Altar.IsTributeReady() ? 1 : 0);
        Altar.ClaimTribute();
        Altar.ClaimTribute();
        Assert.Equal((expected, expected + 1), (Data.last_tribute_claimed, Altar.GetActiveEffects().Count));
        return Bill.Nothing;
    }
}
