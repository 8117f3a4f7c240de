using System.Numerics;
using Engine;

namespace Vostle;

/// <summary>What happens after a purchase: the knob turns, everything in the machine tumbles, and a capsule comes out.</summary>
public sealed partial class BoxListItem
{
    /// <summary>Seconds in which the capsule drops into the slot, and after which its card comes.</summary>
    private const float drops_for = 0.25f, shown_for = 1;

    public AudioClip drop_clip;
    public SceneObject lamps;
    public SparkBurst burst;

    /// <summary>True from the purchase until the new monster's card may show.</summary>
    public bool is_pulling;

    public void RunPullCeremony() => Run(PullCeremony());

    private IEnumerator<Wait> PullCeremony()
    {
        is_pulling = true;
        try
        {
            EngineUtil.GetAudioPlayer()?.Play(pull_clip, 1, ignore_pause: true);
            var rarity_acquired = product!.last_pulled!.def.rarity;
            bool has_turned = false;
            knob.Play(() => has_turned = true);
            lamps.Active = true;
            Tumble();
            VostleAnalytics.GachaPull(product.Id, rarity_acquired);
            yield return Wait.Until(() => has_turned);

            var capsule = Eject(rarity_acquired);
            EngineUtil.GetAudioPlayer()?.Play(drop_clip, ignore_pause: true);
            SyncCapsules();
            knob.Stop();
            yield return Wait.RealSeconds(drops_for);
            burst.Fire(Tone.Bright, 12);
            capsule.Jump(capsule.Position, 4, 0.5f, 2).Real();
            yield return Wait.RealSeconds(shown_for - drops_for);
            // The capsule stays until the monster's card has come over it.
            Tweens.Later(drops_for, () => Destroy(capsule)).Real().Bind(capsule);
        }
        finally
        {
            lamps.Active = false;
            is_pulling = false;
        }
    }

    private SceneObject Eject(CharacterRarity rarity)
    {
        var capsule = Templates.Make<GachaCapsuleView>(capsule_fab, slot);
        capsule.Init((int)rarity);
        // The capsule is dark, so that its rarity stays a surprise.
        capsule.SetDepth(2);
        var floor = capsule.Get<Rectangle>()!.Anchored = new(3, 1);
        capsule.Owner.Slide(floor, drops_for).From(floor + new Vector2(0, 20)).Ease(EaseKind.OutBounce).Real();
        return capsule.Owner;
    }
}
