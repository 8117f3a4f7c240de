using Engine;
using Vostle;

namespace Tests;

/// <summary>Whatever is written over the world leaves room for the rest.</summary>
public sealed class SkyTests : JourneyStage
{
    private const int first_boss = 17;

    private static SystemMessages News => Objects.Find<SystemMessages>()!;

    private static int Lines => News.Owner.Children.Count;

    [Fact]
    public void News_wait_while_a_boss_or_large_words_have_the_sky_and_are_forgotten_at_home()
    {
        Travel(At(2));
        host.Run(6);
        Assert.Equal(0, Lines);
        Moments.Show("Outpost claimed!", Rgba.White, "achieve_clip");
        News.AddMessage("first", "odds");
        News.AddMessage("second", "odds");
        Assert.Equal(0, Lines);
        Assert.True(host.RunUntil(static () => Lines > 0, 60));
        Assert.False(Objects.Find<Moments>()!.IsShown);
        Assert.Equal((1, "second"), (Lines, News.Owner.Children[0].Children[0].Child("text")!.Get<Label>()!.Text));

        Moments.Show("Outpost claimed!", Rgba.White, "achieve_clip");
        host.Frame();
        Assert.Equal(0, News.Get<Group>()!.Alpha);
        host.Run(6);

        Travel(At(first_boss));
        Assert.True(BiomeIDHelpers.IsBoss(Map.GetBiome()));
        News.AddMessage("third");
        host.Run(2);
        Assert.Equal(0, Lines);
        Travel(At(0));
        host.Run(1);
        Travel(At(2));
        Assert.DoesNotContain(News.Owner.Children, static line => line.Children[0].Child("text")!.Get<Label>()!.Text == "third");
    }

    [Fact]
    public void Whoever_rides_from_home_beyond_the_last_outpost_hears_what_lives_there()
    {
        Profile.data.furthest_outpost_reached_idx = At(5);
        Travel(At(6));
        host.Run(0.5f);
        Assert.StartsWith("Rarity: <color=green>boosted!", Assert.Single(News.Owner.Children).Children[0].Child("text")!.Get<Label>()!.Text);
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

    [Fact]
    public void Names_of_potions_and_large_words_do_not_cover_each_other()
    {
        var (names, words) = (Objects.Find<UsedNames>()!, Objects.Find<Moments>()!.text);
        names.Tell("Small Holy Water");
        Moments.ShowBeside("Cyclops", Rgba.White, "boss_clip");
        host.Run(0.5f);
        var name = names.Owner.Children[0];
        float half_heights = (words.PreferredSize.Y + name.Get<Rectangle>()!.Height) / 2 * EngineUtil.GetRootScale();
        Assert.Equal(1, names.Get<Group>()!.Alpha);
        Assert.True(Ui.Centre(words.Owner).Y - Ui.Centre(name).Y >= half_heights);
        Moments.Show("Victory!", Rgba.White, "victory_clip");
        host.Frame();
        Assert.Equal(0, names.Get<Group>()!.Alpha);
    }

    [Fact]
    public void An_offer_keeps_its_words_to_itself_until_somebody_asks()
    {
        var column = Objects.FindName("column")!;
        column.Get<ConditionalIcons>()!.possible_icon_defs.Clear();
        var icon = Templates.Make(Templates.Get("icons/nbp_ad"), column);
        var drawer = icon.Child("drawer")!;
        var potions = Objects.Find<GlobalStatusEffectsView>()!.Get<Group>()!;
        int presses = 0;
        host.Run(1);
        icon.GetInAll<NBPAd>()!.button.OnClick = () => presses++;
        Assert.Equal((true, 0), (drawer.Active, potions.Alpha));
        host.Run(7);
        Assert.Equal((false, 1), (drawer.Active, potions.Alpha));
        var button = icon.GetInAll<NBPAd>()!.button.Owner;
        host.Tap(button);
        host.Run(0.5f);
        Assert.Equal((0, true), (presses, drawer.Active));
        host.Tap(button);
        host.Frame();
        Assert.Equal(1, presses);

        // The mouse still rests there when they go in again; then it moves, and a single press is enough.
        host.Run(7);
        Assert.False(drawer.Active);
        host.MovePointer(Ui.Centre(button) + System.Numerics.Vector2.One);
        host.Run(0.5f);
        Assert.True(drawer.Active);
        host.Tap(button);
        host.Frame();
        Assert.Equal(2, presses);
    }

    [Fact]
    public void News_give_way_to_the_first_blows_and_come_only_between_fights()
    {
        Travel(At(2));
        News.Clear();
        News.AddMessage("first");
        host.Run(1);
        Assert.Equal(1, Lines);
        Assert.True(host.RunUntil(static () => Scene.world.characters.Exists(static one => one.damage_views.Count > 0), 10));
        host.Run(1);
        Assert.Equal(0, Lines);
        News.AddMessage("second");
        host.Run(0.5f);
        Assert.Equal(0, Lines);
        Assert.True(host.RunUntil(static () => Lines > 0, 30));
    }

    [Fact]
    public void The_first_of_a_kind_finds_a_place_in_a_full_bag()
    {
        Travel(At(2));
        while (Profile.GetTotalNumCharactersInBag() < Profile.GetMaxNumCharacters()) Catch();
        Scene.world.SpawnWorldItem(Profile.CreateCharacter(CharacterDefStore.Get(CharacterPersonality.GRIFFIN), true, 1, null), Party.GetLeader()!.Owner.WorldPosition);
        Assert.True(host.RunUntil(static () => Profile.GetTotalNumCharactersInBag() > Profile.GetMaxNumCharacters(), 5));
    }

    [Fact]
    public void A_full_bag_is_explained_once_and_what_was_caught_waits()
    {
        Travel(At(2));
        News.Clear();
        while (Profile.GetTotalNumCharactersInBag() < Profile.GetMaxNumCharacters()) Catch();
        Assert.True(Refuses());
        Assert.True(host.RunUntil(static () => IsExplained, 60));
        Assert.True(host.RunUntil(static () => !IsExplained, 10));
        Assert.True(Refuses());
        Assert.False(host.RunUntil(static () => IsExplained, 20));
        // Nobody is there to make room: they join all the same.
        host.Run(60);
        Assert.False(Refuses());
        Assert.True(Profile.GetTotalNumCharactersInBag() > Profile.GetMaxNumCharacters());

        bool Refuses()
        {
            var caught = Profile.CreateCharacter(CharacterDefStore.Get(CharacterPersonality.TOAD), true, 1, null);
            Scene.world.SpawnWorldItem(caught, Party.GetLeader()!.Owner.WorldPosition);
            return host.RunUntil(static () => Objects.FindAll<Label>().Exists(static label => label.Text == "NO ROOM"), 5) && Scene.world.items.Exists(item => item.character_instance == caught);
        }
    }

    private static bool IsExplained => News.Owner.Children.Any(static line => line.Children[0].Child("text")!.Get<Label>()!.Text.StartsWith("Your bag is full!", StringComparison.Ordinal));
}
