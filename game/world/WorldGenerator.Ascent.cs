namespace Vostle;

/// <summary>Whoever has beaten the last map of a dimension is asked whether to go on. Without an answer nobody comes back, so the question can't be lost.</summary>
public partial class WorldGenerator
{
    private void AskForAscent()
    {
        awaiting_ascension = true;
        VostleUtil.GetPlayScene()!.work_area.GoToAscentConsentScene();
    }

    /// <summary>Another screen may take its place, as that of a potion which was used a moment before.</summary>
    private void KeepAsking()
    {
        var play_scene = VostleUtil.GetPlayScene()!;
        bool is_answered = is_transitioning || play_scene.is_respawning;
        if (!is_answered && play_scene.work_area.Get<FabSceneManager>()!.current_scene?.Get<AscentConsentScene>() == null) AskForAscent();
    }
}
