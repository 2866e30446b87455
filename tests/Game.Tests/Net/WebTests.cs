/*
 * Checks which servers Web accepts, and that a question without an answer still ends. Each test
 * gives Web a handler through ConnectTo, and Ask posts and steps the world until the callback has
 * run. A null body is how a refusal or a timeout shows.
 */
using System.Net.Security;
using System.Security.Cryptography.X509Certificates;

namespace KeepTheLamp.Tests.Net;

public sealed class WebTests
{
    private static readonly byte[] answer = [1, 2, 3];

    [TearDown]
    public void Clear() => World.Reset();

    /// <summary>
    /// Address names localhost whatever the certificate says, so the third case fails by name alone
    /// although its certificate is trusted.
    /// </summary>
    [TestCase("localhost", true, ExpectedResult = new byte[] { 1, 2, 3 }, TestName = "A server that proves who it is, is heard")]
    [TestCase("localhost", false, ExpectedResult = null, TestName = "A certificate that nobody vouches for is refused")]
    [TestCase("somebody.else", true, ExpectedResult = null, TestName = "A certificate for another name is refused")]
    public byte[]? Certificates(string name, bool isTrusted)
    {
        using var server = new TlsServer(name, answer);
        Web.ConnectTo(isTrusted ? Trusting(server.Certificate) : new SocketsHttpHandler());

        return Ask(server.Address);
    }

    [Test]
    public void A_question_that_nobody_answers_comes_to_an_end()
    {
        var patience = Web.Patience;
        // Twenty milliseconds end the question well within the ten seconds that Ask allows.
        Web.Patience = TimeSpan.FromMilliseconds(20);
        Web.ConnectTo(new MadeUpServer());

        Assert.That(Ask("https://silent.invalid/"), Is.Null);
        Web.Patience = patience;
    }

    private static byte[]? Ask(string address)
    {
        byte[]? received = null;
        // Kept apart from the body, since null is also a valid end.
        var isDone = false;
        Web.Post(address, [0], (body, _) => (received, isDone) = (body, true));
        SpinWait.SpinUntil(() =>
        {
            World.Step(0);
            return isDone;
        }, TimeSpan.FromSeconds(10));

        Assert.That(isDone, Is.True, "every question ends");
        return received;
    }

    /// <summary>
    /// Makes the given certificate the one accepted root in place of the system's store. The name
    /// is still checked.
    /// </summary>
    private static SocketsHttpHandler Trusting(X509Certificate2 authority) => new()
    {
        SslOptions = new SslClientAuthenticationOptions
        {
            CertificateChainPolicy = new X509ChainPolicy
            {
                TrustMode = X509ChainTrustMode.CustomRootTrust,
                CustomTrustStore = { authority },
                RevocationMode = X509RevocationMode.NoCheck,
            },
        },
    };
}
