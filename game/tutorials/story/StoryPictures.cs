/*
 * Composes the pictures that CutsceneTemplate puts into its frames. Land gives the bare landscape,
 * and Alive adds mirrored edges and the scenery chosen by the picture's index. The figures come
 * from StoryActors and the animated pieces from Moving, while components such as HopsIn, Creeps,
 * Embers and FallingStar move them once the picture runs.
 */
using Engine;

namespace Vostle;

/// <summary>The story's four pictures: a warm evening, a star that falls, the dark that creeps out of it, and the morning on which somebody sets out.</summary>
internal static class StoryPictures
{
    /// <summary>
    /// CutsceneTemplate makes a frame for each index below this. A further picture also needs an
    /// entry in lands, a case in Alive and a text CUTSCENE_4.
    /// </summary>
    public const int count = 4;

    private const int width = PlayInterface.width, height = PlayInterface.height, hedge = 323, crater_x = 150;

    /// <summary>The land of each picture. The star falls on that of the first one.</summary>
    private static readonly string[] lands = ["story_0", "story_0", "story_1", "story_2"];

    public static SceneObject Land(int i, string name) =>
        new(name) { Rectangle.Middle(width, height), new Image { Sprite = Sprites.Get("story", lands[i]), TakesTouches = false } };

    /// <summary>A picture's land with whoever lives there. Whatever moves the land itself is put on the holder.</summary>
    public static SceneObject Alive(int i, SceneObject holder)
    {
        var land = Land(i, "image").With(Beside(i, 0), Beside(i, 2 * width));
        switch (i)
        {
            case 0:
                land.With(Smoke(), Fireflies()).With([.. Villagers()]);
                break;
            case 1:
                // The holder goes along because the tremor shakes it, with the whole land inside.
                AddStar(land, holder);
                break;
            case 2:
                land.With(
                    Dark(-150, 104), Dark(width + 150, -104),
                    new SceneObject("embers") { Rectangle.At(0, 150, width, 210), new Embers { color = Rgba.Hex(0xf78557) } },
                    StoryActors.Shadow(78, 45), StoryActors.Shadow(146, 38), StoryActors.Shadow(206, 47, 30),
                    StoryActors.Actor(CharacterPersonality.MINOTAUR, 78, 45), StoryActors.Actor(CharacterPersonality.CERBERUS, 146, 38),
                    StoryActors.Actor(CharacterPersonality.DARK_ONE, 206, 47, mirrored: true));
                break;
            default:
                // These are the kinds that StarterSelectorScene offers, listed separately: a
                // change there doesn't reach this picture.
                land.With(
                    Hero(CharacterPersonality.PIRANHA, 78, 44), Hero(CharacterPersonality.DOG, 122, 38), Hero(CharacterPersonality.SCARLET_VIPER, 170, 44));
                break;
        }
        return land;
    }

    /// <summary>The land's mirror image beyond its edge: the picture drifts, and no seam is seen.</summary>
    private static SceneObject Beside(int i, int x)
    {
        // Flipping turns the image about its left edge, so x = 0 covers the strip left of the
        // land, and x = 2 * width the one from width to 2 * width.
        var land = new Image { Sprite = Sprites.Get("story", lands[i]), TakesTouches = false }.At(x, 0, width, height, "beside");
        land.ScaleX = -1;
        return land;
    }

    /// <summary>
    /// Shadows come first so that the monsters are drawn over them. Each pair shares x and feet,
    /// which must be changed together. Every call makes new objects, as the first two pictures both
    /// need a set.
    /// </summary>
    private static List<SceneObject> Villagers() =>
    [
        StoryActors.Shadow(122, 47), StoryActors.Shadow(76, 36), StoryActors.Shadow(168, 37), StoryActors.Shadow(214, 47),
        StoryActors.Actor(CharacterPersonality.WIZARD, 122, 47), StoryActors.Actor(CharacterPersonality.SNAIL, 76, 36),
        StoryActors.Actor(CharacterPersonality.TOAD, 168, 37), StoryActors.Actor(CharacterPersonality.OGRE, 214, 47, mirrored: true),
    ];

    private static void AddStar(SceneObject land, SceneObject holder)
    {
        var (flash, burst, villagers) = (Skin.Fill(Rgba.Clear), new SparkBurst { reach = 120, flight = 1.1f }, Villagers());
        // FallingStar moves it 136 to the left and 343 down. Its lower edge goes from -242 + 232 =
        // -10 to 333, ten pixels below the hedge line at 323, where the clipped sky hides it. The
        // start is fixed, so a new hedge or crater_x needs a new start or way.
        var star = Moving("comet", 272, -242, 120, 232, 14).Hidden();
        // Centred on crater_x, with its lower edge on the hedge line.
        var crater = Moving("crater_light", crater_x - 75, hedge - 76, 150, 76, 3).Hidden()
            .With(new SceneObject("embers") { Rectangle.At(25, -60, 100, 130), new Embers { color = Rgba.Hex(0xcdf8ea), seconds = 4 } });
        // The star comes down behind the hedge.
        land.With(new SceneObject("sky") { Rectangle.At(0, 0, width, hedge).Clipping(), crater, star }, Smoke())
            .With([.. villagers]).With(new SceneObject("burst") { Rectangle.At(crater_x, hedge - 8, 0, 0), burst }, flash.Fill(-8, -8, -8, -8));
        // StoryActors names every shadow "shadow", so this leaves the four monsters: they jump,
        // and their shadows stay on the ground.
        var witnesses = villagers.FindAll(static one => one.Name != "shadow");
        holder.Add(new FallingStar { star = star, crater = crater, flash = flash, burst = burst, land = holder, witnesses = witnesses });
    }

    /// <summary>
    /// The given x is where the hero comes to rest. HopsIn first sets it back by 8 * 26 = 208, so
    /// the one for 170 starts at -38.
    /// </summary>
    private static SceneObject Hero(CharacterPersonality kind, int x, int feet)
    {
        var hero = StoryActors.Actor(kind, x, feet);
        hero.Add(new HopsIn());
        return hero;
    }

    /// <summary>
    /// The sign of way gives both direction and mirroring. The left dark covers -150 to 20 and
    /// moves on by 104; the right one, flipped about its left edge, begins at width - 20 and comes
    /// to meet it.
    /// </summary>
    private static SceneObject Dark(int x, int way)
    {
        var dark = Moving("creeping_dark", x, 206, 170, 150, 0.7f);
        dark.Add(new Creeps { way = way });
        if (way < 0) dark.ScaleX = -1;
        return dark;
    }

    private static SceneObject Fireflies() => new("fireflies") { Rectangle.At(20, 300, 230, 90), new Embers { color = Rgba.Hex(0xfff3ad), seconds = 9 } };

    /// <summary>Smoke of the chimney, dim as in the evening.</summary>
    private static SceneObject Smoke()
    {
        var smoke = new Image { TakesTouches = false, Color = Rgba.Hex(0x8f93b8) }.At(92, 250, 58, 42, "smoke");
        smoke.Add(new AnimatedImage { frames = Sprites.Frames("forest_atlas", "chimney_smoke"), fps = 5 });
        return smoke;
    }

    /// <summary>
    /// The name is also the key of the frames in "story", so it can't be changed on its own.
    /// </summary>
    private static SceneObject Moving(string name, int x, int y, int w, int h, float fps)
    {
        var picture = new Image { TakesTouches = false }.At(x, y, w, h, name);
        picture.Add(new AnimatedImage { frames = Sprites.Frames("story", name), fps = fps });
        return picture;
    }
}
