/*
 * Constants for the three audio channel names, usable wherever C# needs a constant.
 */
namespace Vostle;

public static class ChannelNames
{
    public const string gui = "gui";
    public const string sfx = "sfx";
    public const string bgm = "bgm";
}
