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
        PlayServices.Share<TutorialDialogue>();
    }
}

public static partial class VostleUtil
{
    public static TutorialDialogue? GetDialogue() => Find<TutorialDialogue>();
}
