using Engine;

namespace Vostle;

/// <summary>A team that is left alone at home sets out by itself, the way that costs nothing: nobody who comes back from a coffee should have earned nothing.</summary>
public sealed class SetsOut : Component, IFrame
{
    private const float patience = 45, longest_frame = 0.25f;

    private float time_at_rest;

    public FastTravelUI travel;

    protected override void TurnedOn() => time_at_rest = 0;

    public void Frame(float dt)
    {
        // Whoever comes back to a sleeping game finds the team there.
        time_at_rest += MathF.Min(Clock.RealDt, longest_frame);
        if (time_at_rest < patience || Input.TimeSinceTouch < patience || !CanGo()) return;
        time_at_rest = 0;
        travel.GoToFirstMap();
    }

    private bool CanGo() =>
        travel.first_map_button is { IsLive: true, IsInteractable: true } && !Pauser.instance.IsPaused() && Objects.Find<TutorialRunner>()?.IsAnyActive() != true
        && VostleUtil.GetPlayScene()?.GetPlayerParty() is { } party && !party.GetIsDead();
}
