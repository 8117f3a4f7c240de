using Engine;

namespace Vostle;

/// <summary>News about the way, in the sky. They wait while a fight or something greater has the sky for itself, and are forgotten at home.</summary>
public sealed class SystemMessages : Component, IFrame
{
    private const float fade_time = 0.25f, slide_time = 0.5f, slide_way = 200, show_time = 4, more_for_each = 0.5f, least_time = 2.5f;
    private const double between_reminders = 300;

    /// <summary>The first line says it all.</summary>
    private static readonly string small_print = $"\n<color=#{CharacterDataHelpers.ToHex(Tone.Off)}>";

    private readonly List<(string Heading, string Message)> waiting = [];
    private double next_reminder, read_at;

    /// <summary>Its first child slides in; the line itself keeps its place in the column.</summary>
    public Template system_message_line_fab;
    public Direction spawn_side = Direction.LEFT;
    public World? world;
    public Moments? moments;
    public UsedNames? used_names;

    /// <summary>By news, names or large words.</summary>
    public bool IsSkyTaken => Owner.Children.Count > 0 || HasMoment || HasNames;

    public bool HasMoment => moments?.IsShown == true;

    private bool HasNames => used_names?.IsShown == true;

    private bool IsHome => world?.GetCurrentChunk()?.idx.IsHome() == true;

    /// <param name="heading">What the message is about; of several that wait, only the last about the same thing is still true.</param>
    public void AddMessage(string message, string heading = "")
    {
        waiting.RemoveAll(other => other.Heading == heading);
        waiting.Add((heading, message));
        Frame(0);
    }

    /// <summary>What stays true for long is said once in a while.</summary>
    public void Remind(string message)
    {
        if (Clock.RealNow < next_reminder) return;
        next_reminder = Clock.RealNow + between_reminders;
        AddMessage(message);
    }

    public void Frame(float dt)
    {
        if (waiting.Count == 0 && Owner.Children.Count == 0) return;
        bool is_free = !IsHome && !HasMoment && !HasNames && !IsBossHere() && !HasSpeech();
        if (Get<Group>() is { } view) view.Alpha = is_free ? 1 : 0;
        if (Clock.Now >= read_at && HasBlows()) StepAside();
        // Nor on the cover between two maps. What is heard there is about the map ahead, also on the way out of home.
        var scene = VostleUtil.GetPlayScene();
        bool is_under_way = scene?.world_generator.IsTransitioning() == true;
        is_free &= !is_under_way && scene?.GetPlayerParty()?.IsFighting != true;
        if (is_free)
            foreach (var (heading, message) in waiting) Show(heading, message);
        if (is_free || IsHome && !is_under_way) waiting.Clear();
    }

    /// <summary>Up there is his face.</summary>
    private bool IsBossHere() => world?.GetCurrentChunk() is { } map && BiomeIDHelpers.IsBoss(map.GetBiome());

    private bool HasBlows() => world?.characters.Exists(static fighter => fighter.damage_views.Count > 0) == true;

    private static bool HasSpeech() => VostleUtil.GetDialogue()?.active_messages.Exists(static said => said.position == DialoguePosition.TOP) == true;

    /// <summary>Where the fight writes its numbers.</summary>
    private void StepAside()
    {
        read_at = double.PositiveInfinity;
        foreach (var line in Owner.Children)
        {
            var view = line.Get<Group>()!;
            Tweens.Kill(view);
            view.Fade(0, fade_time).OnComplete(() => Destroy(line));
        }
    }

    private void Show(string heading, string message)
    {
        var line = Templates.Make(system_message_line_fab, Owner);
        var (group, plate) = (line.Get<Group>()!, line.Children[0]);
        plate.Child("text")!.Get<Label>()!.Text = message.Replace("\n", small_print);
        var title = plate.Child("heading")!;
        title.Get<Label>()!.Text = heading;
        title.Active = heading != "";
        read_at = Clock.Now + least_time;
        group.Fade(1, fade_time).From(0);
        plate.SlideX(0, slide_time).From(spawn_side == Direction.LEFT ? -slide_way : slide_way).Ease(EaseKind.OutBack);
        group.Fade(0, fade_time).Delay(show_time + more_for_each * (Owner.Children.Count - 1)).OnComplete(() => Destroy(line));
    }

    public void Clear()
    {
        waiting.Clear();
        EngineUtil.DestroyAllChildren(Owner);
    }
}
