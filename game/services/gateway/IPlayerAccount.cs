namespace Vostle;

/// <summary>Who plays, by the word of the platform. Answers come in a later frame.</summary>
public interface IPlayerAccount
{
    bool IsSignedIn { get; }

    string Id { get; }

    string Name { get; }

    /// <summary>Proves the player to the game's server. From the last sign-in; may be used already.</summary>
    string AuthCode { get; }

    void SignIn(Action<bool> on_complete);

    void RenewAuthCode(Action<string> on_complete);
}
