using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>The shop stands in front of the game, which sleeps meanwhile. It has a camera, a scale and a piece of music of its own.</summary>
public sealed class ShopCanvas : Component, IFrame
{
    /// <summary>The least size of a shop that is wider than high, in layout units.</summary>
    private const float landscape_width = 400, landscape_height = 300;
    /// <summary>The least number of pixels in a layout unit.</summary>
    private const float least_scale = 2;
    /// <summary>The seconds in which the shop's music comes and goes, and its volume.</summary>
    private const float music_fade = 3, gain = 0.35f;

    private (int width, int height) scaled_for;

    /// <summary>Whether the shop is on its way out, or waits for the last cards before it goes.</summary>
    public bool is_closing;
    public Template? shop_fab_landscape;
    public Template shop_fab_portrait;
    public ShopOverlay shop;
    public Canvas canvas;
    public Camera camera;
    /// <summary>The cards of new monsters. They have a canvas of their own, on which they are as large as in the game.</summary>
    public CardGate cards;
    public BGMusic music;
    public AudioClip shop_music;
    public AudioClip? og_music;
    public World? world;
    public PlayScene? play_scene;
    public SceneObject? gui_camera_go;
    public SceneObject? main_camera_go;
    public float base_width = 187.5f;
    public float base_height = 332;

    protected override void Created()
    {
        bool is_wide = LayoutSelector.PickLayout() == LayoutID.LANDSCAPE && shop_fab_landscape != null;
        if (is_wide) (base_width, base_height) = (landscape_width, landscape_height);
        shop = Templates.Make<ShopOverlay>(is_wide ? shop_fab_landscape! : shop_fab_portrait, canvas.Owner);
        shop.drop_messages = cards.drop_messages;
        shop.close_button.Get<AndroidBackButton>()!.camera = camera;
    }

    public void Init(World world, PlayScene play_scene)
    {
        (this.world, this.play_scene, is_closing) = (world, play_scene, false);
        (gui_camera_go, main_camera_go) = (EngineUtil.GetGUICamera()!.Owner, EngineUtil.GetMainCamera()!.Owner);
        ShowGame(false);
        Rescale();
        og_music = music.GetNowPlaying();
        if (shop_music.IsLoaded) music.FadeIn(shop_music, music_fade, ChannelNames.bgm, gain);
        shop.Init(world, Close);
        // A promo code may have brought monsters while the shop was closed. Their cards have waited.
        cards.Open();
    }

    private void ShowGame(bool is_shown)
    {
        world!.Owner.Active = is_shown;
        if (EngineUtil.GetGUICanvas()?.Get<Group>() is { } gui) gui.Alpha = is_shown ? 1 : 0;
        gui_camera_go!.Active = is_shown;
        main_camera_go!.Active = is_shown;
    }

    /// <summary>Follows the size of the window: the game's cameras, which usually do, are off.</summary>
    public void Frame(float dt)
    {
        if (scaled_for != (Screen.Width, Screen.Height)) Rescale();
    }

    /// <summary>Chooses the scale, in whole or half steps. A last unit that is cut by the edge of the screen counts as a whole one.</summary>
    private void Rescale()
    {
        scaled_for = (Screen.Width, Screen.Height);
        float scale = MathF.Max(least_scale, MathF.Floor(2 * MathF.Min(Screen.Width / base_width, Screen.Height / base_height)) * 0.5f);
        canvas.UnitPixels = scale;
        camera.HalfHeight = Screen.Height / scale * 0.5f / EngineUtil.pixels_per_unit;
        shop.Get<Rectangle>()!.Size = new Vector2(MathF.Ceiling(Screen.Width / scale), MathF.Ceiling(Screen.Height / scale));
    }

    public void GoToDeals(string to_highlight) => shop.GoToDeals(to_highlight);

    public void GoToCharacters() => shop.GoToCharacters();

    public void GoToMagic() => shop.GoToMagic();

    public void GoToAether() => shop.GoToAether(false);

    public void BlockNav(bool val) => shop.BlockNav(val);

    public void BlockBack(bool val) => shop.BlockBack(val);

    public void BlockContent(bool val) => shop.BlockContent(val);

    public void Close(bool use_ripple)
    {
        if (is_closing) return;
        is_closing = true;
        Run(CloseAfterCards(use_ripple));
    }

    /// <summary>Waits for the cards of new monsters: each holds the game's pause, and would never release it in a closed shop.</summary>
    private IEnumerator<Wait> CloseAfterCards(bool use_ripple)
    {
        cards.Open();
        while (cards.drop_messages.IsDropping()) yield return Wait.Frame;
        Wipe.Start(use_ripple ? "ripple" : "wind", () =>
        {
            if (this.Exists()) Leave();
        });
    }

    internal void Leave()
    {
        ShowGame(true);
        if (og_music != null) music.FadeIn(og_music, music_fade, ChannelNames.bgm, gain);
        Pool.Return(Owner);
        cards.Shut();
    }
}
