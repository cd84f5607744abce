/*
 * Reads the IL bytes of a method, so that tests can ask what code refers to without running it.
 * Uses walks the instructions one by one, resolves each operand that names a member or type, and
 * then adds the types of the signature.
 */
using System.Reflection;
using System.Reflection.Emit;

namespace Tirovan.Tests;

/// <summary>Finds the members and types that compiled code uses.</summary>
internal static class Compiled
{
    public const BindingFlags All =
        BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Static | BindingFlags.Instance | BindingFlags.DeclaredOnly;

    /// <summary>
    /// Keyed by the signed 16-bit value that OpCode.Value has, which makes two-byte codes negative.
    /// </summary>
    private static readonly Dictionary<short, OpCode> codes =
        typeof(OpCodes).GetFields().Select(field => (OpCode)field.GetValue(null)!).ToDictionary(code => code.Value);

    /// <summary>The members and types that a method uses, also those that only the signature names.</summary>
    public static IEnumerable<MemberInfo> Uses(MethodBase method)
    {
        // Tokens inside generic code can only be resolved with the type arguments of both the type
        // and the method.
        var (ofType, ofMethod) = (method.DeclaringType!.GetGenericArguments(), method.IsGenericMethod ? method.GetGenericArguments() : []);
        var il = method.GetMethodBody()?.GetILAsByteArray() ?? [];
        for (var i = 0; i < il.Length;)
        {
            // 0xFE announces a two-byte code, and the cast to short matches the keys of the table.
            var code = codes[il[i] == 0xFE ? (short)(0xFE00 | il[i + 1]) : il[i]];
            i += code.Size;
            if (code.OperandType is OperandType.InlineMethod or OperandType.InlineField or OperandType.InlineType or OperandType.InlineTok)
                yield return method.Module.ResolveMember(BitConverter.ToInt32(il, i), ofType, ofMethod)!;
            // The operand must be skipped by its exact size, or the bytes after it would be read
            // as codes. A switch holds a count and four bytes for each target, so three targets
            // take 16.
            i += code.OperandType switch
            {
                OperandType.InlineNone => 0,
                OperandType.ShortInlineBrTarget or OperandType.ShortInlineI or OperandType.ShortInlineVar => 1,
                OperandType.InlineVar => 2,
                OperandType.InlineI8 or OperandType.InlineR => 8,
                OperandType.InlineSwitch => 4 + 4 * BitConverter.ToInt32(il, i),
                _ => 4,
            };
        }
        foreach (var parameter in method.GetParameters()) yield return parameter.ParameterType;
        // A constructor has no return type; it yields the types of the fields its class declares
        // instead.
        if (method is MethodInfo { ReturnType: var result }) yield return result;
        else foreach (var field in method.DeclaringType.GetFields(All)) yield return field.FieldType;
    }
}
