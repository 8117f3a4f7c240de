/*
 * Lists the platforms; VelmoraAnalyticsClient.Init sends the member's name as text.
 */
namespace Vostle;

public enum VelmoraPlatform
{
    ANDROID = 0,
    WEBGL   = 1,
    EDITOR  = 2,
    IOS     = 3,
    WINDOWS = 4,
    UNKNOWN = 5,
}
