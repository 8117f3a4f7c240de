using Engine;

namespace Assets;

/// <summary>The six colours of each material, from outline to highlight. Shadows turn to purple-blue, lights to yellow.</summary>
public static class Ramps
{
    private static readonly Dictionary<Material, uint[]> all = new()
    {
        //                           outline   deep      shade     base      light     highlight
        [Material.Skin]     = Ramp(0x3b1725, 0x8f4540, 0xc9775a, 0xf0ae80, 0xffd6a8, 0xfff0cf), // people
        [Material.Tan]      = Ramp(0x2f1524, 0x6b3330, 0x9c5640, 0xc98258, 0xe8ad78, 0xfbd9a8), // dark skin, leather face, cloth dummy
        [Material.Olive]    = Ramp(0x181f24, 0x3d4c30, 0x6f7f38, 0xa6ac4a, 0xd6d478, 0xf4f0b4), // ogre, goblin skin
        [Material.Fur]      = Ramp(0x2b1420, 0x5e332d, 0x8f5436, 0xbd7f47, 0xe2b068, 0xf8dd9c), // brown fur, feathers
        [Material.Gray]     = Ramp(0x201b30, 0x47425c, 0x706e86, 0x9c9cab, 0xc8cacf, 0xeff1ec), // grey fur, rats, apes
        [Material.Slate]    = Ramp(0x1a1a30, 0x363a58, 0x55607f, 0x7b8ba6, 0xa9bccc, 0xdbe8ec), // stone, elephant
        [Material.Bone]     = Ramp(0x33253a, 0x7d6a74, 0xb5a690, 0xe3d9b4, 0xf8f3d8, 0xffffff), // bone, horn, teeth, tusk
        [Material.Steel]    = Ramp(0x1c1e36, 0x3f4c6e, 0x6c82a4, 0xa2b9cb, 0xd6e6ea, 0xffffff), // metal, bright
        [Material.Iron]     = Ramp(0x15142a, 0x2c2f4c, 0x474f70, 0x6a7694, 0x9aa9bd, 0xd4e0e6), // metal, dark
        [Material.Gold]     = Ramp(0x3d1a1c, 0x8f4820, 0xcc7e20, 0xf4b934, 0xffe570, 0xfffbd0), // gold, brass, yellow fur, beaks
        [Material.Lime]     = Ramp(0x0f3038, 0x1b6a52, 0x30a058, 0x64d05a, 0xb2f072, 0xf2ffc8), // slime, light green
        [Material.Fire]     = Ramp(0x5a1020, 0xb82820, 0xec5c1e, 0xffa222, 0xffe052, 0xffffd4), // fire, flame feathers
        [Material.Shadow]   = Ramp(0x140f2b, 0x2d2356, 0x4c3982, 0x7556ae, 0xa482d6, 0xd8c0f6), // shadow, null flesh, ghosts' cloaks
        [Material.Wood]     = Ramp(0x2a1420, 0x55321f, 0x805030, 0xa97344, 0xcf9d62, 0xecc88e), // wood, horse
        [Material.Leather]  = Ramp(0x26121f, 0x4d2a26, 0x734031, 0x975d3f, 0xbd8556, 0xdeb27e), // leather, boots, dark feathers
        [Material.Red]      = Ramp(0x32102a, 0x731d3a, 0xac2e3e, 0xdc4f47, 0xf7885e, 0xffc490), // cloth; also skin of beasts
        [Material.Blue]     = Ramp(0x15163d, 0x28367e, 0x315ab8, 0x478de2, 0x78c2f6, 0xc4eeff), // cloth; also skin of beasts
        [Material.Green]    = Ramp(0x0f2a2e, 0x1d5742, 0x32844a, 0x60b452, 0x9edb62, 0xdef596), // cloth; also skin of beasts
        [Material.White]    = Ramp(0x2e2a4a, 0x7377a4, 0xa9b1cc, 0xd9dfec, 0xf6f8fb, 0xffffff), // white cloth, feathers, white armour
        [Material.Demon]    = Ramp(0x2d0a23, 0x6f1432, 0xac2135, 0xe0423c, 0xf97b5c, 0xffbc90), // demon skin
        [Material.Crimson]  = Ramp(0x2a0820, 0x5c1030, 0x8c1a34, 0xbb2f3a, 0xe05a4a, 0xff9c78), // inside of mouths, dark cloth
        [Material.Rot]      = Ramp(0x1a2433, 0x3c555a, 0x618574, 0x92b38c, 0xc5d8a8, 0xeaf3d2), // undead flesh, ghost sails
        [Material.Aqua]     = Ramp(0x0f2440, 0x1b4f78, 0x2583a0, 0x3fb8b8, 0x86e3c8, 0xd6fbe4), // water beasts, crystal, cold fire
        [Material.Pink]     = Ramp(0x3a1236, 0x852c60, 0xc24a7c, 0xee7c98, 0xffb0b4, 0xffe0d8), // cloth; also skin of beasts
        [Material.Purple]   = Ramp(0x220f38, 0x4e2470, 0x7c3a9c, 0xab5cc0, 0xd68fdc, 0xf6c8f2), // cloth; also skin of beasts
        [Material.Orange]   = Ramp(0x3a1420, 0x8a3420, 0xc85a22, 0xf08a34, 0xffb95c, 0xffe6a0), // cloth; also skin of beasts
        [Material.Black]    = Ramp(0x0c0a1c, 0x201d3a, 0x363760, 0x555b85, 0x8089b0, 0xbccbe2), // black armour and fur (blue, so it reads on dark ground)
        [Material.Snow]     = Ramp(0x2e3a66, 0x7a98c6, 0xb2cae6, 0xe0ecf6, 0xfbfdff, 0xffffff), // snow, ghosts
        [Material.Ice]      = Ramp(0x22305a, 0x5478a8, 0x86acd0, 0xbcdcec, 0xe8f8fc, 0xffffff), // ice, glass wings
    };

    /// <summary>Colours for eyes, teeth, lights and flames that are set pixel by pixel.</summary>
    private static readonly Dictionary<char, uint> letters = new()
    {
        ['K'] = Picture.Pixel(0x120c1e), // black
        ['W'] = Picture.Pixel(0xffffff), // white
        ['R'] = Picture.Pixel(0xe8303c), // red
        ['Y'] = Picture.Pixel(0xffe650), // yellow
        ['O'] = Picture.Pixel(0xff9a28), // orange
        ['G'] = Picture.Pixel(0x58d858), // green
        ['B'] = Picture.Pixel(0x3c8cf0), // blue
        ['C'] = Picture.Pixel(0x7cf0f4), // cyan
        ['P'] = Picture.Pixel(0xff7ca8), // pink
        ['V'] = Picture.Pixel(0xa050e0), // violet
        ['D'] = Picture.Pixel(0x4a1830), // dark brown: mouths
        ['M'] = Picture.Pixel(0x8c2038), // dark red: lips, tongues
    };

    public static uint[] Of(Material material) => all[material];

    public static uint Letter(char letter) => letters.TryGetValue(letter, out uint colour)
        ? colour
        : throw new ArgumentException($"'{letter}' is no colour: 0-5 and a-f are tones, {string.Concat(letters.Keys)} fixed colours");

    private static uint[] Ramp(params uint[] colours) => [.. colours.Select(colour => Picture.Pixel(colour))];
}
