/*
 * Presents each edition's player and score board through the SocialPlatform and SocialUser types.
 * The portal users keep no data of their own: every property asks the bridge again, so a login
 * that changes there shows at once.
 */
namespace Vostle;

/// <summary>The player as a portal knows them.</summary>
public abstract class PortalUser(PortalBridge portal) : SocialUser
{
    /// <summary>
    /// Whoever is not a guest on the portal counts as signed in.
    /// </summary>
    public override bool authenticated => !portal.GetIsGuest();
    public override string userName => portal.GetUserName();
    public override string id => portal.GetUserID();
}

public sealed class QuilletUser() : PortalUser(Quillet.Instance);

public sealed class PorvUser() : PortalUser(Porvane.Instance);

public sealed class QuilletSocial : SocialPlatform
{
    /// <summary>
    /// Making the user reads Quillet.Instance, which creates the bridge if there is none yet.
    /// </summary>
    public override SocialUser localUser => new QuilletUser();
    /// <summary>
    /// The score is dropped and the callback is not called, so nothing may wait for it.
    /// </summary>
    public override void ReportScore(long score, string board, Action<bool>? callback) { }
}

public sealed class PorvSocial : SocialPlatform
{
    public override SocialUser localUser => new PorvUser();

    /// <summary>The portal's statistics hold 32 bits.</summary>
    public override void ReportScore(long score, string board, Action<bool>? callback) => Porvane.Instance.SubmitStatistic(board, unchecked((int)score));
}

/// <summary>For whoever works on the game: signed in already.</summary>
public sealed class EditorSocial : SocialPlatform
{
    public override SocialUser localUser => new EditorUser();
    public override void ReportScore(long score, string board, Action<bool>? callback) { }

    private sealed class EditorUser : SocialUser
    {
        public override bool authenticated => true;
        public override string id => LocalAccount.current.Id;
    }
}
