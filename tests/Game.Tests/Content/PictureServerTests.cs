/*
 * Checks how CGSceneLibrary fetches pictures from a server and keeps them as files. Sender plays
 * the server: its fields set what it answers, and its counters show how often it was asked for a
 * size or a picture. The kept file is used while its size agrees with the server's, or when the
 * server cannot be asked.
 */
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests;

public sealed class PictureServerTests : GameTest
{
    internal static readonly byte[] photo = Convert.FromBase64String(
        "iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==");

    private readonly Sender server = new();

    public PictureServerTests() => (CGSceneLibrary.PictureServer, GameData.DOWNLOAD_TO_LOCAL_STATE) = (server, 1);

    [Fact]
    public void A_picture_is_fetched_once_and_kept_until_the_server_has_another()
    {
        Assert.NotNull(Finish(CGSceneLibrary.downloadImage("news")));
        Assert.NotNull(Finish(CGSceneLibrary.downloadImage("news")));
        Assert.Equal(1, server.Sent);
        // Only the size tells that there is another picture, so one more byte leads to a second
        // download.
        server.Size++;
        Assert.NotNull(Finish(CGSceneLibrary.downloadImage("news")));
        Assert.Equal(2, server.Sent);
        CGSceneLibrary.PictureServer = null;
        Assert.NotNull(Finish(CGSceneLibrary.downloadImage("news")));
    }

    [Fact]
    public void Failures_and_damaged_files_give_nothing()
    {
        server.Photo = null;
        Assert.Null(Finish(CGSceneLibrary.downloadImage("news")));
        // One call tries twice when the server returns null.
        Assert.Equal(2, server.Sent);
        App.Files.Write("SpriteAsset/news.txt", [1, 2, 3]);
        Assert.Null(Finish(CGSceneLibrary.downloadImage("news")));
        Assert.Null(Finish(CGSceneLibrary.downloadImage("../log")));
        // The damaged file brings two more tries, which leaves none for ../log: that name never
        // gets to the server.
        Assert.Equal(4, server.Sent);
    }

    [Fact]
    public void The_kept_picture_serves_while_the_server_is_down()
    {
        Finish(CGSceneLibrary.downloadImage("news"));
        server.Size = null;
        Assert.NotNull(Finish(CGSceneLibrary.downloadImage("news")));
        Assert.Equal((2, 1), (server.Asked, server.Sent));
    }

    [Fact]
    public void Nothing_is_kept_without_leave_and_only_a_whole_picture_counts_as_downloaded()
    {
        var told = new List<string>();
        GameData.DOWNLOAD_TO_LOCAL_STATE = 0;
        Finish(CGSceneLibrary.downloadImage("news", told.Add));
        server.Photo = [1, 2, 3];
        Assert.Null(Finish(CGSceneLibrary.downloadImage("news", told.Add)));
        // Sender's 0.5 is told as 45%. The second call tells it again since nothing was kept, but
        // 100% follows only for a picture that can be read.
        Assert.Equal(["Download 45%", "Download 100%", "Download 45%"], told);
    }

    public override void Dispose()
    {
        // The server is static, so later tests would otherwise ask this one.
        CGSceneLibrary.PictureServer = null;
        base.Dispose();
    }

    private sealed class Sender : IPictureServer
    {
        public byte[]? Photo = photo;
        public int Asked, Sent;
        public long? Size = photo.Length;

        public Task<long> GetSize(string name)
        {
            Asked++;
            return Size is { } size ? Task.FromResult(size) : Task.FromException<long>(new IOException("down"));
        }

        public Task<byte[]?> Get(string name, Action<float>? progress)
        {
            Sent++;
            progress?.Invoke(0.5f);
            return Task.FromResult(Photo);
        }
    }
}
