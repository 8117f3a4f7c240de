using Engine;

namespace Vostle;

/// <summary>The heads of enemy bosses reach up to the buttons over the world. The way home turns pale, and what lies over the boss's life goes, until the pointer moves near them.</summary>
public sealed class HeadRoom : Component, IFrame
{
    private const float pale = 0.4f, changes_per_second = 4, needed_for = 3, buttons_height = 30;

    private double needed_until;

    public World world;
    public FastTravelUI fast_travel_ui;
    public TravelModifierControls travel_modifier_controls;

    public void Frame(float dt)
    {
        // A pointer that only lies there, or a finger that has left, wants nothing.
        if ((Input.TimeIdle == 0 || Input.Touches.Count > 0) && Ui.Covers(Owner, Input.Pointer)) needed_until = Clock.RealNow + needed_for;
        float aim = HasBoss() && Clock.RealNow >= needed_until && !Pauser.instance.IsPaused() ? pale : 1, step = changes_per_second * Clock.RealDt;
        var home = fast_travel_ui.home_button.Get<Group>()!;
        home.Alpha += Math.Clamp(aim - home.Alpha, -step, step);
        float shown = (home.Alpha - pale) / (1 - pale);
        travel_modifier_controls.Get<Group>()!.Alpha = shown;
        FloatingTexts.freed_height = buttons_height * (1 - shown);
    }

    private bool HasBoss()
    {
        foreach (var character in world.characters)
            if (character.IsEnemyBoss()) return true;
        return false;
    }
}
