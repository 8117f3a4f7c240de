/*
 * Lays down what the game may ask of a player's platform, split between the platform and the user
 * it knows. An edition derives from both classes and must supply localUser, authenticated and id.
 * The other members throw the exception built by SocialPlatform.Unsupported until an edition
 * overrides them, so an edition lists just what it can do. VostleSocial.active holds the platform
 * in use.
 */
using Engine;

namespace Vostle;

/// <summary>Where the player has an identity and friends. Each edition supports little of it; what it lacks throws.</summary>
public abstract class SocialPlatform
{
    public abstract SocialUser localUser { get; }

    /// <summary>
    /// The two overloads stand alone: an edition that overrides one of them still throws from the
    /// other.
    /// </summary>
    public virtual void Authenticate(SocialUser user, Action<bool>? callback) => throw Unsupported;
    public virtual void Authenticate(SocialUser user, Action<bool, string>? callback) => throw Unsupported;
    /// <summary>
    /// The exception leaves the call itself and the callbacks below are not run, so a caller can't
    /// learn of a missing feature through its callback.
    /// </summary>
    public virtual bool GetLoading(string board) => throw Unsupported;
    public virtual object CreateAchievement() => throw Unsupported;
    public virtual object CreateLeaderboard() => throw Unsupported;
    public virtual void LoadAchievementDescriptions(Action<object[]>? callback) => throw Unsupported;
    public virtual void LoadAchievements(Action<object[]>? callback) => throw Unsupported;
    public virtual void LoadFriends(SocialUser user, Action<bool>? callback) => throw Unsupported;
    public virtual void LoadScores(string board, Action<object[]>? callback) => throw Unsupported;
    public virtual void LoadUsers(string[] user_ids, Action<SocialUser[]>? callback) => throw Unsupported;
    public virtual void ReportProgress(string achievement_id, double progress, Action<bool>? callback) => throw Unsupported;
    public virtual void ReportScore(long score, string board, Action<bool>? callback) => throw Unsupported;
    public virtual void ShowAchievementsUI() => throw Unsupported;
    public virtual void ShowLeaderboardUI() => throw Unsupported;

    /// <summary>
    /// Builds a new exception at each read, so that no two throws share one object and its stack
    /// trace. SocialUser throws it too.
    /// </summary>
    internal static NotSupportedException Unsupported => new("this edition's platform has nothing of the kind");
}

/// <summary>The player as a platform knows them.</summary>
public abstract class SocialUser
{
    public abstract bool authenticated { get; }
    public virtual string userName => throw SocialPlatform.Unsupported;
    public abstract string id { get; }
    public virtual SocialUser[] friends => throw SocialPlatform.Unsupported;
    public virtual bool underage => throw SocialPlatform.Unsupported;
    public virtual bool isFriend => throw SocialPlatform.Unsupported;
    public virtual string state => throw SocialPlatform.Unsupported;
    public virtual Picture image => throw SocialPlatform.Unsupported;
    public virtual void Authenticate(Action<bool>? callback) => throw SocialPlatform.Unsupported;
    public virtual void Authenticate(Action<bool, string>? callback) => throw SocialPlatform.Unsupported;
    public virtual void LoadFriends(Action<bool>? callback) => throw SocialPlatform.Unsupported;
}
