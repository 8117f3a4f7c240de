using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>Points at parts of the interface.</summary>
public sealed class PointerMaster : Component
{
    /// <summary>How far a hand nods, in layout units, and for how many seconds.</summary>
    private const float insistence = 10, insisting_time = 0.5f;
    /// <summary>Layout units from the top of the world to the tip of the large hand, which taps below the counters.</summary>
    private const float below_top = 27.5f;

    private readonly AudioClip? denied_sfx = AudioClips.Get("denied");
    private readonly List<SceneObject> active_pointer_gos = [];

    public Template pointer_fab = Templates.Get("tutorial_pointer");
    public Canvas canvas;

    protected override void Started() => canvas ??= EngineUtil.GetGUICanvas()!;

    /// <summary>The offset is counted from the target's pivot.</summary>
    public TutorialPointer PointAt(Rectangle target, Direction direction, Vector2 offset)
    {
        var pointer = Make();
        pointer.PointAt(target, direction, offset);
        return pointer;
    }

    public TutorialPointer PointAt(Vector2 position, Direction direction)
    {
        var pointer = Make();
        pointer.PointAt(position, direction);
        return pointer;
    }

    /// <summary>The offset is counted from the target's middle.</summary>
    public TutorialPointer PointAt(Component target, Direction direction, float x, float y)
    {
        var rect = target.Get<Rectangle>()!;
        return PointAt(rect, direction, (rect.Min + rect.Max) / 2 + new Vector2(x, y));
    }

    /// <summary>A hand that taps.</summary>
    public TutorialPointer TapAt(Component target, float x, float y)
    {
        var pointer = PointAt(target, Direction.UP, x, y);
        pointer.SetAnimation("tapping");
        return pointer;
    }

    /// <summary>A hand that taps beside the price, where it hides neither that nor the words below the team. It stays with the monster.</summary>
    public TutorialPointer TapAtLevel(CharacterLevelButton button)
    {
        var (page, monster) = (button.Owner.GetInParents<PartyMembersList>()!, button.Owner.GetInParents<PartyMembersListItem>()!.character);
        var pointer = TapAt(button, 19, 7);
        pointer.find_target = () => page.GetColumn(monster)?.level_up_button.Get<Rectangle>();
        return pointer;
    }

    /// <summary>
    /// A large hand that taps at the sky, above the fight: a tap anywhere in the world will do. It stands where the buttons for the way appear after
    /// the first outpost, when nobody needs it any more.
    /// </summary>
    public TutorialPointer TapAtWorld(TransitionOverlay world)
    {
        var pointer = TapAt(world, 52, world.Get<Rectangle>()!.Height / 2 - below_top);
        pointer.SetAnimation("tapping", is_large: true);
        pointer.arrow_trans.Get<AnimatedImage>()!.fps = 8;
        // While the map changes there is nothing to be seen.
        pointer.find_target = () => world.bg.Owner.Active ? null : world.Get<Rectangle>();
        return pointer;
    }

    /// <summary>A hand that drags a monster to one end of its team.</summary>
    public void Drag(PartyMembersListTutorialHelpers team, CharacterInstance monster, bool to_front)
    {
        var pointer = PointAt(Vector2.Zero, Direction.UP);
        pointer.SetAnimation("tapping");
        pointer.arrow_trans.Get<AnimatedImage>()!.Pause();
        pointer.Owner.Add(new DragGuide { team = team, monster = monster, to_front = to_front });
    }

    private TutorialPointer Make()
    {
        var pointer = Templates.Make<TutorialPointer>(pointer_fab, canvas.Owner);
        pointer.Init();
        active_pointer_gos.Add(pointer.Owner);
        return pointer;
    }

    /// <summary>The hands nod: the player has tapped elsewhere.</summary>
    public void Insist()
    {
        foreach (var pointer in active_pointer_gos)
        {
            var arrow = pointer.Get<TutorialPointer>()!.arrow_trans;
            if (!Tweens.IsAnimating(arrow)) arrow.PunchPosition(new(0, insistence), insisting_time, vibrato: 4).Real();
        }
        if (active_pointer_gos.Count > 0) EngineUtil.GetAudioPlayer()?.Play(denied_sfx, ignore_pause: true);
    }

    public void StopPointing()
    {
        for (int i = active_pointer_gos.Count - 1; i >= 0; i--) Destroy(active_pointer_gos[i]);
        active_pointer_gos.Clear();
    }

    public void StopPointing(TutorialPointer? pointer)
    {
        if (pointer == null) return;
        active_pointer_gos.Remove(pointer.Owner);
        Destroy(pointer.Owner);
    }

    /// <summary>The canvas of the pointers that are made from now on.</summary>
    public void SetCanvas(Canvas canvas) => this.canvas = canvas;
}
