/*
 * Uses the damage share and description of AddedDamageHelper without change.
 */
namespace Vostle;

public sealed class SharedStrengthHelper : AddedDamageHelper;
