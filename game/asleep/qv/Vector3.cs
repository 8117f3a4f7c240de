using System.Globalization;

namespace Vostle;

public static partial class QV
{
    /// <summary>Equal within 1e-5 by operator, exactly by <see cref="Equals(Vector3)"/>.</summary>
    public struct Vector3(float x, float y, float z) : IEquatable<Vector3>
    {
        public static readonly Vector3 zero = new(0, 0, 0), one = new(1, 1, 1), forward = new(0, 0, 1), back = new(0, 0, -1);
        public static readonly Vector3 up = new(0, 1, 0), down = new(0, -1, 0), left = new(-1, 0, 0), right = new(1, 0, 0);

        public float x = x, y = y, z = z;

        public Vector3(float x, float y) : this(x, y, 0) { }

        public float this[int index]
        {
            readonly get => index switch { 0 => x, 1 => y, 2 => z, _ => throw new IndexOutOfRangeException("Invalid Vector3 index!") };
            set
            {
                if (index == 0) x = value;
                else if (index == 1) y = value;
                else if (index == 2) z = value;
                else throw new IndexOutOfRangeException("Invalid Vector3 index!");
            }
        }

        public readonly float magnitude => MathF.Sqrt(sqrMagnitude);
        public readonly float sqrMagnitude => Dot(this, this);
        public readonly Vector3 normalized => magnitude > 1e-5f ? this / magnitude : zero;

        public void Set(float x, float y, float z) => (this.x, this.y, this.z) = (x, y, z);
        public void Normalize() => this = normalized;
        public void Scale(Vector3 by) => this = Scale(this, by);

        public static Vector3 Normalize(Vector3 v) => v.normalized;
        public static float Magnitude(Vector3 v) => v.magnitude;
        public static float SqrMagnitude(Vector3 v) => v.sqrMagnitude;
        public static Vector3 Scale(Vector3 a, Vector3 b) => new(a.x * b.x, a.y * b.y, a.z * b.z);
        public static float Dot(Vector3 a, Vector3 b) => a.x * b.x + a.y * b.y + a.z * b.z;
        public static Vector3 Cross(Vector3 a, Vector3 b) => new(a.y * b.z - a.z * b.y, a.z * b.x - a.x * b.z, a.x * b.y - a.y * b.x);
        public static float Distance(Vector3 a, Vector3 b) => (a - b).magnitude;
        public static Vector3 Min(Vector3 a, Vector3 b) => new(Math.Min(a.x, b.x), Math.Min(a.y, b.y), Math.Min(a.z, b.z));
        public static Vector3 Max(Vector3 a, Vector3 b) => new(Math.Max(a.x, b.x), Math.Max(a.y, b.y), Math.Max(a.z, b.z));
        public static Vector3 Reflect(Vector3 direction, Vector3 normal) => direction - 2 * Dot(normal, direction) * normal;
        public static Vector3 ClampMagnitude(Vector3 v, float longest) => v.magnitude > longest ? v.normalized * longest : v;
        public static Vector3 ProjectOnPlane(Vector3 v, Vector3 normal) => v - Project(v, normal);

        public static Vector3 Project(Vector3 v, Vector3 normal) =>
            normal.sqrMagnitude < 1e-5f ? zero : normal * (Dot(v, normal) / normal.sqrMagnitude);

        public static Vector3 Lerp(Vector3 a, Vector3 b, float t) => LerpUnclamped(a, b, QVMath.Clamp01(t));
        public static Vector3 LerpUnclamped(Vector3 a, Vector3 b, float t) => a + (b - a) * t;

        public static Vector3 MoveTowards(Vector3 from, Vector3 to, float step)
        {
            float distance = Distance(from, to);
            return distance <= step || distance == 0 ? to : from + (to - from) / distance * step;
        }

        public static Vector3 operator +(Vector3 a, Vector3 b) => new(a.x + b.x, a.y + b.y, a.z + b.z);
        public static Vector3 operator -(Vector3 a, Vector3 b) => new(a.x - b.x, a.y - b.y, a.z - b.z);
        public static Vector3 operator -(Vector3 v) => new(-v.x, -v.y, -v.z);
        public static Vector3 operator *(Vector3 v, float by) => new(v.x * by, v.y * by, v.z * by);
        public static Vector3 operator *(float by, Vector3 v) => v * by;
        public static Vector3 operator /(Vector3 v, float by) => new(v.x / by, v.y / by, v.z / by);
        public static bool operator ==(Vector3 a, Vector3 b) => (a - b).sqrMagnitude < 1e-10f;
        public static bool operator !=(Vector3 a, Vector3 b) => !(a == b);

        public readonly bool Equals(Vector3 other) => x.Equals(other.x) && y.Equals(other.y) && z.Equals(other.z);
        public override readonly bool Equals(object? other) => other is Vector3 v && Equals(v);
        public override readonly int GetHashCode() => x.GetHashCode() ^ y.GetHashCode() << 2 ^ z.GetHashCode() >> 2;
        public override readonly string ToString() => ToString("F1");
        public readonly string ToString(string format)
        {
            var culture = CultureInfo.InvariantCulture;
            return $"({x.ToString(format, culture)}, {y.ToString(format, culture)}, {z.ToString(format, culture)})";
        }
    }
}
