namespace Vostle;

public enum CharacterTribe
{
    NONE     = -1,
    HUMAN    = 1,
    BEAST    = 2,
    DEMON    = 4,
    UNDEAD   = 8,
    ACCURSED = 16,
}
