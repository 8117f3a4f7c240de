/*
 * Tests the slip of paper that tells a returning player what the team has done meanwhile. LookAway
 * lets time pass without a move of the pointer and demands that no slip is there at the end. The
 * next move counts as the return, and Reach then waits for IsRead. The three tests cover a return
 * in the midst of fights, one that leads straight to the shop, and one at home with a card still
 * waiting.
 */
using System.Numerics;
using Engine;
using Vostle;

namespace Tests;

/// <summary>The window stays open while its owner does something else.</summary>
public sealed class MeanwhileRoad : Road
{
    private static Meanwhile Slip => Objects.Find<Meanwhile>()!;

    /// <summary>
    /// Alpha has to be exactly 1, so a slip that is still fading doesn't count.
    /// </summary>
    private static bool IsRead => Slip.paper is { Alpha: 1, Owner.Active: true };

    private static Vector2 Place => Ui.Centre(Slip.time_text.Owner);

    /// <summary>
    /// A row is switched off as a whole, through the parent of its label.
    /// </summary>
    private static bool Has(Label line) => line.Owner.Parent!.Active;

    private void LookAway(float seconds)
    {
        host.Run(seconds, 1 / 30f);
        Assert.False(Slip.paper.Owner.Active);
    }

    [Fact]
    public void Who_comes_back_reads_what_the_team_has_done()
    {
        Play();
        foreach (var one in Scene.GetPlayerParty()!.instance_members) one.SetLevel(60);
        host.MovePointer(new(200, 300));
        host.Run(2);
        var (gold, best, monsters) = (Profile.data.gold, Profile.data.furthest_map_reached_idx, Profile.data.character_inventory.Count);
        LookAway(400);

        // On its way to another window.
        host.MovePointer(new(210, 300));
        host.Run(0.1f);
        host.MovePointer(new(220, 300));
        Reach("back", static () => IsRead, 20);
        // 400 seconds are 6.67 minutes, and the slip rounds down to 6.
        Assert.Equal(("Last 6 minutes", $"+{NumberAbbreviator.Suffix(Profile.data.gold - gold, 3)}"), (Slip.time_text.Text, Slip.gold_text.Text));
        Assert.StartsWith($"{best} > ", Slip.maps_text.Text);
        Assert.Equal($"Map {Profile.data.furthest_outpost_reached_idx}", Slip.outpost_text.Text);
        Assert.Equal(Profile.data.character_inventory.Count > monsters, Slip.joined_row.Active);
        host.Run(30);
        Slip.NoteVictory(CharacterPersonality.CYCLOPS);
        LookAway(200);

        host.MovePointer(new(200, 300));
        Reach("back for good", static () => IsRead, 20);
        Assert.Equal("Cyclops fell", Slip.boss_text.Text);
        // The count has gone on since the first absence: 400 + 30 + 200 = 630 seconds, or 10.5
        // minutes. Had the short glance in between ended it, the slip would speak of 3 minutes.
        Assert.Equal("Last 10 minutes", Slip.time_text.Text);
        host.Run(2);
        long taps = Profile.data.total_num_taps;
        host.Tap(Place);
        Reach("put away by a tap that the fight gets, too", static () => !Slip.paper.Owner.Active, 1);
        Assert.Equal(taps + 1, Profile.data.total_num_taps);
        // 100 seconds away are too few for a slip, while 200 are enough above.
        LookAway(100);
        host.MovePointer(new(210, 300));
        LookAway(2);
    }

    [Fact]
    public void Whoever_goes_to_the_shop_first_reads_it_afterwards()
    {
        PlayAtHome();
        host.MovePointer(new(200, 300));
        LookAway(200);
        Catch(CharacterPersonality.GRIFFIN);
        host.MovePointer(new(210, 300));
        host.Run(0.1f);
        // Opened a moment after the return, before the slip can be read. It has to hold back for
        // the 20 seconds in the shop and to come once that is closed.
        Scene.shop_overlay_launcher.Launch("", "");
        host.Run(20);
        Assert.False(IsRead);
        Objects.Find<ShopCanvas>()!.Close(use_ripple: false);
        Reach("after the shop", static () => IsRead, 5);
    }

    [Fact]
    public void At_home_it_waits_for_cards_and_is_silent_when_nothing_has_happened()
    {
        PlayAtHome();
        host.MovePointer(new(200, 300));
        host.Run(2);
        LookAway(200);
        host.MovePointer(new(210, 300));
        LookAway(2);

        LookAway(200);
        Catch(CharacterPersonality.GRIFFIN);
        Profile.AddCharacterToRerollInventory(Profile.CreateCharacter(CharacterDefStore.Get(CharacterPersonality.PHOENIX), true, 1, null), CharacterSourcesAndSinks.DROP, true);
        host.Run(1);
        host.MovePointer(new(200, 300));
        host.Run(1);
        // The phoenix still waits as a card, and the slip stays invisible until it is kept.
        Assert.Equal(0, Slip.paper.Alpha);
        host.Tap(Objects.Find<RerollableDropItem>()!.keep_button.Owner);
        Reach("home", static () => IsRead, 20);
        // Only rows with news are shown: monsters have joined, but there is neither gold nor a new
        // map to tell of.
        Assert.Equal((true, false, false), (Slip.joined_row.Active, Has(Slip.gold_text), Has(Slip.maps_text)));
        Reach("gone by itself", static () => !Slip.paper.Owner.Active, 12);
    }
}
