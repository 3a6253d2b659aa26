using System.Net;
using System.Security.Authentication;

namespace Convoy.Game.UPLoadFTP;

/// <summary>
/// A blocking FTP client. FTP sends the login as it is, so every server but this machine's own must offer TLS with a valid
/// certificate. Nothing in the game gives it an address.
/// </summary>
public static class UpLoadFiles
{
    const int k_chunk_bytes = 2048, k_timeout_ms = 30_000;

    /// <summary>The address up to where a name is appended, and the login.</summary>
    static string? FTP_CONSTR, FTP_USERNAME, FTP_PASSWORD;

    public static void Init(string url, string username, string password) => (FTP_CONSTR, FTP_USERNAME, FTP_PASSWORD) = (url, username, password);

    /// <summary>True once the server has confirmed the whole file.</summary>
    public static bool UploadFiles(string localPath, string fileName)
    {
        try
        {
            using var file = File.OpenRead(localPath);
            var request = Request(AddressOf(fileName), WebRequestMethods.Ftp.UploadFile);
            request.ContentLength = file.Length;
            using (var upload = request.GetRequestStream()) file.CopyTo(upload, k_chunk_bytes);
            request.GetResponse().Close();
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
            Request(address, WebRequestMethods.Ftp.MakeDirectory).GetResponse().Close();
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
        try { return [.. ReadListing(uri, WebRequestMethods.Ftp.ListDirectoryDetails), ""]; }
        catch (Exception fault) when (IsTransferFault(fault)) { return null; }
    }

    public static bool checkFileExist(string path, string fileName)
    {
        try { return ReadListing(AddressOf(path), WebRequestMethods.Ftp.ListDirectory).Contains(fileName); }
        catch (Exception fault) when (IsTransferFault(fault))
        {
            Console.WriteLine(fault.Message);
            return false;
        }
    }

    static List<string> ReadListing(string uri, string method)
    {
        using var response = Request(uri, method).GetResponse();
        using var reader = new StreamReader(response.GetResponseStream());
        List<string> lines = [];
        while (reader.ReadLine() is { } line) lines.Add(line);
        return lines;
    }

    /// <summary>A line break in a name would start another command, and ".." would leave the directory.</summary>
    static string AddressOf(string name) => name.Any(char.IsControl) || name.Contains("..")
        ? throw new ArgumentException("the name holds a line break or \"..\"")
        : FTP_CONSTR + string.Join('/', name.Split('/').Select(Uri.EscapeDataString));

    static FtpWebRequest Request(string address, string method)
    {
        var uri = new Uri(address);
        if (uri.Scheme != Uri.UriSchemeFtp) throw new ArgumentException("not an FTP address");
#pragma warning disable SYSLIB0014 // obsolete, but the framework has no other FTP client
        var request = (FtpWebRequest)System.Net.WebRequest.Create(uri);
#pragma warning restore SYSLIB0014
        (request.Method, request.UseBinary, request.KeepAlive, request.Proxy) = (method, true, false, null);
        request.Credentials = new NetworkCredential(FTP_USERNAME, FTP_PASSWORD);
        request.EnableSsl = !uri.IsLoopback;
        request.Timeout = request.ReadWriteTimeout = k_timeout_ms;
        return request;
    }

    static bool IsTransferFault(Exception fault) => fault is InvalidOperationException or IOException or UnauthorizedAccessException
        or FormatException or ArgumentException or AuthenticationException;
}
