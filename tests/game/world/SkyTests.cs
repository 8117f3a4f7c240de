using Engine;
using Vostle;

namespace Tests;

/// <summary>Whatever is written over the world leaves room for the rest.</summary>
public sealed class SkyTests : JourneyStage
{
    private const int first_boss = 17;

    /// <summary>With as much in the sky as there can be at once.</summary>
    [Theory]
    [InlineData(WorldID.REGULAR, 0)]
    [InlineData(WorldID.REGULAR, 6)]
    [InlineData(WorldID.TOWER, 6)]
    public void Whatever_is_written_there_has_a_place_of_its_own(WorldID world, int distance)
    {
        Profile.data.furthest_outpost_reached_idx = At(5);
        Offer();
        Travel(new(0, distance, world));
        Drink();
        host.Run(0.5f);

        Assert.Equal(distance == 6 && world == WorldID.REGULAR ? 1 : 0, News.Children.Count);
        var pieces = Pieces;
        for (int i = 0; i < pieces.Count; i++)
            for (int j = 0; j < i; j++) Assert.False(Cover(pieces[i], pieces[j]), $"{pieces[i]} and {pieces[j]}");
    }

    private static SceneObject Column => Objects.Find<ConditionalIcons>()!.Owner;

    private static SceneObject News => Objects.Find<SystemMessages>()!.Owner;

    private static SceneObject Potions => Objects.Find<GlobalStatusEffectsView>()!.Owner;

    private static List<SceneObject> Pieces
    {
        get
        {
            var ways = Objects.FindName("upper")!.GetAllInChildren<QVButton>().Select(static button => button.Owner).Where(static button => !Column.Children.Contains(button.Parent));
            return [.. Column.Children.Concat(Potions.Children).Concat(News.Children).Concat(ways).Append(Scene.tower_map.Owner).Where(static piece => piece.IsLive)];
        }
    }

    private static void Offer()
    {
        Column.Get<ConditionalIcons>()!.possible_icon_defs.Clear();
        for (int i = 0; i < 2; i++) Templates.Make<StickerDoubler>(Templates.Get("icons/sticker_doubler"), Column).InitGold(2_210, 60);
    }

    private static void Drink()
    {
        for (int i = 0; i < VostleProfileModel.max_num_items; i++)
            Potions.Get<GlobalStatusEffectsView>()!.AddItemEffect(ItemType.MEGA_ATK_POTION, ItemImplFactory.Get(ItemType.MEGA_ATK_POTION));
    }

    /// <summary>Offers make room for news, and lose no time by it.</summary>
    [Fact]
    public void Nothing_lies_on_the_life_and_the_signs_of_a_boss()
    {
        Profile.data.furthest_outpost_reached_idx = At(5);
        Travel(At(first_boss));
        var boss = Map.parties[0].members[0];
        boss.instance.hp = boss.instance.max_hp = long.MaxValue / 4;
        Assert.True(host.RunUntil(static () => IsFighting, 20));
        foreach (var cause in (TraitID[])[TraitID.RAGE, TraitID.HASTE, TraitID.FOCUS, TraitID.VENOMOUS, TraitID.OVERWHELM, TraitID.GROWL]) boss.AddEffect(new Sign(cause), null);
        Offer();
        Drink();
        for (int i = 0; i < 2; i++) News.Get<SystemMessages>()!.AddMessage("Rarity");
        host.Run(1);

        var bar = boss.hp_bar_go!.Get<HPBar>()!;
        SceneObject[] life = [bar.frame.Owner, .. bar.status_icon_container.Children];
        Assert.Equal(7, life.Length);
        Assert.Equal(3, News.Children.Count);
        AssertFree(life);
        Assert.True(host.RunUntil(static () => News.Children.Count == 0, 8));
        host.Frame();
        Assert.All(Column.Children, static offer => Assert.True(offer.IsLive && offer.Get<StickerDoubler>()!.time_remaining > 59));
        AssertFree(life);
    }

    /// <summary>Each stays half a second longer than the one before it.</summary>
    [Fact]
    public void Several_news_stand_below_each_other()
    {
        foreach (string line in (string[])["first\nmore", "second\nmore", "third\nmore"]) News.Get<SystemMessages>()!.AddMessage(line);
        host.Run(0.6f);
        Assert.Equal(["first", "second", "third\nmore"], News.Children.Select(static line => line.GetInAll<Label>()!.Text));
        for (int i = 0; i < 3; i++)
            for (int j = 0; j < i; j++) Assert.False(Cover(News.Children[i], News.Children[j]));
        host.Run(3.3f);
        foreach (int left in (int[])[3, 2, 1, 0])
        {
            Assert.Equal(left, News.Children.Count);
            Assert.All(News.Children, static line => Assert.Equal(1, line.Get<Group>()!.Alpha));
            host.Run(0.5f);
        }
    }

    private static void AssertFree(params SceneObject[] wanted)
    {
        foreach (var piece in Pieces)
            foreach (var part in wanted) Assert.False(Cover(piece, part), $"{piece} and {part}");
    }

    private sealed class Sign(TraitID cause) : StatusEffect(StatusEffectType.BUFF, true, cause);

    /// <summary>The hand comes before the first outpost, when there is no news yet.</summary>
    [Fact]
    public void The_hand_that_taps_at_the_world_covers_nothing()
    {
        Offer();
        Travel(At(2));
        Drink();
        var hand = VostleUtil.GetPointerMaster()!.TapAtWorld(Generator.transition_overlay);
        host.Run(0.2f);
        AssertFree(hand.arrow_trans);
    }

    private static bool Cover(SceneObject x, SceneObject y)
    {
        var (a, b) = (x.Get<Rectangle>()!.Corners, y.Get<Rectangle>()!.Corners);
        return a[0].X < b[2].X && b[0].X < a[2].X && a[0].Y < b[2].Y && b[0].Y < a[2].Y;
    }

    [Fact]
    public void Large_words_stay_large_and_leave_a_bosss_face_free()
    {
        var words = Objects.Find<Moments>()!.text;
        // Whatever becomes of the ones before.
        for (int i = 0; i < 2; i++)
        {
            Moments.Show("Victory!", Rgba.White, "victory_clip");
            host.Run(0.1f);
        }
        host.Run(0.3f);
        Assert.Equal(2, words.Owner.ScaleX);

        Travel(At(first_boss));
        var boss = Map.parties[0].members[0];
        Assert.True(host.RunUntil(() => words.Text == CharacterDataHelpers.GetLocalizedString(boss.instance.def.personality), 20));
        host.Run(0.8f);
        float end = words.Get<Rectangle>()!.X + words.PreferredSize.X * words.Owner.ScaleX / 2;
        Assert.True(end < FloatingTexts.PlaceOf(boss.stand).X, $"{end}");
    }
}
