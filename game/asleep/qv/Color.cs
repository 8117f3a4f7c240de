namespace Vostle;

public static partial class QV
{
    /// <summary>Parts from 0 to 1.</summary>
    public record struct Color(float r, float g, float b, float a = 1)
    {
        public static readonly Color red = new(1, 0, 0), green = new(0, 1, 0), blue = new(0, 0, 1), white = new(1, 1, 1), black = new(0, 0, 0);
        public static readonly Color yellow = new(1, 1, 0), cyan = new(0, 1, 1), magenta = new(1, 0, 1), clear = new(0, 0, 0, 0);
        public static readonly Color gray = new(0.5f, 0.5f, 0.5f), grey = gray;

        /// <summary>As bright as it looks.</summary>
        public readonly float grayscale => 0.299f * r + 0.587f * g + 0.114f * b;
        public readonly float maxColorComponent => Math.Max(r, Math.Max(g, b));

        public float this[int index]
        {
            readonly get => index switch { 0 => r, 1 => g, 2 => b, 3 => a, _ => throw Invalid() };
            set
            {
                switch (index)
                {
                    case 0: r = value; break;
                    case 1: g = value; break;
                    case 2: b = value; break;
                    case 3: a = value; break;
                    default: throw Invalid();
                }
            }
        }

        public readonly Color RGBMultiplied(float by) => new(r * by, g * by, b * by, a);
        public readonly Color RGBMultiplied(Color by) => new(r * by.r, g * by.g, b * by.b, a);
        public readonly Color AlphaMultiplied(float by) => this with { a = a * by };

        public static Color Lerp(Color a, Color b, float t) => LerpUnclamped(a, b, QVMath.Clamp01(t));
        public static Color LerpUnclamped(Color a, Color b, float t) => a + (b - a) * t;

        public static Color operator +(Color x, Color y) => new(x.r + y.r, x.g + y.g, x.b + y.b, x.a + y.a);
        public static Color operator -(Color x, Color y) => new(x.r - y.r, x.g - y.g, x.b - y.b, x.a - y.a);
        public static Color operator *(Color x, Color y) => new(x.r * y.r, x.g * y.g, x.b * y.b, x.a * y.a);
        public static Color operator *(Color x, float by) => new(x.r * by, x.g * by, x.b * by, x.a * by);
        public static Color operator *(float by, Color x) => x * by;
        public static Color operator /(Color x, float by) => new(x.r / by, x.g / by, x.b / by, x.a / by);

        /// <summary>Hue, saturation and value from 0 to 1.</summary>
        public static void RGBToHSV(Color color, out float h, out float s, out float v)
        {
            v = color.maxColorComponent;
            float span = v - Math.Min(color.r, Math.Min(color.g, color.b));
            s = v == 0 ? 0 : span / v;
            float sixths = span == 0 ? 0
                : v == color.r ? (color.g - color.b) / span
                : v == color.g ? (color.b - color.r) / span + 2
                : (color.r - color.g) / span + 4;
            h = (sixths < 0 ? sixths + 6 : sixths) / 6;
        }

        public static Color HSVToRGB(float h, float s, float v)
        {
            return new(Part(5), Part(3), Part(1));

            float Part(int offset)
            {
                float k = (offset + h * 6) % 6;
                return v - v * s * QVMath.Clamp01(Math.Min(k, 4 - k));
            }
        }

        private static IndexOutOfRangeException Invalid() => new("Invalid Color index!");
    }
}
