namespace Vostle;

/// <summary>The question after the last map of a dimension: whether to go on to the next one. The party is away until it is answered.</summary>
public partial class WorldGenerator
{
    private void AskForAscent()
    {
        awaiting_ascension = true;
        play_scene.work_area.GoToAscentConsentScene();
    }

    /// <summary>Shows the question again when another screen has taken its place, as that of a potion which was used a moment before.</summary>
    private void KeepAsking()
    {
        bool is_answered = is_transitioning || play_scene.is_respawning;
        if (!is_answered && play_scene.work_area.Get<FabSceneManager>()!.current_scene?.Get<AscentConsentScene>() == null) AskForAscent();
    }
}
