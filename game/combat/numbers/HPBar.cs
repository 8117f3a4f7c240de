using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>The health of a monster, and the signs of its status effects.</summary>
public sealed class HPBar : Component, ILate
{
    private const int most_icons = 3, most_boss_icons = 6;
    /// <summary>In canvas units.</summary>
    private const float height = 23.5f, above_head = 4, bar_top = 2, icons_bottom = 3, icon_height = 14, boss_icons_top = 21, icons_below_feet = 20;
    /// <summary>What the numbers of a player's boss need above its bar, in canvas units: a line, and the way that it rises.</summary>
    private const float number_room = 17;
    /// <summary>Whole bars a second by which lost health goes out.</summary>
    private const float trail_speed = 1.2f;
    /// <summary>Seconds for which a new sign is large, and in which it then shrinks.</summary>
    private const float news_time = 0.5f, shrink_time = 0.25f;
    /// <summary>Scale of the signs afterwards.</summary>
    private const float small = 0.5f;
    private static readonly Vector2 boss_offset = new(32.5f, 46.5f), icons_above_boss = new(0, 3.5f);

    /// <summary>Colour of an enemy's health. The player's is green, since two of a kind may face each other.</summary>
    private static readonly Rgba foe = Rgba.Hex(0xf78557);

    private static SceneObject? container;

    static HPBar() => Host.OnReset(static () => container = null);

    private readonly Dictionary<StatusEffect, SceneObject> effect_to_view_map = [];
    private readonly Queue<StatusEffect> queued_effects = [];
    private Sprite? body;
    private float middle, above_boss;

    public Rectangle fill;
    public Image health;
    /// <summary>Shows for a moment how much was just lost.</summary>
    public Rectangle trail;
    public Group frame;
    /// <summary>Carries the bar, and the icons above it.</summary>
    public Rectangle stand;
    public Template status_icon_fab;
    public SceneObject status_icon_container;
    public WorldCharacter character;

    public void Init(WorldCharacter character)
    {
        this.character = character;
        if (!container.Exists()) container = Objects.FindName("hp_bar_container");
        Owner.SetParent(container);
        character.on_add_effect += OnAddEffect;
        character.on_remove_effect += OnRemoveEffect;
        if (character.IsBoss()) Owner.Scale = new(2);
        body = character.character_renderer.Sprite;
        PlaceStand();
        Sync();
        trail.AnchorMax = fill.AnchorMax;
    }

    /// <summary>The bar lies right above the head, however tall the monster is. Only as an enemy is a boss larger, and drawn further right.</summary>
    private void PlaceStand()
    {
        if (body == null) return;
        middle = body.Height * (1 - body.Pivot.Y) * (character.IsEnemyBoss() ? WorldCharacter.boss_size : 1) + above_head;
        if (!character.IsBoss())
        {
            stand.Y = middle - height;
            return;
        }
        above_boss = middle - height - boss_offset.Y;
        stand.X = character.IsEnemyBoss() ? 0 : -boss_offset.X / Owner.ScaleX;
    }

    /// <summary>How far above its monster's feet the bar and its icons end.</summary>
    public float Top => middle + (effect_to_view_map.Count > 0 ? icons_bottom + icon_height * status_icon_container.ScaleY : bar_top) * Owner.ScaleY;

    public void Late(float dt)
    {
        Sync();
        trail.AnchorMax = new(Math.Max(fill.AnchorMax.X, trail.AnchorMax.X - trail_speed * dt), 1);
        if (character.allegiance == CharacterAllegiance.MONSTER) health.Color = foe;
        // An unhurt monster needs no bar.
        frame.Alpha = trail.AnchorMax.X < 1 ? 1 : 0;
    }

    public void Sync()
    {
        if (!character.Exists() || EngineUtil.GetMainCamera() is not { } camera) return;
        float share = character.instance.max_hp > 0 ? Math.Clamp(character.instance.hp / (float)character.instance.max_hp, 0, 1) : 1;
        fill.AnchorMax = new(share, 1);
        var (place, screen) = (Get<Rectangle>()!, Owner.Parent!.Get<Rectangle>()!);
        var above = character.stand.Position * EngineUtil.pixels_per_unit + new Vector2(0, height) + (character.IsBoss() ? boss_offset : Vector2.Zero);
        place.Anchored = EngineUtil.WorldToCanvas(camera, screen, character.Owner.WorldPosition) + above;
        if (!character.IsBoss()) return;
        PlaceStand();
        KeepInSight(screen.Height / 2 - FloatingTexts.buttons_end - place.Anchored.Y);
    }

    /// <summary>The tallest reach up to the buttons, which would hide the bar. Their icons then stand at their feet, where they leave the face free.</summary>
    private void KeepInSight(float room)
    {
        // The numbers of an enemy boss stand on its body.
        if (!character.IsEnemyBoss()) room -= number_room;
        stand.Y = Math.Min(above_boss, room - bar_top * Owner.ScaleY) / Owner.ScaleY;
        var at_feet = new Vector2(0, -(height + boss_offset.Y + icons_below_feet) / Owner.ScaleY - stand.Y);
        status_icon_container.Get<Rectangle>()!.Anchored = above_boss + boss_icons_top <= room ? icons_above_boss : at_feet;
    }

    /// <summary>One icon for each cause. Effects that find no room wait for it.</summary>
    public void OnAddEffect(StatusEffect effect)
    {
        var cause = effect.GetCausativeTrait();
        bool is_full = effect_to_view_map.Count >= (character.IsBoss() ? most_boss_icons : most_icons);
        if (is_full || cause != TraitID.NONE && effect_to_view_map.Keys.Any(shown => shown.GetCausativeTrait() == cause))
        {
            queued_effects.Enqueue(effect);
            return;
        }
        var icon = Templates.Make(status_icon_fab, status_icon_container);
        icon.Get<Image>()!.Sprite = effect.GetIcon();
        if (character.IsBoss()) icon.Get<Rectangle>()!.Size /= 2;
        effect_to_view_map[effect] = icon;
        if (effect_to_view_map.Count == 1 && !character.IsBoss()) ShowNews();
    }

    /// <summary>A new sign is large for a moment, then small enough to leave the neighbours free.</summary>
    private void ShowNews()
    {
        Tweens.Kill(status_icon_container);
        status_icon_container.Scale = Vector2.One;
        status_icon_container.ScaleTo(small, shrink_time).Delay(news_time);
    }

    public void OnRemoveEffect(StatusEffect effect)
    {
        if (effect_to_view_map.Remove(effect, out var icon)) Destroy(icon);
        // Each effect gets its chance: one whose cause is still shown must not keep the others waiting.
        for (int i = queued_effects.Count; i > 0; i--)
            if (queued_effects.Dequeue() is var next && !next.IsFinished()) OnAddEffect(next);
    }
}
