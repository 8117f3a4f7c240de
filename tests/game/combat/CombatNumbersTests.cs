/*
 * Tests the numbers that rise from a body when something happens to it, and the health bar with
 * its icons beside them. Hit and Number build the data; SpawnText turns it into a view in
 * damage_views, where the tests read text, colour, size and place. MergeDamageViews and
 * GetHistoryPS are called directly with made-up lists. The later tests measure on screen whether
 * numbers, bars and buttons keep clear of each other, mostly after some frames have let things
 * settle.
 */
using Engine;
using Vostle;

namespace Tests;

public sealed class CombatNumbersTests : FightStage
{
    private static readonly Rgba white = Rgba.White, green = new(0, 1, 0), red = Rgba.Bytes(208, 25, 70);

    private static Damage Hit(float amount, DamageElement element = DamageElement.NONE, DamageType type = DamageType.PHYSICAL, params TraitID[] traits) =>
        new(amount, type, element) { traits = [.. traits] };

    /// <summary>
    /// The flags stand for a miss, a critical hit, a heal, a dispel and a cure, in that order, as
    /// the table of Numbers shows by its texts and colours.
    /// </summary>
    private static DamageViewData Number(Damage damage, WorldCharacter? from = null, bool is_critical = false) =>
        new(damage, false, is_critical, false, false, false, from);

    [Fact]
    public void Hits_of_one_kind_from_one_dealer_become_one_number()
    {
        var (a, b) = (arena.Join(1, Make(kind)).members[0], arena.Oppose(3, Make(kind)).members[0]);
        DamageViewData[] queued =
        [
            Number(Hit(3, DamageElement.POISON, DamageType.NONE, TraitID.VENOMOUS), a), Number(Hit(50), a),
            Number(Hit(4, DamageElement.POISON, DamageType.NONE, TraitID.VENOMOUS), a), Number(Hit(5, DamageElement.POISON, DamageType.MAGICAL, TraitID.VENOMOUS), a),
            Number(Hit(6, DamageElement.POISON, DamageType.NONE, TraitID.HEMOTOXIC), a), Number(Hit(50), b), Number(Hit(50), a, is_critical: true),
        ];
        // The three VENOMOUS hits of one dealer add up, 3 + 4 + 5 = 12, though one has another
        // type; the type of the first is kept. Another trait, another dealer or a critical hit
        // each gets a number of its own, in the order of first appearance.
        var merged = WorldCharacter.MergeDamageViews([.. queued]);
        Assert.Equal([12, 50, 6, 50, 50], merged.Select(view => view.damage.GetTotal()));
        Assert.Equal(DamageType.NONE, merged[0].damage.type);
        // The sum must not be written into the queued damage, which still holds its own 3.
        Assert.Equal(3, queued[0].damage.amount);
    }

    /// <summary>
    /// Two hits are too few for a rate and give 0. Three hits of 10 within 2 seconds give 15. A
    /// fourth after a pause of 8 seconds gives 12.5, which is 40 over 3.2, so the pause weighs only
    /// 1.2 seconds.
    /// </summary>
    [Theory]
    [InlineData(0, 0d, 1d)]
    [InlineData(15, 0d, 1d, 2d)]
    [InlineData(12.5, 0d, 1d, 2d, 10d)]
    public void A_rate_leaves_out_the_pauses_between_fights(double rate, params double[] times)
    {
        var body = arena.Join(1, Make(kind)).members[0];
        Assert.Equal(rate, body.GetHistoryPS([.. times.Select(time => new DamageHistoryEntry(time, Hit(10)))]));
    }

    /// <summary>
    /// Earlier facts win over later ones: a critical miss is still a MISS of normal size, and
    /// healing that carries POISON is red instead of green.
    /// </summary>
    public static TheoryData<DamageViewData, string, Rgba, float> Numbers => new()
    {
        { Number(Hit(1234)), "1.23K", white, 1 },
        { Number(Hit(7), is_critical: true), "7", white, 2 },
        { new(Hit(7), true, false, false, false, false, null), "MISS", white, 1 },
        { new(Hit(7), true, true, false, false, false, null), "MISS", white, 1 },
        { new(Hit(7), false, false, true, false, false, null), "7", green, 1 },
        { new(Hit(7, DamageElement.POISON), false, false, true, false, false, null), "7", red, 1 },
        { new(Hit(0), false, false, false, true, false, null), "DISPELL", green, 1 },
        { new(Hit(0), false, false, false, false, true, null), "CURE", green, 1 },
        { Number(Hit(7, DamageElement.BLEED)), "7", red, 1 },
    };

    /// <summary>
    /// The rows hold live objects, so xUnit is told to list them when the test runs and not while
    /// it looks for tests.
    /// </summary>
    [Theory, MemberData(nameof(Numbers), DisableDiscoveryEnumeration = true)]
    public void A_number_tells_by_text_colour_and_size_what_happened(DamageViewData data, string text, Rgba color, float scale)
    {
        var body = arena.Join(1, Make(kind)).members[0];
        body.SpawnText(data);
        var view = Assert.Single(body.damage_views);
        Assert.Equal((text, color, scale), (view.text.Text, view.text.Color, view.Owner.ScaleX));
        host.Run(1.3f);
        Assert.Empty(body.damage_views);
    }

    [Fact]
    public void The_last_blow_is_written_where_the_others_were()
    {
        var boss = arena.Oppose(5, Make(CharacterPersonality.CYCLOPS)).members[0];
        Appear();
        boss.SpawnText(Number(Hit(1)));
        float x = boss.damage_views[0].Get<Rectangle>()!.X;
        boss.PrettyDie(null);
        host.Run(0.05f);
        // The boss is already falling and moving away. The second number must still appear near
        // the first one's place, at most 10 to its right.
        boss.SpawnText(Number(Hit(2)));
        Assert.InRange(boss.damage_views[1].Get<Rectangle>()!.X - x, 0, 10);
    }

    [Fact]
    public void Numbers_at_the_edge_of_the_screen_are_seen_whole()
    {
        var last = arena.Join(4, Make(5, kind)).members[^1];
        Appear();
        last.SpawnText(Number(Hit(123456), is_critical: true));
        var view = last.damage_views[0];
        // The container's middle is zero, so its left edge is minus half its width. Half the
        // text's width is taken from the stand's place, and both grow with the scale, which is 2
        // for a critical hit.
        float left = view.Get<Rectangle>()!.X + (view.stand.X - view.text.PreferredSize.X / 2) * view.Owner.ScaleX, edge = -FloatingTexts.Container.Get<Rectangle>()!.Width / 2;
        Assert.InRange(left, edge, edge + 4);

        // With a trait the icon reaches further left than the digits, so this time the icon is
        // held against the edge.
        last.SpawnText(Number(Hit(123456, traits: TraitID.RAGE)));
        view = last.damage_views[1];
        Assert.InRange(view.Get<Rectangle>()!.X + view.trait_icon_container.Children[0].Get<Rectangle>()!.X - 7, edge, edge + 8);
    }

    [Fact]
    public void Newer_numbers_push_the_older_ones_up_and_show_three_traits_at_most()
    {
        var body = arena.Join(1, Make(kind)).members[0];
        body.SpawnText(Number(Hit(1)));
        var first = body.damage_views[0].Get<Rectangle>()!;
        float y = first.Y;
        body.SpawnText(Number(Hit(2)));
        body.SpawnText(Number(Hit(3, traits: [TraitID.RAGE, TraitID.HASTE, TraitID.FOCUS, TraitID.SNEAKY]), is_critical: true));

        // The two newer numbers together have lifted the first by 15.
        Assert.Equal(y + 15, first.Y);
        // Four traits were given, one more than is shown. Only active icons count, since unused
        // ones may remain in the container.
        Assert.Equal(3, body.damage_views[2].trait_icon_container.Children.Count(icon => icon.Active));
        Assert.Equal(0, body.damage_views[1].trait_icon_container.Children.Count(icon => icon.Active));
    }

    [Fact]
    public void In_a_crowd_small_change_gives_way_and_comes_back_unseen()
    {
        var body = arena.Join(1, Make(kind)).members[0];
        // Six numbers are too many at once: 3 and 2, the smallest, are left out and the others
        // keep their order of arrival.
        foreach (int amount in (int[])[50, 3, 40, 60, 70, 2]) body.SpawnText(Number(Hit(amount)));
        Assert.Equal(["50", "40", "60", "70"], body.damage_views.Select(view => view.text.Text));
        // Seen from the oldest, paleness.Alpha must rise with each newer number until it reaches
        // 1, so an older one is never as strong as a newer one that is itself fading.
        Assert.True(body.damage_views.Zip(body.damage_views.Skip(1)).All(pair => pair.First.paleness.Alpha < pair.Second.paleness.Alpha || pair.Second.paleness.Alpha == 1));

        // Those that gave way are used again.
        host.Run(1.3f);
        for (int i = 0; i < 3; i++) body.SpawnText(Number(Hit(9)));
        // A view used again must not keep the faded alpha of its former number.
        Assert.Equal(1, body.damage_views[^1].paleness.Alpha);
    }

    [Fact]
    public void Numbers_that_come_together_stand_on_lines_of_their_own()
    {
        var body = arena.Join(1, Make(kind)).members[0];
        body.SpawnText(Number(Hit(1)));
        // The icon that this brings is there before the other numbers come, so they have to share
        // the space above the body with it.
        body.on_add_effect.Raise(new Trouble(TraitID.SLIME));
        foreach (var data in new[] { Number(Hit(2)), Number(Hit(3), is_critical: true), Number(Hit(4, traits: TraitID.HEALER)), Number(Hit(5), is_critical: true), Number(Hit(6)) })
            body.SpawnText(data);
        host.Run(0.3f);

        // A line reaches from its middle by 5 times its scale up and down, so critical numbers
        // need more room. The lower edge of an older line must be at or above the upper edge of
        // the next; the thousandth forgives rounding.
        var lines = body.damage_views.Select(view => (middle: view.text.Owner.WorldPosition.Y, half: 5 * view.text.Owner.WorldScale.Y)).ToList();
        Assert.All(lines.Zip(lines.Skip(1)), pair => Assert.True(pair.First.middle - pair.First.half >= pair.Second.middle + pair.Second.half - 0.001f));
    }

    [Theory]
    [InlineData(CharacterPersonality.WARRIOR, 3)]
    [InlineData(CharacterPersonality.CYCLOPS, 6)]
    public void The_health_bar_shows_one_icon_for_each_cause_and_keeps_the_rest_waiting(CharacterPersonality who, int most)
    {
        var body = arena.Oppose(3, Make(who)).members[0];
        var bar = body.hp_bar_go!.Get<HPBar>()!;
        int Icons()
        {
            // The bar brings its icons up to date during a frame, so one must pass before they are
            // counted.
            host.Frame();
            return bar.status_icon_container.Children.Count;
        }

        var causes = Enum.GetValues<TraitID>().Where(id => id != TraitID.NONE).Take(most).ToArray();
        var shown = causes.Select(cause => new Trouble(cause)).ToArray();
        Trouble same = new(causes[0]), over = new(TraitID.NONE), late = new(TraitID.NONE);
        // The repeated cause is raised before the last free place is taken, and must not use it
        // up. That leaves over and late without a place, waiting in this order.
        foreach (var effect in shown.SkipLast(1).Append(same).Append(shown[^1]).Append(over).Append(late)) body.on_add_effect.Raise(effect);
        Assert.Equal(most, Icons());

        // The first in line ends while it waits and must not be shown later.
        over.SetFinished(true);
        // The second effect of the same cause still holds this icon, so no place becomes free.
        bar.OnRemoveEffect(shown[0]);
        Assert.Equal(most, Icons());
        // This frees a place and late takes it, so the count stays. The next removal finds nobody
        // waiting and lowers it by one.
        bar.OnRemoveEffect(shown[1]);
        Assert.Equal(most, Icons());
        bar.OnRemoveEffect(shown[2]);
        Assert.Equal(most - 1, Icons());
    }

    [Fact]
    public void A_second_wound_keeps_no_other_icon_waiting()
    {
        var body = arena.Oppose(3, Make(kind)).members[0];
        var bar = body.hp_bar_go!.Get<HPBar>()!;
        TraitID[] causes = [TraitID.GORE, TraitID.SLIME, TraitID.VENOMOUS, TraitID.GORE, TraitID.HOWL];
        var effects = causes.Select(cause => new Trouble(cause)).ToArray();
        foreach (var effect in effects) body.on_add_effect.Raise(effect);
        // Three causes fill the bar, the second GORE shares its icon and HOWL waits. When SLIME
        // goes, HOWL must move up, even though the second GORE was raised before it.
        bar.OnRemoveEffect(effects[1]);
        host.Frame();
        Assert.Equal(3, bar.status_icon_container.Children.Count);
    }

    [Fact]
    public void A_boss_is_never_so_tall_that_the_buttons_hide_its_health()
    {
        const float buttons_end = 52;
        var bar = arena.Oppose(3, Make(CharacterPersonality.CYCLOPS)).members[0].hp_bar_go!.Get<HPBar>()!;
        host.Frame();
        var screen = bar.Owner.Parent!;
        // Corners are given in world space, and Back turns them into the screen's own units, in
        // which buttons_end is measured. Corners[2] serves as the upper corner.
        float TopOf(Rectangle part) => screen.Matrix.Back(part.Corners[2]).Y;
        Assert.True(TopOf(bar.stand) <= TopOf(screen.Get<Rectangle>()!) - buttons_end);
    }

    [Fact]
    public void A_boss_of_ones_own_has_its_health_right_above_it()
    {
        var boss = arena.Join(4, Make(CharacterPersonality.CYCLOPS)).members[0];
        Appear();
        var bar = boss.hp_bar_go!.Get<HPBar>()!;
        // The bar's place on the screen minus the place of the boss's stand gives its offset from
        // the boss. The inner offset is multiplied by the bar's scale to be in the same units.
        var place = bar.Get<Rectangle>()!.Anchored + bar.stand.Anchored * bar.Owner.ScaleX - FloatingTexts.PlaceOf(boss.stand);
        var picture = boss.character_renderer.Sprite!;
        Assert.InRange(place.X, -1, 1);
        // What lies above the pivot is the height of the boss over its stand: a picture of 100
        // with a pivot of 0.1 gives 90, and the bar must then be between 90 and 100.
        Assert.InRange(place.Y - picture.Height * (1 - picture.Pivot.Y), 0, 10);
    }

    [Theory]
    [InlineData(CharacterPersonality.RAMESSES)]
    [InlineData(CharacterPersonality.DARK_ONE)]
    public void The_health_and_the_signs_of_ones_own_boss_leave_its_numbers_free(CharacterPersonality tall)
    {
        var boss = arena.Join(4, Make(tall)).members[0];
        Appear();
        boss.on_add_effect.Raise(new Trouble(TraitID.SLIME));
        boss.SpawnText(Number(Hit(100)));
        // It appears a little larger than it is.
        host.Run(0.2f);
        var bar = boss.hp_bar_go!.Get<HPBar>()!;
        var (number, sign) = (boss.damage_views[0].text.Get<Rectangle>()!.Corners, bar.status_icon_container.Get<Rectangle>()!.Corners);
        // The number's lowest corner has to be at or above the top of the bar, and then at or
        // above the top of the icons as well.
        Assert.True(number[0].Y >= bar.stand.Corners[2].Y);
        Assert.True(number[0].Y >= sign[2].Y);
    }

    /// <summary>
    /// A bare debuff that does nothing but name its cause, enough to make the bar show an icon.
    /// </summary>
    private sealed class Trouble(TraitID cause) : StatusEffect(StatusEffectType.DEBUFF, true, cause);

    [Fact]
    public void No_number_slides_behind_the_buttons()
    {
        var giant = arena.Oppose(9, Make(CharacterPersonality.ELEPHANT)).members[0];
        Appear();
        giant.on_add_effect.Raise(new Trouble(TraitID.SLIME));
        var screen = FloatingTexts.Container;
        // The lower end of the buttons: the container's top edge in its own units, less their
        // height.
        float end = screen.Matrix.Back(screen.Get<Rectangle>()!.Corners[2]).Y - FloatingTexts.buttons_end;
        for (int i = 0; i < 60; i++)
        {
            // A new number comes each fifth of a second, every other one critical, so the older
            // ones are pushed up towards the buttons during the two seconds.
            if (i % 6 == 0) giant.SpawnText(Number(Hit(100 + i), is_critical: i % 12 == 0));
            host.Frame(1 / 30f);
            foreach (var view in giant.damage_views)
            {
                var letters = view.text.Owner;
                float top = screen.Matrix.Back(letters.WorldPosition + new System.Numerics.Vector2(0, 4 * letters.WorldScale.Y)).Y;
                // Two fadings apply at once and multiply. A number that is almost invisible may
                // pass the line, so only those at 0.05 or more are held to it.
                float alpha = view.paleness.Alpha * view.Get<Group>()!.Alpha;
                Assert.True(alpha < 0.05f || top <= end, $"{view.text.Text} at {top} with {alpha}");
            }
        }
        // Had no number appeared, the loop above would have passed without checking anything.
        Assert.NotEmpty(giant.damage_views);
    }
}
