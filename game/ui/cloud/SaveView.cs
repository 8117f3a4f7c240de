/*
 * Holds the four labels of one save and writes ready-made values into them; CloudConflictScene
 * formats the time and gold beforehand. The map's index prints itself counted from one: (1, 11)
 * reads "2|12".
 */
using Engine;

namespace Vostle;

/// <summary>What tells one save from another.</summary>
public sealed class SaveView : Component
{
    public Label time_text;
    public Label gold_text;
    public Label num_captured_text;
    public Label furthest_map_text;

    public void Init(string time, string gold, int num_captured, WorldChunkIndex furthest_map_idx)
    {
        time_text.Text = time;
        gold_text.Text = $"Gold: {gold}";
        num_captured_text.Text = $"Num captured: {num_captured}";
        furthest_map_text.Text = $"Furthest map: {furthest_map_idx}";
    }
}
