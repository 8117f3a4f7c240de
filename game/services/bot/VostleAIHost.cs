using Engine;

namespace Vostle;

/// <summary>Lets the bot play. It comes back when the game has been restarted.</summary>
public sealed class VostleAIHost : Component, IFrame
{
    private const float longest_frame = 0.1f;

    private readonly Watch watch = new();

    public VostleAIConfig config = new();
    public VostleAI? ai;
    public bool is_ai_enabled = true;

    public static VostleAIHost Place(VostleAIConfig config)
    {
        var host = new VostleAIHost { config = config };
        Templates.Place(new SceneObject("bot") { host }).KeepOverScenes();
        return host;
    }

    public void Frame(float dt)
    {
        if (VostleUtil.GetPlayScene() is not { achievements: not null } scene) return;
        if (ai?.play_scene != scene)
        {
            ai?.Stop();
            ai = new(scene, config);
            ai.Start();
        }
        watch.Look(scene);
        // A window that pauses the game must be answered, too.
        if (is_ai_enabled) ai.Step(MathF.Min(Clock.RealDt, longest_frame));
    }
}
