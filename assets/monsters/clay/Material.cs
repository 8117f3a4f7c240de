namespace Assets;

/// <summary>What a part of a monster is made of. Each has six colours in <see cref="Ramps"/>; there are no others.</summary>
public enum Material
{
    Skin, Tan, Olive, Fur, Gray, Slate, Bone, Steel, Iron, Gold, Lime, Fire, Shadow, Wood, Leather,
    Red, Blue, Green, White, Demon, Crimson, Rot, Aqua, Pink, Purple, Orange, Black, Snow, Ice,
}
