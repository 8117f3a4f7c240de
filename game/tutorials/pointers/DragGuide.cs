using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>Shows again and again how a monster is dragged through its team, until somebody takes it.</summary>
public sealed class DragGuide : Component, ILate
{
    /// <summary>Seconds of the hand's way, and from one start to the next.</summary>
    private const double way_time = 1, round_time = 2.2;
    /// <summary>Pictures of the hand.</summary>
    private const int reaching = 1, holding = 2;

    private readonly double made_at = Clock.RealNow;

    public PartyMembersListTutorialHelpers team;
    public CharacterInstance monster;
    public bool to_front;

    public void Late(float dt)
    {
        var columns = team.party_columns;
        var arrow = Get<TutorialPointer>()!.arrow_trans;
        var own = columns.Find(column => column.Exists() && column.IsLive && column.character == monster);
        arrow.Active = own is { is_dragging: false };
        if (!arrow.Active) return;
        var end = to_front ? columns.MaxBy(static column => PlaceOf(column).X)! : columns.MinBy(static column => PlaceOf(column).X)!;
        var (from, to) = (PlaceOf(own!), PlaceOf(end));
        double time = (Clock.RealNow - made_at) % round_time - (round_time - way_time) / 2;
        float done = Ease.Value(EaseKind.InOutSine, (float)Math.Clamp(time / way_time, 0, 1));
        Owner.WorldPosition = Vector2.Lerp(from, to, done);
        arrow.Get<AnimatedImage>()!.SetFrameIdx(time < 0 ? reaching : holding);
    }

    private static Vector2 PlaceOf(PartyMembersListItem column) => EngineUtil.GetWorldCenter(column.portrait.Get<Rectangle>()!);
}
