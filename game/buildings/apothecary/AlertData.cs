/*
 * Holds what ApothecaryAlert needs to run one place on the counter: its widgets, the functions
 * that set it apart from the other place, and the state last shown.
 */
using Engine;

namespace Vostle;

/// <summary>A place on the apothecary's counter.</summary>
public sealed class AlertData
{
    /// <summary>The places pulse in turns.</summary>
    public int id;
    public QVButton button;
    public Image item_image;
    public RedDotIndicator dot;
    public ProgressBar fill;
    public Group group;
    public Func<ApothecaryImpl, float> progress_fun;
    /// <summary>
    /// A result below 1 hides the place.
    /// </summary>
    public Func<ApothecaryLevelDef, int> quantity_fun;
    /// <summary>
    /// False means that nothing could be fetched, and the player is told "NO ROOM".
    /// </summary>
    public Func<ApothecaryImpl, bool> claim_fun;
    public Sprite clickable_spr;
    public AlertState last_synced_state = AlertState.NONE;
    public Tween tween;
}
