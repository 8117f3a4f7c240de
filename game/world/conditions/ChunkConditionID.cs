namespace Vostle;

public enum ChunkConditionID
{
    TRIBAL_DISADVANTAGE = 0,
}
