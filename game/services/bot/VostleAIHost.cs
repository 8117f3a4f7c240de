using Engine;

namespace Vostle;

/// <summary>Lets the bot play. It comes back when the game has been restarted.</summary>
public sealed class VostleAIHost : Component, IFrame
{
    /// <summary>Seconds that one step of the bot takes at most.</summary>
    private const float longest_frame = 0.1f;

    /// <summary>Seconds without any change until the party counts as stuck.</summary>
    private const double patience = 300;

    private readonly Watch watch = new();
    private (WorldChunkIndex, long, double) known;
    private double known_since;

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
        LookForStandstill(scene);
    }

    /// <summary>A party that neither fights nor walks: the picture tells why.</summary>
    private void LookForStandstill(PlayScene scene)
    {
        var now = (scene.world.GetCurrentChunk()?.idx ?? default, VostleUtil.GetProfile().data.num_characters_killed, ai!.GetEnemyHealth());
        if (now != known) (known, known_since) = (now, ai.time);
        if (ai.time - known_since < patience) return;
        known_since = double.PositiveInfinity;
        Log.Error($"The party has stood still on map {known.Item1} for {patience} s");
        Storage.Write("ai_standstill.png", Png.Write(Host.Current!.Shot()));
    }
}
