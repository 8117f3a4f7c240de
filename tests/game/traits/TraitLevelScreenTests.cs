/*
 * Plays the levelling of a trait through the real screens: a monster's info scene shows a row for
 * each trait, the row's button opens an inventory of monsters that may be given up, and confirming
 * there takes them and raises the level. Each test first brings the player home, then catches the
 * monsters, and opens the info scene last. Presses are followed by a short run of the host, so
 * that scenes and labels have caught up before they are read.
 */
using Engine;
using Vostle;

namespace Tests;

/// <summary>Traits grow by monsters that are given up for them.</summary>
public sealed class TraitLevelScreenTests : GameFixture
{
    private static CharacterInstance CatchSneaky(CharacterPersonality kind, int trait_level)
    {
        var monster = Catch(kind, 1, TraitID.SNEAKY);
        // The level is written straight into the first trait, which the tests take to be the
        // SNEAKY just asked for.
        monster.traits[0].level = trait_level;
        return monster;
    }

    private void Press(QVButton button)
    {
        button.Press();
        host.Run(0.2f);
    }

    private void Show(CharacterInstance monster)
    {
        Uncover();
        Scene.work_area.GoToCharacterInfoScene(monster, PartyID.NONE, () => Scene.work_area.GoToPartyScene());
        host.Run(0.2f);
    }

    /// <summary>
    /// Looked up afresh on each use, as scenes come and go. Single also fails the test if the trait
    /// is listed twice.
    /// </summary>
    private static TraitListItem Row => Objects.FindAll<TraitListItem>().Single(row => row.trait!.trait_id == TraitID.SNEAKY);

    private static IEnumerable<CharacterInventoryListItem> Offered => Objects.FindAll<CharacterInventoryListItem>();

    [Fact]
    public void A_second_tap_doesnt_pay_again()
    {
        PlayAtHome();
        var pupil = CatchSneaky(CharacterPersonality.OCTOPUS, 2);
        CharacterInstance[] spare = [Catch(CharacterPersonality.RAT), Catch(CharacterPersonality.RAT), Catch(CharacterPersonality.RAT)];
        Show(pupil);
        Press(Row.level_button);
        var confirm = Objects.Find<Inventory>()!.confirm_button;
        for (int i = 0; i < spare.Length; i++)
        {
            // Read before the tap: level 2 costs two monsters, so the button is shut with none or
            // one picked and open once two are. The third tap is one too many.
            Assert.Equal(i == 2, confirm.Interactable);
            Press(Offered.Single(tile => tile.GetCharacterInstance() == spare[i]).button);
        }
        // No frame runs between the two presses, so the second arrives before the screen could
        // have closed.
        confirm.Press();
        confirm.Press();
        host.Run(0.2f);
        Assert.Equal(3, pupil.traits[0].level);
        // The first two picks are gone and the third is still owned, so the surplus tap chose
        // nothing and the second press took nothing.
        Assert.Equal([spare[2]], Profile.data.character_inventory.Intersect(spare));
        Assert.Equal("LVL 3 (C)", Row.level_label.Text);
    }

    [Theory]
    [InlineData(2, "Costs 2 spare\nmonsters")]
    [InlineData(3, "Costs a spare\nmonster\nwith this trait")]
    [InlineData(5, "Costs a spare\nRARE monster")]
    [InlineData(9, "Costs a spare\nRARE monster\nfrom LVL 30")]
    [InlineData(17, "Costs 2 spare\nLEGENDARY monsters")]
    [InlineData(20, null)]
    public void Who_lacks_the_monsters_is_told_what_the_level_costs(int level, string? told)
    {
        PlayAtHome();
        // Monsters the player starts with could pay the price, so those that can be spared go
        // first.
        Profile.data.character_inventory.RemoveAll(monster => Profile.CanSpare(monster));
        Show(CatchSneaky(CharacterPersonality.OCTOPUS, level));
        Press(Row.level_button);
        Assert.Equal(told, Objects.Find<FloatyText>()?.text.Text);
        // The level is unchanged and no inventory has opened. At level 20 there is no text either,
        // as nothing is left to buy.
        Assert.Equal((level, 0), (Row.trait!.level, Offered.Count()));
    }

    /// <summary>What the button asks for, and how many of the monsters at hand the next screen offers.</summary>
    [Theory]
    [InlineData(1, "1", null, 4)]
    [InlineData(3, "1", "+", 1)]
    [InlineData(5, "1", null, 2)]
    [InlineData(9, "1", "30+", 1)]
    [InlineData(19, "1", null, 0)]
    [InlineData(20, "MAX", null, 0)]
    public void The_next_level_has_its_price(int level, string quantity, string? more, int offered)
    {
        PlayAtHome();
        Profile.data.character_inventory.RemoveAll(monster => Profile.CanSpare(monster));
        var pupil = CatchSneaky(CharacterPersonality.OCTOPUS, level);
        // Four monsters are at hand besides the pupil. Level 1 accepts all four, level 3 the one
        // rat with the trait, level 5 the two octopuses, and level 9 the octopus of level 30. The
        // pupil has the trait as well but is not counted.
        CatchSneaky(CharacterPersonality.RAT, 1);
        Catch(CharacterPersonality.RAT);
        Catch(CharacterPersonality.OCTOPUS);
        Catch(CharacterPersonality.OCTOPUS).SetLevel(30);
        Show(pupil);
        var button = Row.level_button.Get<TraitLevelButton>()!;
        Assert.Equal((quantity, more), (button.quantity_text.Text, button.row_1.Active ? button.secondary_text.Text : null));
        Assert.Equal(offered > 0, Row.level_button.Interactable);
        if (offered == 0) return;
        Press(Row.level_button);
        Assert.Equal(offered, Offered.Count());
    }
}
