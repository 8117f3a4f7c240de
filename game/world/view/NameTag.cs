/*
 * Waits in Frame until the mouse has been idle long enough, then lets Name find the character
 * under it, move the owner there and spawn the bubble. Hide takes the bubble away and clears named
 * and bubble together once the mouse moves or the character is gone, dead or elsewhere.
 */
using Engine;

namespace Vostle;

/// <summary>Says who it is when the mouse comes to rest on somebody in the world.</summary>
public sealed class NameTag : Component, IFrame
{
    private const float wait = 0.35f;

    private bool is_resting;
    private WorldCharacter? named;
    private SceneObject? bubble;

    public World world;

    public void Frame(float dt)
    {
        bool was_resting = is_resting;
        is_resting = Input.TimeIdle >= wait;
        if (named != null && !(is_resting && named.Exists() && named.IsLive && IsUnderMouse(named))) Hide();
        // Asked once, as the rest begins: somebody who walks under a resting mouse later isn't
        // named.
        if (is_resting && !was_resting && Ui.Hits(Input.Pointer) is [var top, ..] && top.Get<MovementControls>() != null) Name();
    }

    private void Name()
    {
        named = world.characters.Find(IsUnderMouse);
        if (named == null) return;
        var middle = named.GetMiddle();
        // From the world's own units to the screen through the main camera, then into the
        // interface camera's space.
        Owner.WorldPosition = EngineUtil.GetGUICamera()!.ToWorld(EngineUtil.GetMainCamera()!.ToScreen(world.Owner.Matrix.At(middle.X, middle.Y)));
        string words = $"{CharacterDataHelpers.GetLocalizedString(named.instance.def.personality)} LVL {named.instance.level}";
        bubble = Objects.Find<TooltipHost>()?.Spawn(Owner, words, HorizontalAlignment.MIDDLE, VerticalAlignment.BOTTOM, default);
    }

    private bool IsUnderMouse(WorldCharacter character) =>
        !character.has_died && character.Covers(world.Owner.Matrix.Back(EngineUtil.GetMainCamera()!.ToWorld(Input.Pointer)));

    private void Hide()
    {
        bubble.OrNone()?.Get<Tooltip>()!.PrettyDespawn();
        (named, bubble) = (null, null);
    }

    protected override void TurnedOff() => Hide();
}
