/*
 * Paints the village buildings, one method for each, as small pictures that change with look and
 * frame. A method makes its own VillageBuilder, paints from back to front, and has Garden cover
 * the foot of the walls near the end. A higher look adds storeys, towers or ornaments, mostly by
 * moving the upper rows up and filling the gap; frame drives only the moving parts, which repeat
 * after VillageBuilder.Frames. Only the read-only colour ramps are shared, so calls don't depend
 * on each other. Changing the order of strokes changes what hides what.
 */
namespace Assets;

/// <summary>The buildings of the home base as they are seen from the tower, each with its sign of life. They grow with their level.</summary>
public static class VillageHouses
{
    /// <summary>
    /// Foot is the row below the walls, so a part of height h that stands on the ground begins at
    /// Foot - h. Storey is how many rows the eaves of the merchant's and the apothecary's house
    /// rise at look 1.
    /// </summary>
    private const int Middle = VillageBuilder.Width / 2, Foot = VillageBuilder.Foot, Storey = 9;

    /// <summary>
    /// These are mixed towards the far forest colour once, when the class is first used. Parts
    /// painted straight from Palette, such as flames and lamps, skip that mixing and so stand out
    /// from the pale walls.
    /// </summary>
    private static readonly uint[] red = VillageBuilder.Distant(Palette.Red), violet = VillageBuilder.Distant(Palette.Violet), blue = VillageBuilder.Distant(Palette.Blue),
        green = VillageBuilder.Distant(Palette.Green), plum = VillageBuilder.Distant(Palette.Plum), rose = VillageBuilder.Distant(Palette.Rose), stone = VillageBuilder.Stone, wood = VillageBuilder.Wood, gold = VillageBuilder.Gold;

    /// <summary>
    /// The share of the loop that has passed: frame 3 of 6 gives .5. Frame 5 gives .83 and never 1,
    /// since that would show frame 0 twice. Without the cast the division would give 0.
    /// </summary>
    private static float Part(int frame) => frame / (float)VillageBuilder.Frames;

    /// <summary>An awning over the crates. Later he lives above his shop, and has a gable with a flag.</summary>
    public static Painting Merchant(int look, int frame)
    {
        var house = new VillageBuilder(look, frame);
        // The eaves lie on row 43 at look 0 and on row 34 above that. Chimney, smoke and roof are
        // placed from them and rise along.
        int eaves = Foot - 13 - (look > 0 ? Storey : 0);
        house.Puffs(Middle + 11, eaves - 13, Part(frame), stone);
        // It is painted before the roof, which then hides its lower part. The puffs start two rows
        // above its top.
        house.Painting.Block(Middle + 8, eaves - 11, 4, 10, stone, 2);
        house.Wall(Middle - 11, eaves, 23, VillageBuilder.Plaster);
        house.Roof(Middle, eaves - 10, 15, 28, 10, red);
        house.Door(Middle - 8);
        house.Window(Middle + 4, Foot - 8);
        if (look > 0)
        {
            // The beam covers the line between the storeys, just above where the eaves were at
            // look 0.
            house.Painting.Block(Middle - 12, Foot - 14, 25, 2, wood, 2);
            foreach (int x in (ReadOnlySpan<int>)[Middle - 7, Middle, Middle + 6]) house.Window(x, eaves + 3);
        }
        if (look > 1)
        {
            // The gable's roof closes with a dark row at eaves - 5, which leaves exactly four rows
            // of plaster down to the main eaves.
            house.Roof(Middle - 5, eaves - 13, 1, 11, 8, red);
            house.Painting.Fill(Middle - 8, eaves - 4, 7, 4, VillageBuilder.Plaster[3]);
            house.Painting.Fill(Middle - 6, eaves - 4, 3, 3, Palette.Gold[3]);
            house.Flag(Middle - 5, eaves - 13, gold);
        }
        // Halving x before taking the remainder makes stripes two pixels wide: 0 and 1 are gold, 2
        // and 3 plaster.
        for (int x = 0; x < 12; x++) house.Painting.Column(Middle - 1 + x, Foot - 12, 3, x / 2 % 2 == 0 ? gold[3] : VillageBuilder.Plaster[4]);
        house.Painting.Block(Middle + 8, Foot - 4, 5, 4, wood, 3);
        return house.Garden(Middle - 13, Middle + 14, 3);
    }

    /// <summary>A small castle on its hill, with a flag in the wind. It gets a second tower, and then a keep.</summary>
    public static Painting Barracks(int look, int frame)
    {
        // The hill adds 36 rows below the usual picture, 96 in all. Foot stays on row 56, so the
        // castle is placed as if it stood on flat ground.
        var house = new VillageBuilder(look, frame, hill: 36);
        house.Hill();
        if (look > 1)
        {
            // The keep stands at the back and so comes first; the hall painted next hides its
            // lower 14 rows. Its window sits high enough to stay visible.
            house.Wall(Middle - 3, Foot - 22, 12, stone);
            house.Roof(Middle + 3, Foot - 31, 1, 15, 9, red);
            house.Window(Middle + 2, Foot - 20);
            house.Flag(Middle + 3, Foot - 30, red);
        }
        house.Wall(Middle - 3, Foot - 14, 17, stone);
        house.Battlements(Middle - 2, Foot - 16, 16);
        if (look > 0)
        {
            house.Wall(Middle + 8, Foot - 20, 8, stone);
            house.Battlements(Middle + 8, Foot - 22, 8);
            house.Window(Middle + 11, Foot - 16);
        }
        // The first tower grows by four rows once there is a second one, from row 35 to row 31,
        // and so stays the taller of the two.
        int tower = Foot - 21 - (look > 0 ? 4 : 0);
        house.Wall(Middle - 13, tower, 11, stone);
        house.Battlements(Middle - 13, tower - 2, 11);
        house.Window(Middle - 9, tower + 5);
        house.Door(Middle + 1);
        // The banner moves two pixels to the right to hang in the middle of the second tower,
        // which is 8 wide and begins at Middle + 8.
        int banner = Middle + (look > 0 ? 10 : 8);
        house.Painting.Fill(banner, Foot - 11, 4, 6, red[2]);
        house.Painting.Column(banner, Foot - 11, 6, red[3]);
        // At look 2 the flag flies from the keep instead, so there is just one at any look.
        if (look < 2) house.Flag(Middle - 8, tower, red);
        return house.Garden(Middle - 14, Middle + 14, 4);
    }

    /// <summary>Something simmers under the violet roof; a bottle stands at the door. Later there is a room for herbs above, and a glass house.</summary>
    public static Painting Apothecary(int look, int frame)
    {
        var house = new VillageBuilder(look, frame);
        int eaves = Foot - 13 - (look > 0 ? Storey : 0);
        house.Puffs(Middle - 6, eaves - 13, Part(frame), violet);
        house.Painting.Block(Middle - 9, eaves - 11, 4, 10, stone, 2);
        house.Wall(Middle - 10, eaves, 20, VillageBuilder.Plaster);
        house.Roof(Middle, eaves - 13, 7, 25, 13, violet);
        house.Window(Middle - 6, Foot - 9);
        house.Door(Middle + 2);
        if (look > 0)
        {
            house.Painting.Block(Middle - 11, Foot - 14, 22, 2, wood, 2);
            house.Window(Middle - 5, eaves + 3);
            house.Window(Middle + 3, eaves + 3);
            // Herbs as a zigzag of single pixels: x / 2 % 2 switches between two rows, while x % 3
            // + 1 runs through the shades 1, 3, 2.
            for (int x = 0; x < 20; x += 2) house.Painting[Middle - 10 + x, Foot - 12 + x / 2 % 2] = green[x % 3 + 1];
        }
        if (look > 1)
        {
            house.Painting.Disc(Middle - 14, Foot - 6, 6.5f, 8, blue[2]);
            house.Painting.Disc(Middle - 15, Foot - 7, 4, 5.5f, blue[3]);
            house.Painting.Disc(Middle - 13, Foot - 3, 3.5f, 3, green[2]);
            house.Painting.Column(Middle - 14, Foot - 14, 14, blue[4]);
            // The round glass reaches below the ground, so the rows under Foot are emptied to give
            // it a flat base. This has to happen before Garden, whose grass grows into the same
            // rows.
            house.Painting.Clear(0, Foot, VillageBuilder.Width, 4);
            house.Painting.Disc(Middle + .5f, eaves - 14, 2.2f, 2.2f, Palette.Gold[3]);
        }
        // The result is not returned at once, because the bottle has to stand in front of the
        // bushes.
        house.Garden(Middle - 12, Middle + 13, 5);
        house.Painting.Disc(Middle + 12.5f, Foot - 4, 3.6f, 3.6f, rose[1]);
        house.Painting.Disc(Middle + 12, Foot - 4.5f, 2.5f, 2.5f, rose[2]);
        house.Painting[Middle + 11, Foot - 6] = rose[4];
        house.Painting.Fill(Middle + 11, Foot - 10, 3, 3, VillageBuilder.Plaster[4]);
        return house.Painting;
    }

    /// <summary>A flame between two columns. They get a gable, and that its golden sun.</summary>
    public static Painting Altar(int look, int frame)
    {
        var house = new VillageBuilder(look, frame);
        var painting = house.Painting;
        painting.Block(Middle - 14, Foot - 4, 29, 4, stone, 2);
        painting.Block(Middle - 11, Foot - 7, 23, 3, stone, 2);
        foreach (int x in (ReadOnlySpan<int>)[Middle - 10, Middle + 7])
        {
            // The columns end on row Foot - 8, right on top of the upper step. The left one is a
            // shade lighter.
            painting.Block(x, Foot - 23, 4, 16, stone, x < Middle ? 3 : 2);
            painting.Block(x - 1, Foot - 25, 6, 3, stone, 3);
        }
        if (look > 0)
        {
            painting.Block(Middle - 13, Foot - 28, 27, 4, stone, 3);
            // Eight rows of roof and their dark eaves end at Foot - 29, directly on the beam.
            house.Roof(Middle, Foot - 37, 1, 27, 8, look > 1 ? violet : stone);
        }
        if (look > 1)
        {
            painting.Disc(Middle + .5f, Foot - 31, 3, 3, Palette.Gold[3]);
            painting.Disc(Middle, Foot - 31.5f, 1.6f, 1.6f, Palette.Gold[4]);
            foreach (int x in (ReadOnlySpan<int>)[Middle - 10, Middle + 7]) painting.Fill(x, Foot - 17, 4, 2, gold[3]);
        }
        painting.Block(Middle - 4, Foot - 12, 9, 5, stone, 2);
        // The flame sways once and stretches twice in a loop, so both movements close without a
        // jump. Frame 0 has lean 0 and tall 6; frame 1 has about .87 and 4.5.
        float lean = MathF.Sin(Part(frame) * MathF.Tau), tall = 5 + MathF.Cos(Part(frame) * MathF.Tau * 2);
        painting.Disc(Middle + .5f, Foot - 15, 3.4f, 3.4f, Palette.Violet[2]);
        // The centre rises by .7 of tall and the radius is .8 of it, so the lower end hardly moves
        // while the tip goes up and down.
        painting.Disc(Middle + .5f + lean, Foot - 15 - tall * .7f, 1.8f, tall * .8f, Palette.Violet[3]);
        painting.Disc(Middle + .5f, Foot - 14.5f, 1.8f, 2.2f, Palette.Rose[4]);
        return house.Garden(Middle - 15, Middle + 15, 6);
    }

    /// <summary>High up on a hill a telescope looks out of the dome; something moves in the tank. The tank grows too, and at last there is an aerial whose light blinks.</summary>
    public static Painting SecretLab(int look, int frame)
    {
        var house = new VillageBuilder(look, frame, hill: 36);
        var painting = house.Painting;
        house.Hill();
        // From look 1 on the house rises by eight rows, and the tank grows from 14 to 21.
        int up = look > 0 ? Storey - 1 : 0, tank = look > 0 ? 21 : 14;
        // The dome is made of whole discs. The wall painted later hides their lower halves, so it
        // has to follow them.
        painting.Disc(Middle - 3, Foot - 16 - up, 10.5f, 10, blue[1]);
        painting.Disc(Middle - 5, Foot - 17.5f - up, 7, 7, blue[2]);
        painting.Disc(Middle - 7, Foot - 20 - up, 3, 2.5f, blue[3]);
        painting.Line(Middle - 1, Foot - 22 - up, Middle + 7, Foot - 30 - up, 3, stone[2]);
        painting.Line(Middle - 1, Foot - 23 - up, Middle + 6, Foot - 30 - up, 1, stone[4]);
        house.Wall(Middle - 13, Foot - 15 - up, 21, stone);
        painting.Row(Middle - 14, Foot - 16 - up, 23, look > 1 ? gold[3] : stone[3]);
        house.Door(Middle - 10);
        house.Window(Middle, Foot - 10);
        // The test of look inside the loop condition means there are no upper windows at look 0,
        // and three otherwise.
        for (int x = Middle - 9; look > 0 && x < Middle + 6; x += 6) house.Window(x, Foot - 20);
        painting.Fill(Middle + 8, Foot - tank, 9, tank, stone[0]);
        painting.Fill(Middle + 9, Foot - tank, 7, tank, Palette.Green[2]);
        painting.Column(Middle + 10, Foot - tank + 2, tank - 5, Palette.Green[4]);
        painting.Block(Middle + 8, Foot - tank - 2, 9, 3, stone, 2);
        // The second bubble runs half a loop ahead. Multiplying before dividing keeps the steps
        // even in whole numbers: with tank 14, steps 0, 3 and 5 rise by 0, 4 and 7 rows.
        for (int bubble = 0; bubble < 2; bubble++) painting[Middle + 12 + bubble * 2, Foot - 3 - (frame + bubble * 3) % VillageBuilder.Frames * (tank - 5) / VillageBuilder.Frames] = Palette.Green[4];
        if (look > 1)
        {
            painting.Column(Middle - 11, Foot - 40, 16, stone[1]);
            painting.Row(Middle - 13, Foot - 36, 5, stone[2]);
            // Bright for the first half of the loop, dim for the second.
            painting.Disc(Middle - 10.5f, Foot - 41, 1.8f, 1.8f, frame < VillageBuilder.Frames / 2 ? Palette.Red[3] : red[1]);
        }
        return house.Garden(Middle - 14, Middle + 16, 7);
    }

    /// <summary>A crooked copper hat over the fire. It grows taller, and gets a ball of glass in which something glows.</summary>
    public static Painting Alchemist(int look, int frame)
    {
        var house = new VillageBuilder(look, frame);
        var painting = house.Painting;
        int up = look > 0 ? Storey - 2 : 0;
        house.Puffs(Middle + 11, Foot - 22 - up, Part(frame), green);
        painting.Block(Middle + 9, Foot - 20 - up, 4, 14 + up, wood, 3);
        if (look > 1)
        {
            // The second chimney is half a loop out of step with the first; % 1 brings the sum
            // back below 1, so frame 3 gives 0.
            house.Puffs(Middle - 13, Foot - 19, (Part(frame) + .5f) % 1, rose);
            painting.Block(Middle - 14, Foot - 17, 3, 14, wood, 3);
        }
        painting.Disc(Middle - 1, Foot - 5 - up, 12.5f, 12, plum[1]);
        painting.Disc(Middle - 3, Foot - 6 - up, 9.5f, 10, plum[2]);
        // The body has moved up by seven rows, and this wall fills the space between it and the
        // ground.
        if (look > 0) house.Wall(Middle - 13, Foot - 5 - up, 25, plum);
        // Cuts off what the round body leaves below the ground, before Garden plants its grass
        // there.
        painting.Clear(0, Foot, VillageBuilder.Width, 4);
        for (int down = 0; down < 16; down++)
            for (int x = -down * 3 / 4; x <= down * 3 / 4; x++)
                painting[Middle + x + (15 - down) * (15 - down) / 32, Foot - 28 - up + down] = wood.At((x < -down / 4 ? 4 : x < down / 3 ? 3 : 2) - (down % 4 == 3 ? 1 : 0));
        painting.Row(Middle - 12, Foot - 13 - up, 24, wood[1]);
        house.Door(Middle - 9);
        if (look > 0) foreach (int x in (ReadOnlySpan<int>)[Middle - 8, Middle - 1, Middle + 6]) house.Window(x, Foot - 16);
        if (look > 1)
        {
            // The ball sits on the bent tip, at Middle + 7. Its row is fixed because up is always
            // 7 at this look.
            painting.Disc(Middle + 7, Foot - 37, 3.6f, 3.6f, green[2]);
            painting.Disc(Middle + 6.5f, Foot - 37.5f, 2.2f + frame % 3 * .3f, 2.2f + frame % 3 * .3f, Palette.Green[4]);
        }
        painting.Disc(Middle + 3, Foot - 4, 4, 4.5f, Palette.Ink[1]);
        // The fire flickers with periods of 2 and 3 frames. Both divide the 6 frames of the loop,
        // so it closes smoothly.
        painting.Disc(Middle + 3, Foot - 3, 2.8f, 3 + frame % 2 * .6f, Palette.Red[3]);
        painting.Disc(Middle + 3 + frame % 3 * .5f - .5f, Foot - 2.5f, 1.6f, 2, Palette.Gold[3]);
        return house.Garden(Middle - 13, Middle + 13, 8);
    }
}
