/*
 * Turns strength, intelligence and vitality into health, damage, healing and blocking by linear
 * formulas. Health and healing saturate instead of overflowing.
 */
namespace Vostle;

/// <summary>The numbers of monsters.</summary>
public static partial class CharacterDataHelpers
{
    /// <summary>
    /// Comes to 150 * (vit + 1), so 10 vitality gives 1650, but zero vitality gives no health at
    /// all.
    /// </summary>
    public static long GetHPForVit(long vit) => vit == 0 ? 0 : Util.AddSaturated(Util.MultiplySaturated(vit, 150), 150);

    public static Damage GetDamageForStr(long str) => new((int)(3.0 * str + 10.0), DamageType.PHYSICAL, DamageElement.NONE);

    public static Damage GetDamageForInt(long @int) => new((long)(3.0 * @int + 10.0), DamageType.MAGICAL, DamageElement.NONE);

    /// <summary>
    /// Warriors hit with strength, all other classes with intelligence.
    /// </summary>
    public static Damage GetDamageFor(CharacterClass @class, long str, long @int) =>
        @class == CharacterClass.WARRIOR ? GetDamageForStr(str) : GetDamageForInt(@int);

    /// <summary>
    /// Intelligence counts as at least 1, so a heal is never below 8.
    /// </summary>
    public static long GetHealForInt(long @int) => Util.MultiplySaturated(Math.Max(1, @int), 8);

    public static float GetPhysicalBlockingForStr(long str) => str * 0.1f;

    public static float GetMagicalBlockingForInt(long @int) => @int * 0.1f;

    /// <summary>A smooth step from 0 to 1 around <paramref name="a"/>, as wide as <paramref name="b"/>.</summary>
    public static double Switch(float x, float a, float b) => 0.5 + 0.5 * Math.Tanh((x - a) / b);
}
