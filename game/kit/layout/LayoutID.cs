/*
 * Numbers the two orientations of a layout: portrait 0, landscape 1.
 */
namespace Vostle;

public enum LayoutID
{
    PORTRAIT  = 0,
    LANDSCAPE = 1,
}
