using System.Text;
using FluentFTP;
using FluentFTP.Exceptions;

namespace Convoy.Game.UPLoadFTP;

/// <summary>
/// One login to an FTP server, in which every refusal and every broken transfer throws. The library's own listings take both for an
/// empty directory, and the framework's FtpWebRequest sends a file in plain text after a TLS login.
/// </summary>
sealed class FtpSession : FtpClient
{
    const int k_timeout_ms = 30_000;

    public FtpSession(Uri server, string? username, string? password) : base(server.IdnHost, username, password, server.Port)
    {
        Encoding = Encoding.UTF8;
        Config.EncryptionMode = server.IsLoopback ? FtpEncryptionMode.None : FtpEncryptionMode.Explicit;
        Config.SelfConnectMode = FtpSelfConnectMode.Never;          // a new login would start in another directory
        Config.ConnectTimeout = Config.ReadTimeout = Config.WriteTimeout = k_timeout_ms;
        Config.DataConnectionConnectTimeout = Config.DataConnectionReadTimeout = Config.DataConnectionWriteTimeout = k_timeout_ms;
    }

    public void Command(string command) => Require(Execute(command));

    /// <summary>Runs a command that uses the data channel, and returns once the server has confirmed the transfer.</summary>
    public void Transfer(string command, Action<Stream> readOrWrite)
    {
        Command("TYPE I");
        using (var channel = OpenDataStream(command, 0)) readOrWrite(channel);
        Require(GetReply());
    }

    static void Require(FtpReply reply)
    {
        if (!reply.Success) throw new FtpCommandException(reply);
    }
}
