using System.Reflection;
using System.Reflection.Metadata;
using System.Reflection.Metadata.Ecma335;
using CoreGame;

namespace Tirovan.Tests;

/// <summary>The layers of src/Game, from the lowest to the highest. Folders that are not named here are above all others. None uses what
/// lies in a later one; of a class with files in several folders it may use what the lower ones hold.</summary>
public sealed class FolderOrderTests
{
    private static readonly string[] order =
        ["State", "Texts", "Calendar", "Services", "Content", "ContentText", "Widgets", "Quests Story Ui World", "Days Save"];
    private static readonly Assembly game = typeof(GameData).Assembly;

    /// <summary>The source files of all methods and, where a type has none, of the type, by their tokens.</summary>
    private static readonly Dictionary<int, string> files = ReadFiles();

    [Fact]
    public void No_folder_knows_those_above_it()
    {
        var known = from type in game.GetTypes()
                    from method in type.GetMembers(Compiled.All).OfType<MethodBase>()
                    let file = files.GetValueOrDefault(method.MetadataToken, "")
                    where Rank(file) < order.Length
                    from used in Compiled.Uses(method).SelectMany(Parts).Distinct()
                    where Rank(FileOf(used)) > Rank(file)
                    select $"{file} uses {(used as Type ?? used.DeclaringType)!.Name} of {FileOf(used)}, which ARCHITECTURE.md lists after it";
        Faults.None(known.Distinct().Order());
    }

    private static int Rank(string file) =>
        Array.FindIndex(order, folders => folders.Split(' ').Contains(file.Split('/')[0])) is >= 0 and var place ? place : order.Length;

    /// <summary>The source file of a member. Generated code, such as the readers of JSON, counts as the lowest layer.</summary>
    private static string FileOf(MemberInfo used)
    {
        if (files.TryGetValue(used.MetadataToken, out var file)) return file;
        var type = used as Type ?? used.DeclaringType!;
        if (files.TryGetValue(type.MetadataToken, out file)) return file;
        return files[type.MetadataToken] = type.GetMembers(Compiled.All).OfType<MethodBase>()
            .Select(method => files.GetValueOrDefault(method.MetadataToken)).OfType<string>().MinBy(Rank) ?? order[0];
    }

    /// <summary>The game's own members and types, also those within a list or an array.</summary>
    private static IEnumerable<MemberInfo> Parts(MemberInfo used)
    {
        if (used is Type { HasElementType: true } array) return Parts(array.GetElementType()!);
        var own = used.Module.Assembly == game && used is not Type { IsGenericParameter: true } ? [used] : Array.Empty<MemberInfo>();
        return used is Type type ? [.. own, .. type.GetGenericArguments().SelectMany(Parts)] : own;
    }

    private static Dictionary<int, string> ReadFiles()
    {
        var documentsOfType = new Guid("932E74BC-DBA9-4478-8D46-0F32A7BAB3D3");
        using var provider = MetadataReaderProvider.FromPortablePdbStream(File.OpenRead(Path.ChangeExtension(game.Location, ".pdb")));
        var pdb = provider.GetMetadataReader();
        var found = new Dictionary<int, string>();
        foreach (var handle in pdb.MethodDebugInformation)
            if (pdb.GetMethodDebugInformation(handle) is var method && !method.SequencePointsBlob.IsNil)
                found[MetadataTokens.GetToken(handle.ToDefinitionHandle())] = Name(method.GetSequencePoints().First().Document);
        foreach (var info in pdb.CustomDebugInformation.Select(pdb.GetCustomDebugInformation))
            if (pdb.GetGuid(info.Kind) == documentsOfType)
                found[MetadataTokens.GetToken(info.Parent)] =
                    Name(MetadataTokens.DocumentHandle(pdb.GetBlobReader(info.Value).ReadCompressedInteger()));
        return found.Where(file => !file.Value.StartsWith("obj/", StringComparison.Ordinal)).ToDictionary();

        string Name(DocumentHandle document) => pdb.GetString(pdb.GetDocument(document).Name).Replace('\\', '/').Split("/src/Game/")[^1];
    }
}
