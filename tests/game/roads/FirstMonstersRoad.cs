/*
 * Takes a new team through its first capture, a full party, a swap from the bag, and a trait
 * learned and raised to level two. The four steps share one running game: the capture gives the
 * fourth member, the cards met at home fill the fifth place and stock the bag, and the bag then
 * supplies the monsters that join and teach. Everything goes through the buttons a player has,
 * except that the monsters met at home are created directly.
 */
using Engine;
using Vostle;

namespace Tests;

/// <summary>Who is captured, joins, learns and grows.</summary>
public sealed class FirstMonstersRoad : Road
{
    private static RerollableDropItem? Card => Objects.Find<RerollableDropItem>();

    private static Inventory Collection => Objects.Find<Inventory>()!;

    private static CharacterInfo Page => Objects.Find<CharacterInfo>()!;

    private static TraitListItem NewestTrait => Objects.FindAll<TraitListItem>().Last();

    /// <summary>
    /// Built anew on each use, so it follows the team as it changes.
    /// </summary>
    private static List<PartyMembersListItem> Columns => [.. Objects.FindAll<PartyMembersListItem>()];

    /// <summary>
    /// Holds ids, not monsters, and changes as soon as a card is kept, before the new member stands
    /// on the field.
    /// </summary>
    private static List<long> Team => Profile.GetParty(0).members;

    [Fact]
    public void From_the_first_capture_to_a_trait_of_the_second_level()
    {
        Reach("it begins", () => HasParty && !HasLoadingPicture, 10);
        Press(Scene.fast_travel_ui.first_map_button);
        CaptureTheFirst();
        ComeHome();
        JoinByButton(MeetOthers()[0]);
        // The last column must show a monster without traits, since learning is expected to leave
        // it with FOCUS alone.
        LearnAndLevel(Columns[^1]);
    }

    /// <summary>The game holds its breath for it. It joins the team, but waits for the others at home.</summary>
    private void CaptureTheFirst()
    {
        Reach("a capture", () => Card != null, 120);
        host.Run(1);
        Station("its card");
        // The game's clock stands still while the first card is open and runs at 1 again once it
        // is kept.
        Assert.Equal(0, Clock.Scale);
        // Taken from the card before the press that closes it.
        var caught = Card!.synced_character;
        Press(Card.keep_button, 1);
        Station("kept");
        // Three members become four in the list at once, while the party on the road still lacks
        // the new body. ComeHome waits for all four.
        Assert.Equal((1, 4, caught.id), (Clock.Scale, Team.Count, Team[^1]));
        Assert.DoesNotContain(Scene.GetPlayerParty()!.members, body => body.instance == caught);
        Listen();
    }

    private void ComeHome()
    {
        Press(Objects.Find<FastTravelUI>()!.home_button);
        Reach("together at home", () => HasParty && Map.idx.IsHome() && Scene.GetPlayerParty()!.members.Count == 4, 20);
    }

    /// <summary>The team is full with the first of them; the others stay in the bag.</summary>
    private List<CharacterInstance> MeetOthers()
    {
        foreach (var kind in (CharacterPersonality[])[CharacterPersonality.EAGLE, CharacterPersonality.ELEPHANT, CharacterPersonality.RAT, CharacterPersonality.TOAD])
        {
            var monster = Profile.CreateCharacter(CharacterDefStore.Get(kind), is_clean: true, 1, null);
            // Each of them carries the trait, so whichever tile is chosen later can teach it.
            monster.traits.Add(new(TraitDefStore.Get(TraitID.FOCUS), 1));
            Profile.AddCharacterToRerollInventory(monster, CharacterSourcesAndSinks.DROP, true);
            host.Run(0.7f);
            Station($"the card of {kind}");
            Press(Card!.keep_button, 1);
            Listen();
        }
        // One of the four takes the fifth place and three stay in the bag. One of those joins
        // later, and learning and levelling each need another to give.
        Assert.Equal(5, Team.Count);
        return Profile.data.character_inventory.FindAll(static monster => !Team.Contains(monster.id));
    }

    private void JoinByButton(CharacterInstance monster)
    {
        Press(Objects.Find<MainNav>()!.inventory_button);
        Station("the bag");
        // Only cells that are shown have a tile; First throws if the monster is not among them.
        Press(Collection.grid.Shown.Values.Select(static cell => cell.Get<CharacterInventoryListItem>()).First(tile => tile?.GetCharacterInstance() == monster)!.button);
        Station("its page");
        Press(Page.equip_button.Get<QVButton>()!);
        Station("which place");
        // Takes the first place offered. The team is full, so whoever stands there makes room.
        Press(Objects.Find<PartySlotSelector>()!.selector_list_container.GetInChildren<QVButton>()!);
        Reach("in the team", () => HasParty && Columns.Exists(column => column.character == monster), 5);
        Assert.Contains(monster.id, Team);
    }

    private void LearnAndLevel(PartyMembersListItem column)
    {
        var learner = column.character;
        Press(column.item_button);
        Press(Objects.Find<FillableEmptyTraitListItem>()!.learn_button);
        Station("from whom");
        Assert.Equal(ButtonColor.GOLD, Objects.Find<MainNav>()!.party_button.Get<RaisedFace>()!.Color);
        var teacher = ChooseFirst();
        Station("which trait");
        Press(Objects.FindName("choose_button")!.Get<QVButton>()!);
        Station("learned");
        Assert.Equal([TraitID.FOCUS], learner.traits.Select(static trait => trait.trait_id));
        // Teaching costs the teacher: it leaves the inventory.
        Assert.DoesNotContain(teacher, Profile.data.character_inventory);

        Press(NewestTrait.level_button.Get<QVButton>()!);
        ChooseFirst();
        Station("the price");
        Press(Collection.confirm_button);
        Station("levelled");
        Assert.Equal(2, learner.traits[0].level);
    }

    /// <summary>
    /// Reads the monster before the press, since the tile may change or vanish with it.
    /// </summary>
    private CharacterInstance ChooseFirst()
    {
        var tile = Collection.grid.Shown[0].Get<CharacterInventoryListItem>()!;
        var monster = tile.GetCharacterInstance();
        Press(tile.button);
        return monster;
    }
}
