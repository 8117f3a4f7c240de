/*
 * Turns a set of proportions, materials and callbacks into a drawn figure. Callers write
 * clay.Person(new() { ... }), and PersonRig passes the clay on to Build, which draws from back to
 * front and runs each callback that is set at its fixed place. The clay remembers the newest part
 * between calls, so torso and head must be drawn directly before Chest and Face.
 */
namespace Assets;

using static Material;

/// <summary>A small figure on two legs with a big head. Fill in what differs; the drawing order of the parts is the order below.</summary>
public sealed class Person
{
    public Material Skin { get; init; } = Material.Skin;
    public Material Top { get; init; } = Blue;
    public Material? Sleeve { get; init; }
    public Material? Glove { get; init; }
    public Material Trousers { get; init; } = Leather;
    public Material Boots { get; init; } = Leather;

    /// <summary>A long robe instead of trousers and boots.</summary>
    public bool Robe { get; init; }

    /// <summary>
    /// Height of the torso's lower edge; with Robe set it still raises shoulders and head, although
    /// no legs are drawn.
    /// </summary>
    public double Legs { get; init; } = 4;
    public double Torso { get; init; } = 8;
    public double Width { get; init; } = 5;
    public double Arms { get; init; } = 1.9;
    public double Head { get; init; } = 6.5;
    public double HeadX { get; init; } = 1;
    public (double X, double Y) FarHand { get; init; } = (8, 8);
    public (double X, double Y) NearHand { get; init; } = (-7, 7);

    /// <summary>Cape, wings, hair behind the body.</summary>
    public Action? Back { get; init; }

    /// <summary>
    /// Runs after the far hand but before legs and torso, so the item covers the hand and the body
    /// covers the item.
    /// </summary>
    public Action? FarItem { get; init; }

    /// <summary>On the torso: it may be tinted, since it is the newest part.</summary>
    public Action? Chest { get; init; }

    /// <summary>On the head, which may be tinted.</summary>
    public Action? Face { get; init; }

    public Action? Hat { get; init; }
    /// <summary>
    /// Runs last, in front of everything else, the near hand included.
    /// </summary>
    public Action? NearItem { get; init; }

    public void Build(Clay clay)
    {
        // The defaults give a shoulder at 4 + 8 - 1 = 11 and a head centre at 12 + 4.68 = 16.68.
        // The head's vertical radius is .92 of Head, so its lower edge dips .2 * Head below the
        // torso's top, and no neck is needed.
        double shoulder = Legs + Torso - 1, head = Legs + Torso + .72 * Head;
        Material sleeve = Sleeve ?? Top, glove = Glove ?? Skin;

        Back?.Invoke();
        clay.Part(sleeve, -.25).Limb((Width - 1.5, shoulder - 1, Arms), (FarHand.X - 1, FarHand.Y, Arms - .3));
        clay.Part(glove, -.1).Oval(FarHand.X, FarHand.Y, Arms + .2, Arms + .2);
        FarItem?.Invoke();
        if (!Robe) BuildLegs(clay);
        BuildTorso(clay, shoulder);
        Chest?.Invoke();
        clay.Part(Skin, .26).Oval(HeadX, head, Head, .92 * Head);
        Face?.Invoke();
        Hat?.Invoke();
        clay.Part(sleeve, .05).Limb((-Width + .5, shoulder - 1, Arms + .3), (NearHand.X + 1, NearHand.Y, Arms));
        clay.Part(glove, .05).Oval(NearHand.X, NearHand.Y, Arms + .3, Arms + .3);
        NearItem?.Invoke();
    }

    private void BuildLegs(Clay clay)
    {
        // Legs start one unit above the torso's lower edge, so the torso drawn next hides their
        // tops. Their x positions are fixed and do not follow Width.
        clay.Part(Trousers, -.25).Limb((2.4, Legs + 1, 2.1), (2.8, 1.5, 1.8));
        clay.Part(Boots, -.15).Limb((2.8, 1.5, 1.6), (4.6, 1.3, 1.4));
        clay.Part(Trousers).Limb((-2.4, Legs + 1, 2.2), (-2.4, 1.5, 1.9));
        clay.Part(Boots).Limb((-2.6, 1.6, 1.8), (-.6, 1.4, 1.5));
    }

    private void BuildTorso(Clay clay, double shoulder)
    {
        // Starts the part that either outline below fills, and that Chest may then tint.
        clay.Part(Top);
        if (Robe)
            clay.Blob((-Width + 1.5, shoulder + 1), (Width - 1.5, shoulder + 1), (Width + 1.5, 3), (Width + 2, 0), (0, -.3), (-Width - 2, 0), (-Width - 1.5, 3));
        else
            clay.Blob((-Width + 1, shoulder + 1), (Width - 1, shoulder + 1), (Width, shoulder - 2), (Width - 1, Legs), (-Width + 1, Legs), (-Width, shoulder - 2));
    }
}

public static class PersonRig
{
    public static void Person(this Clay clay, Person person) => person.Build(clay);
}
