/*
 * Uses the cleansing chance and cooldown of CleanserHelper as they are.
 */
namespace Vostle;

public sealed class ShockTherapyHelper : CleanserHelper;
