/*
 * Draws two legs per call, at the hind and front x given by the caller, who places the call before
 * or after the trunk. FarLegs makes straight, darker legs; NearLegs adds a knee and a join at the
 * top.
 */
namespace Assets;

/// <summary>Pairs of legs for beasts. The far pair is drawn before the trunk, the near pair after it.</summary>
public static class Legs
{
    extension(Clay clay)
    {
        public void FarLegs(Material material, (double Hind, double Front) x, double top, (double Top, double Foot) radius, Material? hoof = null)
        {
            foreach (double at in (double[])[x.Hind, x.Front])
            {
                clay.Part(material, -.5).Limb((at, top, radius.Top), (at, radius.Foot + .2, radius.Foot));
                // Without a hoof no new part is started, so the foot stays in the leg's part and
                // takes its material.
                if (hoof is { } horn) clay.Patch(horn, -.5).Limb((at - .3, .8, radius.Foot), (at + .8, .8, radius.Foot * .9));
                else clay.Limb((at, radius.Foot * .8, radius.Foot * .8), (at + radius.Foot, radius.Foot * .7, radius.Foot * .7));
            }
        }

        public void NearLegs(Material material, (double Hind, double Front) x, double top, (double Top, double Foot) radius, Material? hoof = null)
        {
            foreach (double at in (double[])[x.Hind, x.Front])
            {
                // Just the hind leg bends, its knee one unit back: a hind x of -6 gives a knee at
                // -7. With radii 3 and 1.5 the knee radius is 4.5 * .48 = 2.16, a little under
                // their mean.
                double knee = at == x.Hind ? at - 1 : at, kneeRadius = (radius.Top + radius.Foot) * .48;
                // Both limbs use the same knee point and radius, so thigh and shin meet without a
                // step.
                clay.Part(material).Join(at, top + radius.Top * .4, radius.Top * 1.75)
                    .Limb((at, top, radius.Top), (knee, top / 2, kneeRadius))
                    .Limb((knee, top / 2, kneeRadius), (at, radius.Foot + .2, radius.Foot));
                if (hoof is { } horn) clay.Patch(horn).Limb((at - .3, .9, radius.Foot), (at + .8, .9, radius.Foot));
                else clay.Limb((at, radius.Foot * .85, radius.Foot * .85), (at + radius.Foot * 1.1, radius.Foot * .75, radius.Foot * .75));
            }
        }
    }
}
