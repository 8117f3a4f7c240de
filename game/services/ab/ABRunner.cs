/*
 * Answers which group the player is in: GetExperimentGroup returns the stored one, or else draws a
 * group, saves it through JoinGroup and reports it. JoinGroup can also be called by itself to set
 * or replace a group. An experiment must be in experiment_defs before its group is first drawn.
 */
using Engine;

namespace Vostle;

/// <summary>Puts each player into one group of an experiment, for good.</summary>
public sealed class ABRunner : Component
{
    private static ABRunner? current;

    private readonly VostleProfileModel profile = VostleUtil.GetProfile();

    /// <summary>None is under way.</summary>
    public readonly List<ABExperimentDef> experiment_defs = [];
    /// <summary>Who tries out the wormholes, whatever is drawn.</summary>
    public string tester_username = "";

    static ABRunner() => Host.OnReset(() => current = null);

    public static ABRunner instance
    {
        get
        {
            if (current.Exists()) return current;
            var go = Templates.Place(new SceneObject("ab_runner") { new ABRunner() });
            go.KeepOverScenes();
            return current = go.Get<ABRunner>()!;
        }
    }

    public void JoinGroup(string experiment_name, ABGroup group)
    {
        if (Find(experiment_name) is { } known) known.group = group;
        else profile.data.ab_groups.Add(new(experiment_name, group));
        profile.SaveLocal();
    }

    public ABGroup GetExperimentGroup(string experiment_name)
    {
        if (Find(experiment_name) is { } known) return known.group;
        // A stored group is returned before this point, so a missing definition throws just for
        // names not yet in the profile.
        var def = experiment_defs.Find(def => def.name == experiment_name)
            ?? throw new ArgumentException($"an experiment with the name {experiment_name} does not exist");
        var group = Draw(def);
        // This comes before JoinGroup, so that B is what gets saved and reported. The tester's
        // name must be given in lower case, as the profile's name is lowered before they are
        // compared.
        if (experiment_name == "wormholes" && tester_username != "" && profile.data.last_username.ToLowerInvariant() == tester_username) group = ABGroup.B;
        JoinGroup(experiment_name, group);
        VostleAnalytics.JoinExperiment(def.name, group);
        return group;
    }

    private ABPair? Find(string experiment_name) => profile.data.ab_groups.Find(pair => pair.experiment_name == experiment_name);

    /// <summary>A hundred capsules; 0.29 are 29 of them only in single precision.</summary>
    private static ABGroup Draw(ABExperimentDef def)
    {
        var box = new Gachapon(auto_reset: false);
        // The cast cuts off the rest, so a share below 0.01 becomes 0.
        foreach (var (group, proportion) in def.proportions) box.Add(new((int)group, (int)(proportion * 100)));
        return (ABGroup)box.Pull();
    }
}

public static partial class VostleUtil
{
    public static ABRunner GetABRunner() => ABRunner.instance;
}
