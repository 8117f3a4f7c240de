using Engine;

namespace Vostle;

[Content]
public static class TutorialServices
{
    public static void Register()
    {
        PlayServices.Add<TutorialRunner>(PlayOrder.TUTORIALS);
        PlayServices.Add<OnboardingHelper>(PlayOrder.TUTORIALS);
        PlayServices.Add<OnboardingNotifications>(PlayOrder.TUTORIALS);
        PlayServices.Add<StalemateDetector>(PlayOrder.TUTORIALS);
        PlayServices.Add<PointerMaster>(PlayOrder.TUTORIALS);
        PlayServices.Add(PlayOrder.TUTORIALS, static () => new PlayersGuideSpawner { overlay_fab = Templates.Get("players_guide") });
        PlayServices.Add<PlayersGuidePreloader>(PlayOrder.TUTORIALS);
        PlayServices.Share<TutorialDialogue>();
        PlayServices.Share<TopBlocker>();
        PlayServices.Share<BottomBlocker>();
    }
}

public static partial class VostleUtil
{
    public static TutorialDialogue? GetDialogue() => Find<TutorialDialogue>();
    public static PointerMaster? GetPointerMaster() => Find<PointerMaster>();
    public static TopBlocker? GetTopBlocker() => Find<TopBlocker>();
    public static BottomBlocker? GetBottomBlocker() => Find<BottomBlocker>();
}
