/*
 * Looks for members of the game that no code calls. The set of used members is gathered from the
 * method bodies of the game, its developer tools and these tests; sources of programs that are not
 * loaded are searched for names only. Idle then lists what is left of each type, and the test
 * reports it unless a line of kept-names.txt covers it. Lines that match no member are reported
 * too, so the list cannot go stale.
 */
using System.Reflection;
using System.Runtime.CompilerServices;
using System.Text.Json.Serialization;
using System.Text.RegularExpressions;
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests;

/// <summary>Members that nothing calls have to go, unless src/Game/kept-names.txt says that they stay.</summary>
public sealed partial class UncalledTests
{
    private static readonly string root = Path.Combine(Assets.Folder, "..");
    private static readonly Assembly game = typeof(GameData).Assembly;

    /// <summary>All names in the source of programs that are not loaded here. They count as called.</summary>
    private static readonly HashSet<string> elsewhere =
    [
        .. ((string[])["src/Desktop", "tools", "tests/Playthroughs"])
            .SelectMany(folder => Directory.EnumerateFiles(Path.Combine(root, folder), "*.cs", SearchOption.AllDirectories))
            .SelectMany(file => Name().Matches(File.ReadAllText(file)), (_, match) => match.Value),
    ];

    /// <summary>
    /// A member is known by its module and token, because reflection can hand out different objects
    /// for the same member, and tokens are unique only within one module. A method that calls only
    /// itself does not count as used.
    /// </summary>
    private readonly HashSet<(Module, int)> used =
    [
        .. from assembly in (Assembly[])[game, Assembly.Load("Tirovan.DevTools"), typeof(UncalledTests).Assembly]
           from type in assembly.GetTypes()
           from method in type.GetMembers(Compiled.All).OfType<MethodBase>()
           from use in Compiled.Uses(method)
           where use is not Type && use != method
           select (use.Module, use.MetadataToken),
    ];

    [Fact]
    public void Whatever_nobody_calls_is_there_for_a_reason()
    {
        // A line has to match the whole name, and a star stands for any run of characters:
        // "Foo.Get*" becomes ^Foo\.Get.*$. A line that stands there twice makes ToDictionary
        // throw.
        var kept = File.ReadLines(Path.Combine(root, "src/Game/kept-names.txt")).Where(line => line.Length > 0 && line[0] != '#')
            .ToDictionary(line => line, line => new Regex($"^{Regex.Escape(line).Replace("\\*", ".*")}$"));
        Type[] types = [.. game.GetTypes().Where(IsWritten)];
        string[] all = [.. types.SelectMany(type => type.GetMembers(Compiled.All), (type, member) => $"{type.Name}.{member.Name}")];
        Faults.None([
            .. types.SelectMany(Idle).Distinct().Where(name => !kept.Values.Any(line => line.IsMatch(name))).Select(name => $"nobody calls {name}"),
            .. kept.Where(line => !all.Any(line.Value.IsMatch)).Select(line => $"{line.Key} of kept-names.txt is gone"),
        ]);
    }

    private static bool IsWritten(Type type) => !type.IsEnum && !type.IsSubclassOf(typeof(JsonSerializerContext))
        && !type.IsSubclassOf(typeof(Delegate)) && !type.FullName!.Contains('<');

    private IEnumerable<string> Idle(Type type)
    {
        // Methods that fulfil an interface may be called through it, so they are never idle.
        // GetInterfaceMap does not work on an interface itself, hence the empty set.
        var promised = type.IsInterface ? [] : type.GetInterfaces().SelectMany(one => type.GetInterfaceMap(one).TargetMethods).ToHashSet();
        return from member in type.GetMembers(Compiled.All)
               where !member.Name.Contains('<') && !member.IsDefined(typeof(SavedAttribute)) && !elsewhere.Contains(member.Name)
                   && !member.IsDefined(typeof(CompilerGeneratedAttribute)) && IsIdle(member)
               select $"{type.Name}.{member.Name}";

        // One used accessor saves the whole property, and accessors are not reported on their own.
        // Constants are skipped because their value is copied to where they are used, which leaves
        // no trace of the field.
        bool IsIdle(MemberInfo member) => member switch
        {
            MethodInfo method => !method.IsSpecialName && IsFree(method),
            PropertyInfo property => property.GetAccessors(true).All(IsFree),
            FieldInfo field => !field.IsLiteral && !IsUsed(field),
            _ => false,
        };
        // An override may be called through its base method, so only methods that begin their own
        // line can be idle.
        bool IsFree(MethodInfo method) => !IsUsed(method) && method.GetBaseDefinition() == method && !promised.Contains(method);
    }

    private bool IsUsed(MemberInfo member) => used.Contains((member.Module, member.MetadataToken));

    [GeneratedRegex(@"\b[A-Za-z_]\w*")]
    private static partial Regex Name();
}
