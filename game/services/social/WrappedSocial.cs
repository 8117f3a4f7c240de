/*
 * Lets the player sign in through LocalAccount and quietly ignores most of the rest. Authenticate
 * hands over to the user it is given; for localUser that is an AccountUser, which asks
 * LocalAccount.current to sign in. The overrides for boards, achievements and friends do nothing,
 * whereas GetLoading, CreateAchievement and CreateLeaderboard aren't overridden and still throw.
 */
namespace Vostle;

/// <summary>Signs in with the player's account. Boards and friends of such accounts are not used.</summary>
public sealed class WrappedSocial : SocialPlatform
{
    /// <summary>
    /// Made once for each platform object. It can be kept across sign-ins, because it stores
    /// nothing of the account.
    /// </summary>
    public override SocialUser localUser { get; } = new AccountUser();

    public override void Authenticate(SocialUser user, Action<bool>? callback) => user.Authenticate(callback);
    public override void Authenticate(SocialUser user, Action<bool, string>? callback) => user.Authenticate(callback);
    /// <summary>
    /// From here on an empty body takes the place of the exception. The callbacks are not called
    /// either, so nobody may wait for one.
    /// </summary>
    public override void LoadAchievementDescriptions(Action<object[]>? callback) { }
    public override void LoadAchievements(Action<object[]>? callback) { }
    public override void LoadFriends(SocialUser user, Action<bool>? callback) { }
    public override void LoadScores(string board, Action<object[]>? callback) { }
    public override void LoadUsers(string[] user_ids, Action<SocialUser[]>? callback) { }
    public override void ReportProgress(string achievement_id, double progress, Action<bool>? callback) { }
    public override void ReportScore(long score, string board, Action<bool>? callback) { }
    public override void ShowAchievementsUI() { }
    public override void ShowLeaderboardUI() { }

    private sealed class AccountUser : SocialUser
    {
        /// <summary>
        /// Read from the current account at each access, so a sign-in shows at once.
        /// </summary>
        public override bool authenticated => LocalAccount.current.IsSignedIn;
        public override string userName => LocalAccount.current.Name;
        public override string id => LocalAccount.current.Id;

        /// <summary>
        /// The lambda takes two arguments, which picks the overload below; the message is dropped.
        /// </summary>
        public override void Authenticate(Action<bool>? callback) => Authenticate((success, _) => callback?.Invoke(success));

        /// <summary>
        /// The message is empty on success and "sign-in failed" otherwise. Without a callback the
        /// sign-in still runs.
        /// </summary>
        public override void Authenticate(Action<bool, string>? callback) =>
            LocalAccount.current.SignIn(success => callback?.Invoke(success, success ? "" : "sign-in failed"));
    }
}
