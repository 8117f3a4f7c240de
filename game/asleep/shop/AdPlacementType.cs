/*
 * Tells rewarded videos from interstitial ones, with -1 for neither.
 */
namespace Vostle;

public enum AdPlacementType
{
    NONE               = -1,
    REWARDED_VIDEO     = 0,
    INTERSTITIAL_VIDEO = 1,
}
