/*
 * Carries a monster's tile along with the pointer, scrolls the list near its upper and lower edges
 * and reports where it was let go. Init must come first; from then on Frame follows the pointer
 * until no finger is down, raises on_drop once and destroys the object.
 */
using Engine;

namespace Vostle;

/// <summary>The copy of a tile that hangs on the finger, until it is dropped on another tile or beside them.</summary>
public sealed class CharacterInventoryListItemProxy : Component, IFrame
{
    /// <summary>
    /// The speed is a share of the whole scroll range per second, so end to end takes two seconds.
    /// </summary>
    private const float scrolls_within = 0.125f, scroll_speed = 0.5f;

    private CharacterInstance? character;
    private Action<CharacterInstance?>? on_drop;

    /// <summary>The dropped-on monster, or none.</summary>
    public void Init(CharacterInstance character, Action<CharacterInstance?> on_drop)
    {
        (this.character, this.on_drop) = (character, on_drop);
        SyncToMousePosition();
    }

    public void SyncToMousePosition()
    {
        var camera = EngineUtil.GetGUICamera()!;
        Owner.WorldPosition = camera.ToWorld(Input.Pointer);
        // Outside a scroll view it only follows the pointer.
        if (Owner.GetInParents<ScrollView>() is not { } view) return;

        var corners = view.Get<Rectangle>()!.Corners;
        float margin = EngineUtil.GetRootScale() * scrolls_within * EngineUtil.pixels_per_unit, way = scroll_speed * Clock.RealDt;
        float above_bottom = Input.Pointer.Y - camera.ToScreen(corners[0]).Y, below_top = camera.ToScreen(corners[2]).Y - Input.Pointer.Y;
        var place = view.NormalizedPosition;
        // Near the bottom the position falls towards 0. From 0.3, a frame of 0.02 seconds gives
        // 0.3 - 0.5 * 0.02 = 0.29; Max and Min stop it at the ends.
        if (above_bottom < margin && place.Y > 0) view.NormalizedPosition = place with { Y = MathF.Max(0, place.Y - way) };
        else if (below_top < margin && place.Y < 1) view.NormalizedPosition = place with { Y = MathF.Min(1, place.Y + way) };
    }

    public void Frame(float dt)
    {
        if (character == null) return;
        SyncToMousePosition();
        // Any finger still down keeps the tile hanging, not only the one that picked it up.
        if (Input.Touches.Any(static touch => touch.Phase < TouchPhase.Ended)) return;
        var under = Ui.Hits(Input.Pointer).Select(static hit => hit.Get<CharacterInventoryListItem>())
            .FirstOrDefault(static item => item != null)?.GetCharacterInstance();
        // Letting go over the monster's own tile counts as beside them all, so null is passed.
        on_drop.Raise(under != character ? under : null);
        // With no character left, a further Frame returns at once and can't drop a second time.
        character = null;
        Destroy(Owner);
    }
}
