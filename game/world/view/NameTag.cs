using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>Says who it is when the mouse comes to rest on somebody in the world. While one taps there, it keeps quiet.</summary>
public sealed class NameTag : Component, IFrame
{
    private const float wait = 0.35f, quiet_after_tap = 1.5f, time_to_read = 10;

    private float time_at_rest;
    private long shown_hp;
    private WorldCharacter? named;
    private SceneObject? bubble;

    public World world;

    public void Frame(float dt)
    {
        if (named != null && (Input.TimeIdle is 0 or > time_to_read || Input.TimeSinceTouch < quiet_after_tap || !named.Exists() || named.has_died || !world.IsLive)) Hide();
        if (named != null && named.instance.hp != shown_hp)
        {
            shown_hp = named.instance.hp;
            bubble.OrNone()?.Get<Tooltip>()!.text.Text = Tooltip.WrapText(Describe(named.instance));
        }
        float before = time_at_rest;
        time_at_rest = Input.TimeIdle;
        // Only once: whoever walks under a forgotten mouse isn't meant.
        if (before >= wait || time_at_rest < wait || Input.TimeSinceTouch < quiet_after_tap || !world.IsLive) return;
        if (Ui.Hits(Input.Pointer).FirstOrDefault() is { } top && IsWorldSeen(top)) Name(top.GetInParents<Canvas>());
    }

    /// <summary>Also under the veil of the pause, when there is time to look.</summary>
    private static bool IsWorldSeen(SceneObject top) => top.Get<MovementControls>() != null || Pauser.instance.IsPaused() && top.GetInParents<OverlayHighlighter>() != null;

    /// <param name="veil">The name lies on it.</param>
    private void Name(Canvas? veil)
    {
        if (world.characters.FirstOrDefault()?.Owner.Parent is not { } ground) return;
        var place = ground.Matrix.Back(EngineUtil.GetMainCamera()!.ToWorld(Input.Pointer));
        named = world.characters.Where(character => !character.has_died && character.Covers(place)).MinBy(character => Vector2.Distance(character.GetMiddle(), place));
        if (named == null) return;
        var middle = named.GetMiddle();
        Owner.WorldPosition = EngineUtil.GetGUICamera()!.ToWorld(EngineUtil.GetMainCamera()!.ToScreen(ground.Matrix.At(middle.X, middle.Y)));
        bubble = Objects.Find<TooltipHost>()?.Spawn(Owner, Describe(named.instance), HorizontalAlignment.MIDDLE, VerticalAlignment.BOTTOM, default);
        if (veil != null) bubble?.SetParent(veil.Owner, keepWorld: true);
    }

    private static string Describe(CharacterInstance who)
    {
        string text = $"{CharacterDataHelpers.GetLocalizedString(who.def.personality)} LVL {who.level}\n{NumberAbbreviator.Suffix(who.hp, 3)}/{NumberAbbreviator.Suffix(who.max_hp, 3)} HP";
        return who.def.ability == TraitID.NONE ? text : text + "\n" + TraitHelpers.GetLocalizedName(who.def.ability);
    }

    private void Hide()
    {
        bubble.OrNone()?.Get<Tooltip>()!.PrettyDespawn();
        (named, bubble) = (null, null);
    }

    protected override void TurnedOff() => Hide();
}
