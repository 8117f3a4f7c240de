/*
 * Puts a LocalGateway behind a small HTTPS server on the loopback address, so that tests can
 * exercise TLS and HTTP for real. The constructor makes a certificate, starts listening and leaves
 * Serve running in the background; Serve hands a connection to Talk, which reads one request, asks
 * the gateway and writes the answer. Client builds the network that accepts this certificate.
 * Disposing the listener is what ends Serve.
 */
using System.Net;
using System.Net.Security;
using System.Net.Sockets;
using System.Security.Cryptography;
using System.Security.Cryptography.X509Certificates;
using System.Text;
using Engine;
using Vostle;

namespace Tests;

/// <summary>The gateway behind real HTTPS on this machine, with a certificate that only the test trusts.</summary>
internal sealed class HttpsGateway : IDisposable
{
    /// <summary>
    /// Port 0 lets the system pick a free one; Address can name it only once the listener has
    /// started.
    /// </summary>
    private readonly TcpListener listener = new(IPAddress.Loopback, 0);
    private readonly LocalGateway gateway = new(new MemoryFiles());
    private readonly X509Certificate2 certificate;

    public HttpsGateway()
    {
        using var key = ECDsa.Create(ECCurve.NamedCurves.nistP256);
        using var bare = new CertificateRequest("CN=gateway", key, HashAlgorithmName.SHA256)
            .CreateSelfSigned(DateTimeOffset.UtcNow.AddDays(-1), DateTimeOffset.UtcNow.AddDays(1));
        // Exporting and loading again gives a certificate that carries its own private key and
        // outlives the two objects disposed at the end of the constructor.
        certificate = X509CertificateLoader.LoadPkcs12(bare.Export(X509ContentType.Pkcs12), null);
        listener.Start();
        _ = Serve();
    }

    public string Address => $"https://127.0.0.1:{((IPEndPoint)listener.LocalEndpoint).Port}";

    /// <summary>
    /// Compares hashes only, so neither the unknown issuer nor the name "gateway" matters; a
    /// missing certificate gives null and is turned down.
    /// </summary>
    public Network Client() => new(new SocketsHttpHandler
    {
        SslOptions = { RemoteCertificateValidationCallback = (_, shown, _, _) => shown?.GetCertHashString() == certificate.GetCertHashString() },
    });

    public void Dispose()
    {
        listener.Dispose();
        certificate.Dispose();
    }

    private async Task Serve()
    {
        while (true)
        {
            TcpClient client;
            try { client = await listener.AcceptTcpClientAsync(); }
            catch (Exception e) when (e is SocketException or ObjectDisposedException) { return; }
            _ = Talk(client);
        }
    }

    private async Task Talk(TcpClient client)
    {
        using var _ = client;
        await using var stream = new SslStream(client.GetStream());
        try
        {
            await stream.AuthenticateAsServerAsync(certificate);
            using var reader = new StreamReader(stream, Encoding.Latin1);
            string[] request = (await reader.ReadLineAsync())!.Split(' ');
            int length = 0;
            // An empty line ends the headers. "Content-Length:" has 15 characters, so
            // "Content-Length: 42" leaves " 42", which int.Parse reads as 42.
            while (await reader.ReadLineAsync() is { Length: > 0 } header)
                if (header.StartsWith("Content-Length:", StringComparison.OrdinalIgnoreCase)) length = int.Parse(header[15..]);
            // Latin-1 maps one byte to one character, so the length in bytes is also the number of
            // characters to read.
            char[] body = new char[length];
            if (length > 0) await reader.ReadBlockAsync(body);

            var answer = await gateway.Answer(new(request[0], Address + request[1]) { Body = Encoding.Latin1.GetBytes(body) }, default);
            string headers = string.Concat(answer.Headers.Select(header => $"{header.Key}: {header.Value}\r\n"));
            await stream.WriteAsync(Encoding.Latin1.GetBytes($"HTTP/1.1 {answer.Status} x\r\n{headers}Content-Length: {answer.Body.Length}\r\nConnection: close\r\n\r\n"));
            await stream.WriteAsync(answer.Body);
        }
        catch (Exception e) when (e is IOException or System.Security.Authentication.AuthenticationException) { }
    }
}
