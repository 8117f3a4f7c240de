namespace Vostle;

public sealed class LockingTutorial() : Hint("locking", "Lock monsters to avoid accidentally selling or consuming them.", 8)
{
    protected override bool IsTime()
    {
        foreach (var monster in Profile.data.character_inventory)
            if (monster.is_locked) return true;
        return false;
    }
}
