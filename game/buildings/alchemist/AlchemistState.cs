namespace Vostle;

/// <summary>Saved: what the three sections of the alchemist work on. A section is busy while its cooldown end is above 0.</summary>
public sealed class AlchemistState
{
    public ItemInstance? transformer_input;
    public ItemInstance? transformer_output;
    public double transformer_cooldown_end = -1;
    public ItemInstance? condenser_input_0;
    public ItemInstance? condenser_input_1;
    public ItemInstance? condenser_output;
    public double condenser_cooldown_end = -1;
    public List<CharacterInstance>? rarifier_inputs;
    public CharacterInstance? rarifier_output;
    public double rarifier_cooldown_end = -1;
}
