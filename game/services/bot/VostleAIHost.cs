using Engine;

namespace Vostle;

/// <summary>Lets the bot play. It comes back when the game has been restarted.</summary>
public sealed class VostleAIHost : Component, IFrame
{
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
        if (is_ai_enabled) ai.Step(dt);
    }
}
