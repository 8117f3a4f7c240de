namespace Vostle;

/// <summary>Whoever has beaten the last map of a dimension is asked whether to go on. Without an answer nobody comes back, so the question can't be lost.</summary>
public partial class WorldGenerator
{
    /// <summary>Noted among the lessons: 1 until the player has answered.</summary>
    private const string ascent_name = "ascent";

    /// <summary>The game may have ended, or begun anew, before there was an answer: then it goes on with the question. False when nothing is open.</summary>
    public bool AskAgain()
    {
        if (VostleUtil.GetProfile().GetTutorialProgress(ascent_name) != 1) return false;
        AskForAscent();
        return true;
    }

    public void NoteAnswer()
    {
        var profile = VostleUtil.GetProfile();
        if (profile.GetTutorialProgress(ascent_name) == 1) profile.SetTutorialProgress(ascent_name, 0);
    }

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
