/*
 * Tells the modes that Interrogable switches a Cursor between on enter and exit.
 */
namespace Vostle;

public enum ElCursorMode
{
    NONE          = -1,
    NORMAL        = 0,
    INTERROGATIVE = 1,
}
