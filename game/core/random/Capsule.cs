namespace Vostle;

/// <summary>One kind of capsule in a box, and how many are left of it.</summary>
public sealed class Capsule(int id, int og_quantity)
{
    public int id = id;
    public int quantity = og_quantity;
    public int og_quantity = og_quantity;

    public Capsule(Capsule other) : this(other.id, other.og_quantity) => quantity = other.quantity;

    public void Reset() => quantity = og_quantity;
}
