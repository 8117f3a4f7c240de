/*
 * Opens the altar's screen in four situations and checks its pixels and texts: a tribute that can
 * be paid, one under way, a late one, and none left to pay. The benches share AltarBench.Open,
 * which sets up the buildings, the last claimed tribute and the monsters in the bag. Where the
 * card fades in, they wait for its full alpha before they check it.
 */
using Engine;

namespace Vostle;

/// <summary>The next tribute can be paid at once.</summary>
public sealed class AltarBench : ScreenBench
{
    public override void Open()
    {
        // Ids start at 0, so -1 means that none is claimed and tribute 0 comes next.
        Open(altar: 1, last_claimed: -1, CharacterPersonality.EAGLE, CharacterPersonality.TOAD);
        Until("it is shown", static () => Card?.Get<Group>()!.Alpha >= 1);
        CheckPixels();
        CheckTexts();
        Step("browse", static () => Objects.Find<AltarView>()!.next_arrow.Press());
        // Both conditions count: the text shows that the new card is there, and the count that no
        // other card is left beside it.
        Until("the next one waits for it", static () => Card!.complete_label.Text == "Requires Tribute 1" && Objects.FindAll<Tribute>().Count == 1);
        CheckTexts();
    }

    /// <summary>
    /// While there are several cards, the last one found counts.
    /// </summary>
    internal static Tribute? Card => Objects.FindAll<Tribute>().LastOrDefault();

    internal static AltarImpl Altar => VostleUtil.GetBuildingHost()!.GetImpl<AltarImpl>(BuildingID.ALTAR)!;

    /// <summary>
    /// The monsters in the bag decide which members of the next tribute, last_claimed + 1, can be
    /// met.
    /// </summary>
    internal static void Open(int altar, int last_claimed, params CharacterPersonality[] bag)
    {
        BuildingsBench.Open(static work_area => work_area.GoToAltar(),
            [(BuildingID.MERCHANT, 4), (BuildingID.BARRACKS, 6), (BuildingID.APOTHECARY, 3), (BuildingID.ALTAR, altar)]);
        var profile = VostleUtil.GetProfile();
        profile.data.last_tribute_claimed = last_claimed;
        foreach (var kind in bag)
            profile.AddCharacterToInventory(profile.CreateCharacter(CharacterDefStore.Get(kind), true, 5, null), CharacterSourcesAndSinks.STARTER, true);
    }
}

/// <summary>The monsters are given; now it takes its time.</summary>
public sealed class AltarWaitingBench : ScreenBench
{
    public override void Open()
    {
        AltarBench.Open(altar: 1, last_claimed: -1);
        // Set directly, without BeginTribute, so no monsters have to be given. For a droprate of 0
        // the duration is 900 seconds, and 495 of them are 55% of the way.
        VostleUtil.GetProfile().data.tribute_start_time = QVTime.instance.NowSecs - 495;
        Until("it is shown", static () => AltarBench.Card?.Get<Group>()!.Alpha >= 1);
        CheckPixels();
        CheckTexts();
        Check("the given ones are half gone", static () =>
            Objects.FindAll<TributeMemberListItem>().All(static one => one.monster.Color.A is > 0.5f and < 0.8f));
        // AltarImpl counts as online only while this time is above 0.
        Step("nobody knows the time", static () => QVTime.instance.NetworkNowSecs = -1);
        Check("it says so", static () => AltarBench.Card!.progress_bar_label.Text == "(OFFLINE)");
    }
}

/// <summary>Eight members: some are there, dummies stand in for others, and some are missing.</summary>
public sealed class AltarLateBench : ScreenBench
{
    public override void Open()
    {
        // After 76 the altar asks for tribute 77, as long as its level opens that many.
        AltarBench.Open(altar: 10, last_claimed: 76, CharacterPersonality.DWARF, CharacterPersonality.RED_WYVERN, CharacterPersonality.DEMON_VIPER);
        CheckPixels();
        CheckTexts();
    }
}

/// <summary>All open tributes are claimed: more levels open more.</summary>
public sealed class AltarDoneBench : ScreenBench
{
    public override void Open()
    {
        // If level 1 opens ten tributes, GetCurrentTribute takes the smaller of 10 and 9, so the
        // last claimed one stays on show.
        AltarBench.Open(altar: 1, last_claimed: 9);
        CheckPixels();
        CheckTexts();
    }
}
