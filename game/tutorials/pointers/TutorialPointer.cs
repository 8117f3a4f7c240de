using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>A hand or an arrow whose tip lies on what it points at, also when that moves.</summary>
public sealed class TutorialPointer : Component, ILate
{
    /// <summary>Layout units between an arrow from the side and its target.</summary>
    private const float margin = 6;

    private Rectangle? target;
    private Vector2 offset;

    public Direction dir_to_point;
    public SceneObject arrow_trans;
    public List<FrameList> animations = [];
    /// <summary>Says in every frame where the target is now, if it may be rebuilt.</summary>
    public Func<Rectangle?>? find_target;

    public void Init()
    {
        arrow_trans = Owner.Child("arrow")!;
        arrow_trans.Active = false;
    }

    public void PointAt(Rectangle target, Direction direction, Vector2 offset)
    {
        SetDirection(direction);
        (this.target, this.offset) = (target, offset);
        Follow(target);
    }

    public void PointAt(Vector2 position, Direction direction)
    {
        SetDirection(direction);
        target = null;
        Get<Rectangle>()!.Anchored = position;
    }

    public void Late(float dt)
    {
        if (find_target != null) target = find_target();
        else if (target == null) return;
        // A target that is hidden may come back, as a page does, or what lies under the card of a new monster.
        arrow_trans.Active = target.Exists() && target.IsLive
            && (!Pauser.instance.IsHeldBy(DropMessages.pause_tag) || target.Owner.GetInParents<DropMessages>() != null);
        if (arrow_trans.Active) Follow(target!);
    }

    private void Follow(Rectangle target)
    {
        var rect = Get<Rectangle>()!;
        var place = EngineUtil.SwitchToRectTransform(target, rect) + offset;
        rect.Anchored = new(Whole(place.X), Whole(place.Y));
    }

    /// <summary>A target halfway between two units is found a hair above or below that, by turns: so halves always go up.</summary>
    private static float Whole(float place) => MathF.Floor(place + 0.51f);

    public void SetDirection(Direction direction)
    {
        arrow_trans.Active = true;
        dir_to_point = direction;
        var (place, arrow) = (arrow_trans.Get<Rectangle>()!, arrow_trans);
        float height = place.Height, aside = (Get<Rectangle>()!.Width + height) / 2 + margin;
        place.Anchored = direction switch
        {
            Direction.UP => new(0, -height / 2 * arrow.ScaleX),
            Direction.DOWN => new(0, height / 2),
            Direction.LEFT => new(-aside, 0),
            _ => new(aside, 0),
        };
        if (direction is Direction.DOWN or Direction.LEFT) arrow.Scale = new(1, -1);
        if (direction is Direction.LEFT or Direction.RIGHT) arrow.Rotation = -90;
    }

    public Direction GetDirection() => dir_to_point;

    /// <summary>A large pointer is drawn twice as large, for whole areas.</summary>
    public void SetAnimation(string name, bool is_large = false)
    {
        var chosen = animations.Find(animation => animation.name == name) ?? throw new ArgumentException($"the pointer can't play \"{name}\"");
        var view = arrow_trans.Get<AnimatedImage>()!;
        view.frames = is_large ? [.. chosen.sprites.Select(Enlarged.Of)] : chosen.sprites;
        (view.fps, view.is_looping) = (chosen.fps, true);
        view.SetFrameIdx(0);
        var (place, sprite) = (arrow_trans.Get<Rectangle>()!, view.frames[0]);
        place.Size = new(sprite.Width, sprite.Height);
        place.Pivot = new(sprite.Pivot.X, sprite.Pivot.Y - 0.5f);
        SetDirection(dir_to_point);
        view.Play();
    }
}
