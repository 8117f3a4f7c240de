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
        var column = Objects.FindName("column")!;
        column.Get<ConditionalIcons>()!.possible_icon_defs.Clear();
        Travel(new(0, distance, world));
        for (int i = 0; i < 2; i++) Templates.Make<StickerDoubler>(Templates.Get("icons/sticker_doubler"), column).InitGold(2_210, 60);
        var potions = Objects.Find<GlobalStatusEffectsView>()!;
        for (int i = 0; i < VostleProfileModel.max_num_items; i++) potions.AddItemEffect(ItemType.MEGA_ATK_POTION, ItemImplFactory.Get(ItemType.MEGA_ATK_POTION));
        host.Run(0.5f);

        var news = Objects.Find<SystemMessages>()!.Owner;
        Assert.Equal(distance == 6 && world == WorldID.REGULAR ? 1 : 0, news.Children.Count);
        var ways = Objects.FindName("upper")!.GetAllInChildren<QVButton>().Select(static button => button.Owner).Where(button => !column.Children.Any(icon => button.Parent == icon));
        var pieces = column.Children.Concat(potions.Owner.Children).Concat(news.Children).Concat(ways).Append(Scene.tower_map.Owner).Where(static piece => piece.IsLive).ToList();
        for (int i = 0; i < pieces.Count; i++)
            for (int j = 0; j < i; j++) Assert.False(Cover(pieces[i], pieces[j]), $"{pieces[i]} and {pieces[j]}");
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
