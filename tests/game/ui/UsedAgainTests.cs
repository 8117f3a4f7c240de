using Engine;
using Vostle;

namespace Tests;

/// <summary>What comes out of the pool again looks as it did when it was new, also when it went back in the midst of a movement.</summary>
public sealed class UsedAgainTests : GameFixture
{
    /// <summary>Uses something in its usual way, or in a very different one.</summary>
    private static SceneObject Use(string what, bool is_other)
    {
        var members = Scene.player_party!.GetViewMembers();
        var (one, two) = is_other ? (members[^1], members[0]) : (members[0], members[^1]);
        switch (what)
        {
            case "a number":
                var number = Pool.Take<DamageView>(Templates.Get("world/damage_text"));
                var damage = new Damage(is_other ? 34567 : 12, DamageType.MAGICAL, is_other ? DamageElement.FIRE : DamageElement.NONE);
                if (is_other) damage.traits.Add(TraitID.BURN);
                number.SpawnAbove(new(damage, false, is_other, false, false, false, null), one.stand, default, 1.2f, 7, null);
                if (is_other) number.Hush();
                return number.Owner;
            case "a missile":
                var bolt = Pool.Take<Bolt>(Templates.Get("world/bolt"), Scene.world.Owner);
                bolt.Fly(one, two);
                return bolt.Owner;
            case "a spark":
                var spark = Pool.Take<HitSpark>(Templates.Get("world/hit_spark"), Scene.world.Owner);
                spark.Show(one);
                return spark.Owner;
            case "a return to life":
                return Pool.Take(Templates.Get("world/resurrection_fx"), one.stand);
            case "a tip":
                var subject = Objects.Find<MainNav>()!.party_button.Owner;
                // As the sign of a trait that just fires.
                if (is_other) subject.Scale = new(3);
                var tip = Objects.Find<TooltipHost>()!.Spawn(subject, is_other ? "Others" : "A team", HorizontalAlignment.MIDDLE, VerticalAlignment.TOP, default);
                subject.Scale = new(1);
                return tip;
            default: throw new ArgumentException(what);
        }
    }

    [Theory]
    [InlineData("a number")]
    [InlineData("a missile")]
    [InlineData("a spark")]
    [InlineData("a return to life")]
    [InlineData("a tip")]
    public void It_looks_new(string what)
    {
        PlayAtHome();
        host.Run(1);
        var looks = new List<Looks>();
        var used = new HashSet<SceneObject>();
        foreach (bool is_other in (bool[])[false, true, true, false])
        {
            var x = Use(what, is_other);
            used.Add(x);
            host.Run(0.15f);
            looks.Add(new(x));
            if (is_other) x.Scale *= 2;
            Pool.Return(x);
        }
        Assert.Single(used);
        Assert.InRange(looks[0].Count, 1, 20);
        string changes = looks[0].Compare(looks[^1]);
        Assert.True(changes == "", changes);
        Assert.NotEqual("", looks[0].Compare(looks[1]));
    }
}
