using System.Globalization;

namespace Vostle;

public static partial class QV
{
    /// <summary>Equal within 1e-5 by operator, exactly by <see cref="Equals(Vector2)"/>.</summary>
    public struct Vector2(float x, float y) : IEquatable<Vector2>
    {
        public static readonly Vector2 zero = new(0, 0), one = new(1, 1), up = new(0, 1), down = new(0, -1), left = new(-1, 0), right = new(1, 0);

        public float x = x, y = y;

        public float this[int index]
        {
            readonly get => index switch { 0 => x, 1 => y, _ => throw new IndexOutOfRangeException("Invalid Vector2 index!") };
            set
            {
                if (index == 0) x = value;
                else if (index == 1) y = value;
                else throw new IndexOutOfRangeException("Invalid Vector2 index!");
            }
        }

        public readonly float magnitude => MathF.Sqrt(sqrMagnitude);
        public readonly float sqrMagnitude => Dot(this, this);
        public readonly Vector2 normalized => magnitude > 1e-5f ? this / magnitude : zero;

        public void Set(float x, float y) => (this.x, this.y) = (x, y);
        public void Normalize() => this = normalized;
        public void Scale(Vector2 by) => this = Scale(this, by);
        public readonly float SqrMagnitude() => sqrMagnitude;

        public static float SqrMagnitude(Vector2 v) => v.sqrMagnitude;
        public static Vector2 Scale(Vector2 a, Vector2 b) => new(a.x * b.x, a.y * b.y);
        public static float Dot(Vector2 a, Vector2 b) => a.x * b.x + a.y * b.y;
        public static float Distance(Vector2 a, Vector2 b) => (a - b).magnitude;
        public static Vector2 Min(Vector2 a, Vector2 b) => new(Math.Min(a.x, b.x), Math.Min(a.y, b.y));
        public static Vector2 Max(Vector2 a, Vector2 b) => new(Math.Max(a.x, b.x), Math.Max(a.y, b.y));
        public static Vector2 Reflect(Vector2 direction, Vector2 normal) => direction - 2 * Dot(normal, direction) * normal;
        public static Vector2 ClampMagnitude(Vector2 v, float longest) => v.magnitude > longest ? v.normalized * longest : v;

        public static Vector2 Lerp(Vector2 a, Vector2 b, float t) => LerpUnclamped(a, b, QVMath.Clamp01(t));
        public static Vector2 LerpUnclamped(Vector2 a, Vector2 b, float t) => a + (b - a) * t;

        public static Vector2 MoveTowards(Vector2 from, Vector2 to, float step)
        {
            float distance = Distance(from, to);
            return distance <= step || distance == 0 ? to : from + (to - from) / distance * step;
        }

        /// <summary>Follows a target like a spring that doesn't swing.</summary>
        public static Vector2 SmoothDamp(Vector2 current, Vector2 target, ref Vector2 velocity, float smoothTime, float maxSpeed, float dt)
        {
            float omega = 2 / Math.Max(0.0001f, smoothTime), x = omega * dt;
            float decay = 1 / (1 + x + 0.48f * x * x + 0.235f * x * x * x);
            var change = ClampMagnitude(current - target, maxSpeed * smoothTime);
            var aim = current - change;
            var pull = (velocity + omega * change) * dt;
            velocity = (velocity - omega * pull) * decay;
            var next = aim + (change + pull) * decay;
            if (Dot(target - current, next - target) <= 0) return next;
            velocity = zero;
            return target;
        }

        public static Vector2 operator +(Vector2 a, Vector2 b) => new(a.x + b.x, a.y + b.y);
        public static Vector2 operator -(Vector2 a, Vector2 b) => new(a.x - b.x, a.y - b.y);
        public static Vector2 operator -(Vector2 v) => new(-v.x, -v.y);
        public static Vector2 operator *(Vector2 v, float by) => new(v.x * by, v.y * by);
        public static Vector2 operator *(float by, Vector2 v) => v * by;
        public static Vector2 operator /(Vector2 v, float by) => new(v.x / by, v.y / by);
        public static bool operator ==(Vector2 a, Vector2 b) => (a - b).sqrMagnitude < 1e-10f;
        public static bool operator !=(Vector2 a, Vector2 b) => !(a == b);
        public static implicit operator Vector3(Vector2 v) => new(v.x, v.y);
        public static implicit operator Vector2(Vector3 v) => new(v.x, v.y);

        public readonly bool Equals(Vector2 other) => x.Equals(other.x) && y.Equals(other.y);
        public override readonly bool Equals(object? other) => other is Vector2 v && Equals(v);
        public override readonly int GetHashCode() => x.GetHashCode() ^ y.GetHashCode() << 2;
        public override readonly string ToString() => ToString("F1");
        public readonly string ToString(string format) =>
            $"({x.ToString(format, CultureInfo.InvariantCulture)}, {y.ToString(format, CultureInfo.InvariantCulture)})";
    }
}
