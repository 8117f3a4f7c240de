/*
 * Sets up the laboratory in its various states, to be looked at. OpenPair creates two monsters of
 * one kind and hands them to the scene's own step, which opens the sheet or starts a fusion
 * through Begin. Begin moves the start time back, so that a scene can show a fusion hours old
 * without waiting. Scenes without a network switch it off last, since a fusion can't be started
 * offline.
 */
using Engine;

namespace Vostle;

/// <summary>The laboratory with two monsters of one kind.</summary>
public abstract class SecretLabScene : MachineBench
{
    protected static SecretLab Lab => Objects.Find<SecretLab>()!;

    /// <summary>
    /// The first monster is the target, at level 131 and already fused; the second is the fodder,
    /// at level 1 and never fused.
    /// </summary>
    protected void OpenPair(Action<CharacterInstance, CharacterInstance> then, CharacterPersonality kind = CharacterPersonality.CERBERUS) =>
        Open(BuildingID.SECRET_LAB, 10, () => then(Catch(kind, 131, 2, 148), Catch(kind, 1, 0, 12)));

    private static CharacterInstance Catch(CharacterPersonality kind, long level, int fusion_level, int fusion_quality)
    {
        var monster = Profile.CreateCharacter(CharacterDefStore.Get(kind), true, level, null);
        monster.SetFusion(fusion_level, fusion_quality);
        // The target must be in the inventory: SecretLabImpl looks it up by id and cancels the
        // fusion if it isn't found.
        Profile.AddCharacterToInventory(monster, CharacterSourcesAndSinks.NONE, true);
        return monster;
    }

    protected static void Begin(CharacterInstance target, CharacterInstance fodder, double hours_ago)
    {
        Lab.Open(target, fodder);
        // Presses the real button, so the scene takes the same path as a player. The pair must be
        // open by then, as the press uses the sheet's monsters.
        Lab.slow_fuse_button.Press();
        // Only after the press is there a start time to move. With hours_ago 5 the fusion seems to
        // have begun five hours ago.
        Profile.data.fusion_start_time -= hours_ago * Util.seconds_per_hour;
    }
}

public sealed class SecretLabBench : SecretLabScene
{
    public override void Open() => OpenPair(static (target, fodder) => Lab.Open(target, fodder));
}

/// <summary>The largest monsters, and long numbers.</summary>
public sealed class SecretLabGiantBench : SecretLabScene
{
    public override void Open() => OpenPair(static (target, fodder) =>
    {
        // Replaces the fusion and level that Catch gave, before the sheet reads them.
        target.SetFusion(3, 2160);
        target.SetLevel(1_234_567);
        Lab.Open(target, fodder);
    }, CharacterPersonality.KRAKEN);
}

public sealed class SecretLabHelpBench : SecretLabScene
{
    /// <summary>
    /// No pair is made, so the sheet stays on the help page that Load chose.
    /// </summary>
    public override void Open() => Open(BuildingID.SECRET_LAB, 1, static () => Lab.backend.Open(false));
}

public sealed class FusionBench : SecretLabScene
{
    public override void Open() => OpenPair(static (target, fodder) => Begin(target, fodder, hours_ago: 5));
}

/// <summary>On the card too, nobody can overlook it.</summary>
public sealed class FusionReadyBench : SecretLabScene
{
    /// <summary>
    /// Only the start is moved. SecretLabImpl.Step marks the fusion complete once no time remains.
    /// </summary>
    public override void Open() => OpenPair(static (target, fodder) => Begin(target, fodder, hours_ago: 24));
}

/// <summary>What the cards tell while nobody knows the time.</summary>
public sealed class OfflineCardsBench : SecretLabScene
{
    public override void Open() => OpenPair(static (target, fodder) =>
    {
        Begin(target, fodder, hours_ago: 12);
        Lab.backend.Close();
        NoNetwork.Begin();
    });
}

/// <summary>What the card tells while the sheet is closed.</summary>
public sealed class FusionCardBench : SecretLabScene
{
    public override void Open() => OpenPair(static (target, fodder) =>
    {
        Begin(target, fodder, hours_ago: 12);
        Lab.backend.Close();
    });
}

public sealed class FusionOfflineBench : SecretLabScene
{
    public override void Open() => OpenPair(static (target, fodder) =>
    {
        // The sheet stays open here, so its bar reads (OFFLINE) instead of showing progress.
        Begin(target, fodder, hours_ago: 5);
        NoNetwork.Begin();
    });
}
