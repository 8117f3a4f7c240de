using Engine;

namespace Vostle;

/// <summary>A team that is left alone at home sets out by itself, the way that costs nothing: nobody who comes back from a coffee should have earned nothing.</summary>
public sealed class SetsOut : Component, IFrame
{
    private const float patience = 45, reading_patience = 180, longest_frame = 0.25f;

    private float time_at_rest;

    public FastTravelUI travel;

    protected override void TurnedOn() => time_at_rest = 0;

    public void Frame(float dt)
    {
        // Whoever comes back to a sleeping game finds the team there.
        time_at_rest += MathF.Min(Clock.RealDt, longest_frame);
        // Whoever moves the mouse is still there, be it only to read.
        float time_alone = MathF.Min(time_at_rest, Input.TimeIdle);
        if (time_alone < patience || !CanGo() || time_alone < reading_patience && Objects.Find<Dialog>() != null) return;
        time_at_rest = 0;
        // No journey that others hear of: the summary of the time away would close, and with it the offer of more gold.
        if (travel.GetFastTraveler().WalkOut()) travel.FadeOut();
    }

    /// <summary>Behind the shop and the players' guide the world sleeps.</summary>
    private bool CanGo() =>
        travel.world.IsLive && travel.first_map_button is { IsLive: true, IsInteractable: true } && !Pauser.instance.IsPaused()
        && Objects.Find<TutorialRunner>()?.IsAnyActive() != true;
}
