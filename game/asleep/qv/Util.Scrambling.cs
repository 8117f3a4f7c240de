using System.Text;

namespace Vostle;

public static partial class Util
{
    public static byte[] XOREncrypt(byte[] bytes, byte encryption_key) =>
        Array.ConvertAll(bytes, b => (byte)(b ^ encryption_key));

    public static byte[] XORDecrypt(byte[] bytes, byte encryption_key) => XOREncrypt(bytes, encryption_key);

    /// <summary>Scrambles a text. What is no valid text afterwards is lost; only bytes can always be restored.</summary>
    public static string XOREncrypt(string str, byte encryption_key) =>
        Encoding.UTF8.GetString(XOREncrypt(Encoding.UTF8.GetBytes(str), encryption_key));

    public static string XORDecrypt(string str, byte encryption_key) => XOREncrypt(str, encryption_key);
}
