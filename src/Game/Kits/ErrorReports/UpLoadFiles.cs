using System.Net.Sockets;
using System.Security.Authentication;
using FluentFTP;
using FluentFTP.Exceptions;

namespace Convoy.Game.UPLoadFTP;

/// <summary>
/// A blocking FTP client. FTP sends the login as it is, so every server but this machine's own must offer TLS with a valid
/// certificate. Nothing in the game gives it an address.
/// </summary>
public static class UpLoadFiles
{
    const int k_chunk_bytes = 2048;

    /// <summary>The address up to where a name is appended, and the login.</summary>
    static string? FTP_CONSTR, FTP_USERNAME, FTP_PASSWORD;

    /// <summary>Lets a test lead a host name to its own server, and trust that server's certificate.</summary>
    internal static Action<FtpClient>? BeforeConnect { get; set; }

    public static void Init(string url, string username, string password) =>
        (FTP_CONSTR, FTP_USERNAME, FTP_PASSWORD) = (url, username, password);

    /// <summary>True once the server has confirmed the whole file.</summary>
    public static bool UploadFiles(string localPath, string fileName)
    {
        try
        {
            using var file = File.OpenRead(localPath);
            using var session = Connect(AddressOf(fileName), out string name);
            session.Transfer("STOR " + name, channel => file.CopyTo(channel, k_chunk_bytes));
            return true;
        }
        catch (Exception fault) when (IsTransferFault(fault))
        {
            Log.Info("无法完成上传" + fault.Message);
            return false;
        }
    }

    /// <summary>Makes sure that the directory exists.</summary>
    public static bool MakeDir(string dirName)
    {
        try
        {
            string address = AddressOf(dirName);
            if (DirectoryIsExist(address + "/")) return true;
            Log.Warning("url" + new Uri(address).GetComponents(UriComponents.HttpRequestUrl, UriFormat.Unescaped));      // without a login
            using var session = Connect(address, out string name);
            session.Command("MKD " + name);
            return true;
        }
        catch (Exception fault) when (IsTransferFault(fault))
        {
            Log.Error($"因{fault.Message},无法下载");
            return false;
        }
    }

    public static bool DirectoryIsExist(string uri) => GetFileList(uri) is not null;

    /// <summary>The lines of the listing, followed by one empty string; null for any failure.</summary>
    public static string[]? GetFileList(string uri)
    {
        try { return [.. ReadListing(uri, "LIST"), ""]; }
        catch (Exception fault) when (IsTransferFault(fault)) { return null; }
    }

    public static bool checkFileExist(string path, string fileName)
    {
        try { return ReadListing(AddressOf(path), "NLST").Contains(fileName); }
        catch (Exception fault) when (IsTransferFault(fault))
        {
            Console.WriteLine(fault.Message);
            return false;
        }
    }

    static List<string> ReadListing(string uri, string command)
    {
        using var session = Connect(uri, out string name);
        List<string> lines = [];
        session.Transfer(name == "" ? command : $"{command} {name}", channel =>
        {
            var reader = new StreamReader(channel);
            while (reader.ReadLine() is { } line) lines.Add(line);
        });
        return lines;
    }

    /// <summary>A line break in a name would start another command, and ".." would leave the directory.</summary>
    static string AddressOf(string name) => name.Any(char.IsControl) || name.Contains("..")
        ? throw new ArgumentException("the name holds a line break or \"..\"")
        : FTP_CONSTR + string.Join('/', name.Split('/').Select(Uri.EscapeDataString));

    /// <summary>Logs in and enters the address's directory, which is relative to the login's own.</summary>
    /// <param name="name">What follows the address's last slash.</param>
    static FtpSession Connect(string address, out string name)
    {
        var uri = new Uri(address);
        string path = Uri.UnescapeDataString(uri.AbsolutePath);
        if (uri.Scheme != Uri.UriSchemeFtp || path.Any(char.IsControl)) throw new ArgumentException("not an FTP address");
        int slash = path.LastIndexOf('/');
        name = path[(slash + 1)..];
        var session = new FtpSession(uri, FTP_USERNAME, FTP_PASSWORD);
        try
        {
            BeforeConnect?.Invoke(session);
            session.Connect();
            if (slash > 0) session.Command("CWD " + path[1..slash]);
            return session;
        }
        catch
        {
            session.Dispose();
            throw;
        }
    }

    static bool IsTransferFault(Exception fault) => fault is FtpException or IOException or SocketException or TimeoutException
        or AuthenticationException or UnauthorizedAccessException or InvalidOperationException or FormatException or ArgumentException;
}
