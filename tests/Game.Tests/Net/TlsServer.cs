/*
 * Serves a single HTTPS exchange on a loopback port, so that a client's checks of certificates can
 * be tried against a real handshake. The constructor issues the certificate, starts the listener
 * and leaves Serve waiting for a client. A test then reads Certificate, if it wants to trust it,
 * and asks at Address.
 */
using System.Net;
using System.Net.Security;
using System.Net.Sockets;
using System.Security.Cryptography;
using System.Security.Cryptography.X509Certificates;
using System.Text;

namespace KeepTheLamp.Tests.Net;

/// <summary>A server on a real port with a certificate that it signed itself. It answers one request.</summary>
internal sealed class TlsServer : IDisposable
{
    /// <summary>
    /// Port 0 lets the system choose a free port, which Address reads back once the listener has
    /// started.
    /// </summary>
    private readonly TcpListener listener = new(IPAddress.Loopback, 0);

    public TlsServer(string name, byte[] answer)
    {
        Certificate = Issue(name);
        listener.Start();
        // Nobody awaits this task, so a handshake that the client breaks off doesn't fail the test
        // from here.
        _ = Serve(answer);
    }

    public X509Certificate2 Certificate { get; }

    public string Address => $"https://localhost:{((IPEndPoint)listener.LocalEndpoint).Port}/game";

    public void Dispose()
    {
        listener.Stop();
        Certificate.Dispose();
    }

    private async Task Serve(byte[] answer)
    {
        using var client = await listener.AcceptTcpClientAsync();
        await using var line = new SslStream(client.GetStream());
        await line.AuthenticateAsServerAsync(Certificate);
        // One byte is enough to go on, because the answer doesn't depend on the request.
        await line.ReadAtLeastAsync(new byte[4096], 1);
        await line.WriteAsync(Encoding.ASCII.GetBytes($"HTTP/1.1 200 OK\r\nContent-Length: {answer.Length}\r\nConnection: close\r\n\r\n"));
        await line.WriteAsync(answer);
    }

    private static X509Certificate2 Issue(string name)
    {
        using var key = RSA.Create(2048);
        var request = new CertificateRequest($"CN={name}", key, HashAlgorithmName.SHA256, RSASignaturePadding.Pkcs1);
        var names = new SubjectAlternativeNameBuilder();
        names.AddDnsName(name);
        request.CertificateExtensions.Add(names.Build());
        request.CertificateExtensions.Add(new X509BasicConstraintsExtension(certificateAuthority: true, false, 0, critical: true));
        var now = Clock.UtcNow;
        using var certificate = request.CreateSelfSigned(now.AddDays(-1), now.AddDays(1));
        // The copy loaded from the PFX has its own private key, so it outlives the key and the
        // certificate that are disposed on return.
        return X509CertificateLoader.LoadPkcs12(certificate.Export(X509ContentType.Pfx), password: null);
    }
}
