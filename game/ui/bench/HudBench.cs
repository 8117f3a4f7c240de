/*
 * Opens the game with very large numbers in the profile, waits until the bag's meter says that it
 * is full, and then checks pixels and texts. Fill is the callback of BenchPage.OpenGame, which
 * runs it a frame after the scene has begun, when MainNav can be found.
 */
using Engine;

namespace Vostle;

/// <summary>The play screen with its largest numbers, a full bag and something new behind every button.</summary>
public sealed class HudBench : ScreenBench
{
    public override void Open()
    {
        BenchPage.OpenGame(Fill);
        var data = VostleUtil.GetProfile().data;
        data.furthest_map_reached_idx = data.mono_furthest_map_reached_idx = new(3, 98, WorldID.REGULAR);
        data.furthest_outpost_reached_idx = new(3, 95, WorldID.REGULAR);
        Until("the bag is full", static () => Objects.Find<MainNav>()?.inventory_fill_meter.Text.Contains("FULL") == true);
        CheckPixels();
        CheckTexts();
    }

    private static void Fill()
    {
        var profile = VostleUtil.GetProfile();
        (profile.data.gold, profile.data.gems, profile.data.tickets) = (99_999_999, 1_234_567, 12_345);
        var toad = CharacterDefStore.Get(CharacterPersonality.TOAD);
        // Ends only because each monster added raises the count; a bag that is already full gets
        // none.
        while (profile.GetTotalNumCharactersInBag() < profile.GetMaxNumCharacters())
            profile.AddCharacterToInventory(profile.CreateCharacter(toad, true, 1, null), CharacterSourcesAndSinks.STARTER, true);
        var nav = Objects.Find<MainNav>()!;
        // Dots that are switched off are wanted too, hence activeOnly: false.
        foreach (var dot in nav.Owner.GetAllInChildren<RedDotIndicator>(activeOnly: false)) dot.SetActive(true, false);
    }
}
