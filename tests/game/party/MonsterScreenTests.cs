using System.Numerics;
using Engine;
using Vostle;

namespace Tests;

public sealed class MonsterScreenTests : GameFixture
{
    private static CharacterInfo Screen => Objects.Find<CharacterInfo>()!;

    private static WorkArea WorkArea => Scene.work_area;

    private void Begin()
    {
        PlayAtHome();
        Uncover();
        Profile.AddGems(1000 - Profile.data.gems, SourcesAndSinks.NONE);
    }

    private void Show(CharacterInstance monster)
    {
        WorkArea.GoToCharacterInfoScene(monster, PartyID.NONE, () => WorkArea.GoToPartyScene());
        host.Run(0.2f);
    }

    private void Press(QVButton button)
    {
        button.Press();
        host.Run(0.2f);
    }

    private void Choose(CharacterInstance monster) =>
        Press(Objects.FindAll<CharacterInventoryListItem>().Single(tile => tile.GetCharacterInstance() == monster).button);

    [Fact]
    public void A_notch_or_a_gentle_push_of_the_wheel_turns_the_page_of_numbers()
    {
        Begin();
        Show(Catch());
        void Turn(float notches, int page)
        {
            host.Wheel(Ui.Centre(Screen.stats.Owner), notches);
            host.Run(1.5f);
            Assert.Equal((page, page == 0), (Screen.stats.current_page_idx, Screen.stats.view.NormalizedPosition.X < 0.5f));
        }

        Turn(-1, page: 1);
        Turn(-1, page: 1);
        Turn(0.1f, page: 0);
    }

    [Fact]
    public void Forgetting_costs_gems_once_and_less_for_all_together()
    {
        Begin();
        var octopus = Catch(CharacterPersonality.OCTOPUS, 1, TraitID.SNEAKY, TraitID.HEALING_AURA, TraitID.FOCUS);
        Show(octopus);
        Press(Screen.unlearn_button);
        var row = Objects.FindAll<TraitListItem>().Single(static row => row.trait!.trait_id == TraitID.HEALING_AURA);
        for (int i = 0; i < 3; i++) row.choose_button.Press();
        host.Run(0.2f);
        Assert.Equal((2, 975), (octopus.traits.Count, Profile.data.gems));
        Assert.Same(octopus, Screen.character);

        octopus.traits.Add(new(TraitDefStore.Get(TraitID.STEELY), 1));
        Press(Screen.unlearn_button);
        Assert.Equal("57", Objects.Find<TraitListScene>()!.bulk_unlearn_price_text.Text);
        Press(Objects.Find<TraitListScene>()!.bulk_unlearn_button);
        Assert.Equal((0, 918), (octopus.traits.Count, Profile.data.gems));
    }

    [Fact]
    public void A_monster_learns_from_another_one_that_is_used_up()
    {
        Begin();
        CharacterInstance pupil = Catch(CharacterPersonality.OCTOPUS), donor = Catch(CharacterPersonality.RAT, 1, TraitID.SNEAKY, TraitID.FOCUS);
        Show(pupil);
        Assert.Equal(2, Objects.FindAll<FillableEmptyTraitListItem>().Count);
        Press(Objects.Find<FillableEmptyTraitListItem>()!.learn_button);
        Press(Objects.Find<Inventory>()!.back_button);
        Assert.NotNull(Objects.Find<PartyMembersList>());
        Show(pupil);
        Press(Objects.Find<FillableEmptyTraitListItem>()!.learn_button);
        Choose(donor);
        Assert.Same(donor, Objects.Find<TraitListItem>()!.character);
        Press(Objects.Find<TraitListScene>()!.back_button);
        Choose(donor);
        Press(Objects.FindAll<TraitListItem>().Single(static row => row.trait!.trait_id == TraitID.FOCUS).choose_button);
        Assert.Equal([TraitID.FOCUS], pupil.traits.Select(static trait => trait.trait_id));
        Assert.DoesNotContain(donor, Profile.data.character_inventory);
        Assert.Single(Objects.FindAll<FillableEmptyTraitListItem>());
    }

    [Fact]
    public void A_tenth_level_is_paid_with_monsters()
    {
        Begin();
        CharacterInstance strong = Catch(CharacterPersonality.RAT), a = Catch(CharacterPersonality.TOAD), b = Catch(CharacterPersonality.TOAD);
        strong.SetLevel(9);
        Show(strong);
        Press(Screen.level_button.Get<QVButton>()!);
        Choose(a);
        Press(Objects.Find<Inventory>()!.confirm_button);
        Assert.Equal(10, strong.level);
        Assert.DoesNotContain(a, Profile.data.character_inventory);
        Assert.Contains(b, Profile.data.character_inventory);
        Assert.Equal("LVL 10", Screen.headshot.level_text.Text);
        Assert.True(Tweens.IsAnimating(Screen.level_feast.flash));

        // The screen is a new one, and yet it tells what the level has brought.
        string counting = Screen.stats.vit_text.Text;
        host.Run(1);
        Assert.NotEqual(counting, Screen.stats.vit_text.Text);
        AssertShown(strong);
        Assert.Null(Objects.Find<CharacterInfo>()!.Owner.Child("rays"));
    }

    [Fact]
    public void A_lock_stays_until_it_is_opened()
    {
        Begin();
        var monster = Catch();
        Show(monster);
        // Nothing else is left to be saved.
        host.Run(3);
        Press(Screen.lock_button);
        Assert.Equal((true, "UNLOCK"), (monster.is_locked, Screen.lock_text.Text));
        host.Run(3);
        StartAgain(hours: 1);
        Play();
        monster = Profile.GetCharacterInstance(monster.id)!;
        Show(monster);
        Assert.Equal((true, "UNLOCK"), (monster.is_locked, Screen.lock_text.Text));
        Press(Screen.lock_button);
        Assert.Equal((false, "LOCK"), (monster.is_locked, Screen.lock_text.Text));
    }

    [Fact]
    public void What_a_trait_does_grows_with_its_owner()
    {
        Begin();
        Profile.data.gold = 1000;
        Show(Catch(CharacterPersonality.TOAD));
        string weak = Screen.ability_item!.description.Text;
        Press(Screen.level_button.Get<QVButton>()!);
        Assert.NotEqual(weak, Screen.ability_item.description.Text);
        host.Run(1);
        AssertShown(Screen.character);
    }

    private static void AssertShown(CharacterInstance monster) =>
        Assert.Equal([$"VIT \n{Short(monster.max_hp)}", $"STR \n{Short(monster.str)}", $"INT \n{Short(monster.@int)}", $"LVL {monster.level}"],
            new[] { Screen.stats.vit_text, Screen.stats.str_text, Screen.stats.int_text, Screen.headshot.level_text }.Select(static label => label.Text));

    private static string Short(long number) => NumberAbbreviator.Suffix(number, 2);

    [Fact]
    public void Three_traits_of_two_lines_are_seen_whole()
    {
        Begin();
        Show(Catch(CharacterPersonality.WIZARD, 1, TraitID.SILENCE, TraitID.FOCUS));
        var rows = Objects.FindAll<TraitListItem>();
        Assert.Equal(3, rows.Count);
        Assert.All(rows, static row => Assert.Equal(18, row.description.PreferredSize.Y));
        Assert.InRange(Screen.body_container.Get<Rectangle>()!.Height, 0, Screen.body_container.Parent!.Get<Rectangle>()!.Height);
    }

    [Fact]
    public void The_highest_level_runs_into_nothing()
    {
        Begin();
        var monster = Catch(CharacterPersonality.ANCIENT_ASTRONAUT, 4_888_889);
        monster.is_locked = true;
        Profile.GetParty(0).AddMember(monster.id, -1);
        foreach (var open in (Action[])[() => Show(monster), () => WorkArea.GoToPartyScene(), ChooseAny])
        {
            open();
            host.Run(1);
            var texts = Objects.FindAll<Label>().FindAll(static label => label.Text.Contains("4888889"));
            Assert.Single(texts);
            var level = AreaOf(texts[0]);
            Assert.DoesNotContain(Objects.FindAll<Graphic>(), other => other != texts[0] && other is not Image { Color.A: 0 } && IsCut(level, AreaOf(other)));
        }
    }

    private static void ChooseAny() => WorkArea.GoToInventoryScene([], "bag", [], 1, static _ => { }, null, static (_, _) => true, static _ => true);

    /// <summary>Whether something covers a part of the area. What holds all of it lies behind.</summary>
    private static bool IsCut((Vector2 Low, Vector2 High) area, (Vector2 Low, Vector2 High) other)
    {
        Vector2 low = Vector2.Max(area.Low, other.Low), high = Vector2.Min(area.High, other.High);
        return low.X < high.X && low.Y < high.Y && (low, high) != area;
    }

    private static (Vector2 Low, Vector2 High) AreaOf(Graphic x)
    {
        var place = x.Get<Rectangle>()!;
        Vector2 low = place.Corners[0], high = place.Corners[2], size = Vector2.Max(Vector2.One, place.Size);
        if (x is not Label text) return (low, high);
        var need = text.PreferredSize * (high - low) / size;
        float left = low.X + (high.X - low.X - need.X) * ((int)text.Align % 3) / 2;
        return (new(left, high.Y - need.Y), new(left + need.X, high.Y));
    }

    [Theory]
    [InlineData(4, new[] { 0, 1, 2, -1 })]
    [InlineData(0, new[] { -1, 1, 2 })]
    public void It_joins_a_party_at_an_empty_place_or_instead_of_a_member(int place, int[] expected)
    {
        Begin();
        var party = Profile.GetParty(0);
        List<long> before = [.. party.members];
        Assert.Equal(3, before.Count);
        var newcomer = Catch(CharacterPersonality.RAT);
        Show(newcomer);
        Press(Screen.equip_button.Get<QVButton>()!);
        var row = Objects.Find<PartySlotSelector>()!.selector_list_container.Children[0];
        Press(row.Children[row.Children.Count - 2 - place].Get<QVButton>()!);
        Assert.Equal(expected.Select(member => member < 0 ? newcomer.id : before[member]), party.members);
        Assert.Equal(5, Objects.Find<PartyMembersList>()!.list_container.Children.Count);
    }

    [Fact]
    public void Away_from_home_a_party_change_asks_for_the_way_back_first()
    {
        Begin();
        var member = Profile.GetCharacterInstance(Profile.GetParty(0).members[0])!;
        Scene.world_generator.TransitionToChunkIdx(new(0, 2, WorldID.REGULAR), 0, null, null, null);
        Assert.True(host.RunUntil(static () => Scene.world.GetCurrentChunk()?.idx.distance_idx == 2 && !Scene.world_generator.IsTransitioning(), 10));
        Show(member);
        var (button, text) = (Screen.replace_button.Get<QVButton>()!, Screen.replace_button.text);
        Press(button);
        Assert.Equal("GO HOME?", text.Text);
        host.Run(2.1f);
        Assert.Equal("Swap", text.Text);
        Press(button);
        Press(button);
        Assert.True(host.RunUntil(static () => Scene.world.GetCurrentChunk()!.idx.IsHome(), 10));
        Assert.Null(Objects.Find<Inventory>());

        Assert.True(host.RunUntil(() => Tweens.IsAnimating(button.Owner), 10));
        Assert.Equal(ButtonColor.GOLD, Screen.replace_button.face!.Color);
        Press(button);
        Assert.NotNull(Objects.Find<Inventory>());
    }

    [Theory]
    [InlineData(CharacterPersonality.RAT, false, true, true, 1)]
    [InlineData(CharacterPersonality.GRIFFIN, true, true, true, 1)]
    [InlineData(CharacterPersonality.LESSER_DUMMY_RARE, false, false, false, 2)]
    [InlineData(CharacterPersonality.GREATER_DUMMY_RARE, false, false, false, 1)]
    [InlineData(CharacterPersonality.ANCIENT_ASTRONAUT, true, true, true, 2)]
    public void Every_kind_is_offered_only_what_it_can_do(CharacterPersonality kind, bool fuses, bool levels, bool fights, int rows_besides_traits)
    {
        Begin();
        Show(Catch(kind));
        Assert.Equal((fuses, levels, fights), (Screen.fuse_button.Owner.Active, Screen.level_button.Owner.Active, Screen.equip_button.Owner.Active));
        Assert.Equal(rows_besides_traits, Screen.body_container.Children.Count - 1);
    }

    [Fact]
    public void A_fusion_that_needs_a_better_lab_says_so()
    {
        Begin();
        Show(Catch(CharacterPersonality.GRIFFIN));
        Press(Screen.fuse_button.Get<QVButton>()!);
        Assert.Equal(BuildingHelpers.GetLocalizedName(BuildingID.SECRET_LAB) + "\nLVL 1", Objects.Find<FloatyText>()!.Owner.GetInAll<Label>()!.Text);
    }

    [Theory]
    [InlineData(false, 0, "Catch another one\nof this kind first")]
    [InlineData(true, 0, "The other one is\nlocked or in a team")]
    [InlineData(true, 1, "Begin with the one\nthat has fused more")]
    public void A_fusion_without_a_partner_says_what_is_missing(bool has_twin, int fusion_level, string reason)
    {
        Begin();
        Build(BuildingID.SECRET_LAB, 1);
        if (has_twin)
        {
            var twin = Catch(CharacterPersonality.GRIFFIN);
            (twin.is_locked, twin.fusion_level) = (fusion_level == 0, fusion_level);
        }
        Show(Catch(CharacterPersonality.GRIFFIN));
        Press(Screen.fuse_button.Get<QVButton>()!);
        Assert.Equal(reason, Objects.Find<FloatyText>()!.Owner.GetInAll<Label>()!.Text);
    }
}
