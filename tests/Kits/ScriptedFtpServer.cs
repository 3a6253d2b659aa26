/*
 * Plays the server's side of FTP for the upload tests. The constructor opens one listener for
 * commands and one for data, then starts a background thread in Serve, which hands each command
 * connection to Session. Session answers line by line and leaves STOR, LIST and NLST to Transfer,
 * which takes the data connection. Files, Directories and GotPassword are written on that thread
 * without a lock, so read them after the client's call has returned.
 */
using System.Net;
using System.Net.Security;
using System.Net.Sockets;
using System.Security.Authentication;
using System.Security.Cryptography.X509Certificates;

namespace Convoy.Tests;

/// <summary>Just enough of an FTP server on the loopback address. It serves one session at a time until it is disposed.</summary>
sealed class ScriptedFtpServer : IDisposable
{
    const int timeoutMs = 20_000;

    /// <summary>
    /// Port 0 lets the system pick free ports, so several servers can run side by side.
    /// </summary>
    readonly TcpListener control = new(IPAddress.Loopback, 0), data = new(IPAddress.Loopback, 0);

    public ScriptedFtpServer()
    {
        control.Start();
        data.Start();
        new Thread(Serve) { IsBackground = true }.Start();
    }

    public string Address => $"ftp://127.0.0.1:{((IPEndPoint)control.LocalEndpoint).Port}/";
    public Dictionary<string, string> Files { get; } = [];
    public List<string> Directories { get; } = [];

    /// <summary>Takes an upload, then answers that it could not be stored.</summary>
    public bool IsFull { get; set; }

    /// <summary>With one, the server offers explicit TLS.</summary>
    public X509Certificate2? Certificate { get; init; }

    /// <summary>Offers TLS for the login only.</summary>
    public bool HasPlainData { get; init; }

    /// <summary>
    /// Stays true once a PASS has arrived, whether or not the password was right.
    /// </summary>
    public bool GotPassword { get; private set; }

    public void Dispose()
    {
        // Closing the listener makes a waiting accept throw, which ends the Serve thread.
        control.Dispose();
        data.Dispose();
    }

    void Serve()
    {
        while (true)
        {
            // A broken connection or failed TLS handshake ends one session and the loop accepts
            // the next. The second catch covers a closed listener, since ObjectDisposedException
            // is an InvalidOperationException.
            try
            {
                using var client = control.AcceptTcpClient();
                client.ReceiveTimeout = timeoutMs;
                Session(client.GetStream());
            }
            catch (Exception fault) when (fault is IOException or AuthenticationException) { }      // the client hung up after a refusal
            catch (Exception fault) when (fault is SocketException or InvalidOperationException) { return; }
        }
    }

    void Session(Stream stream)
    {
        var (reader, writer) = (new StreamReader(stream), WriterOf(stream));
        int port = ((IPEndPoint)data.LocalEndpoint).Port;
        writer.WriteLine("220 ready");
        // Splitting into two parts at most keeps spaces inside file names. A closed connection
        // gives null, which doesn't match the pattern and ends the session.
        while (reader.ReadLine()?.Split(' ', 2) is [var command, ..] words)
        {
            string name = words.Length > 1 ? words[1].Trim('/') : "";
            GotPassword |= command == "PASS";
            // PASV sends the port as two bytes: 50000 becomes 195,80, since 195 * 256 + 80 =
            // 50000. Refusing EPSV leaves the client with PASV. Transfer writes its own 150 line
            // first, and what it returns is the closing reply.
            writer.WriteLine(command switch
            {
                "AUTH" => Certificate is null ? "502 no TLS" : "234 go on",
                "PROT" when HasPlainData => "536 not supported",
                "FEAT" or "EPSV" => "502 unknown",
                "USER" => "331 password",
                "PASS" => name == "secret" ? "230 welcome" : "530 wrong",
                "PWD" => "257 \"/\"",
                "PASV" => $"227 passive (127,0,0,1,{port >> 8},{port & 255})",
                "STOR" or "LIST" or "NLST" => Transfer(command, name, writer),
                "CWD" when name != "" && !Directories.Contains(name) => "550 no such directory",
                "MKD" => MakeDirectory(name),
                "QUIT" => "221 bye",
                _ => "200 ok",
            });
            // The 234 reply has to leave unencrypted before the handshake starts; from then on a
            // new reader and writer use the encrypted stream.
            if (command != "AUTH" || Certificate is null) continue;
            stream = Encrypt(stream);
            (reader, writer) = (new StreamReader(stream), WriterOf(stream));
        }
    }

    static StreamWriter WriterOf(Stream stream) => new(stream) { AutoFlush = true, NewLine = "\r\n" };

    SslStream Encrypt(Stream stream)
    {
        var encrypted = new SslStream(stream);
        encrypted.AuthenticateAsServer(Certificate!);
        return encrypted;
    }

    string MakeDirectory(string name)
    {
        Directories.Add(name);
        return "257 made";
    }

    string Transfer(string command, string name, StreamWriter writer)
    {
        // Accepted even for a listing that is then refused, or the connection would stay queued
        // and be taken for the next transfer's.
        using var channel = data.AcceptTcpClient();
        channel.ReceiveTimeout = timeoutMs;
        if (command == "LIST" && name != "" && !Directories.Contains(name)) return "550 no such directory";
        writer.WriteLine("150 opening");
        using Stream stream = Certificate is null || HasPlainData ? channel.GetStream() : Encrypt(channel.GetStream());
        if (command == "STOR")
        {
            // The client marks the end of a file by closing the data connection, so this reads
            // until then.
            string content = new StreamReader(stream).ReadToEnd();
            if (IsFull) return "552 no space";
            Files[name] = content;
        }
        else
        {
            // Disposed at the end of this block, so the listing is complete before the 226 reply
            // goes out.
            using var listing = WriterOf(stream);
            foreach (string file in Files.Keys) listing.WriteLine(file);
        }
        return "226 done";
    }
}
