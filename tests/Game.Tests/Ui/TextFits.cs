using System.Numerics;
using System.Text.RegularExpressions;
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests.Ui;

/// <summary>Finds texts that are cut off, that reach out of the picture, or that stand in the code and not among our texts.</summary>
public static partial class TextFits
{
    private static readonly Lazy<HashSet<string>> latinInThai = new(() =>
        [.. JsonTextLib.GetDirTextLibrary((int)languageCode.Thai).Values.SelectMany(WordsOf)]);

    private static readonly Rect canvas = Rect.Around(Vector2.Zero, new(Screen.CanvasWidth, Screen.CanvasHeight));

    public static IEnumerable<string> Faults(Widget root) =>
        from label in root.Tree().OfType<Label>()
        where label.Text.Length > 0 && label.IsOnScreen
        let box = Covered(label)
        let inside = canvas.Contains(new(box.Left, box.Bottom)) && canvas.Contains(new(box.Right, box.Top))
        where !label.Layout.Fits || !inside
        select $"{(label.Layout.Fits ? "outside" : "cut")}: {label.VisibleText}";

    /// <summary>Texts that run into each other, or under a button that they do not belong to.</summary>
    public static IEnumerable<string> Overlaps(Widget root)
    {
        var shown = root.Tree().Where(widget => widget is Label { Text.Length: > 0 } or PushButton or IconButton && widget.IsOnScreen)
            .ToArray();
        return from one in shown.Index()
               from other in shown.Skip(one.Index + 1)
               where !one.Item.Tree().Contains(other) && Covered(one.Item).Overlaps(Covered(other))
               select $"{Called(one.Item)} overlaps {Called(other)}";
    }

    /// <summary>Thai shows at a glance what is not translated: a Latin word that no Thai text of ours has. Names are allowed.</summary>
    public static string[] Untranslated(Widget root, params string[] names)
    {
        if (GameData.language != (int)languageCode.Thai) return [];
        string[] everybody =
        [
            .. names, GameData.playerName, GameData.BABY_NAME, .. NPCDataLibrary.petDataList.Select(pet => pet.petName),
            .. NPCDataLibrary.NPCDataList.SelectMany(resident => (string[])[resident.GetName, .. resident.completeName]),
        ];
        var known = everybody.SelectMany(WordsOf).Concat(latinInThai.Value).ToHashSet();
        return
        [
            .. from widget in root.Tree()
               where widget.IsOnScreen && !WordsOf(widget.VisibleText ?? "").All(known.Contains)
               select $"not translated: {widget.VisibleText}",
        ];
    }

    private static IEnumerable<string> WordsOf(string text) => LatinWord().Matches(text).Select(word => word.Value.ToUpperInvariant());

    [GeneratedRegex("[A-Za-z]{3,}")]
    private static partial Regex LatinWord();

    private static string Called(Widget widget) => $"\"{widget.VisibleText ?? widget.Name}\"";

    /// <summary>Lines have some air above and below, which may be shared.</summary>
    private static Rect Covered(Widget widget)
    {
        if (widget is not Label label) return Rect.Around(widget.ToCanvas(default), widget.Size);
        var size = label.Layout.Size;
        var side = label.Style.Align switch { TextAlign.Left => -1, TextAlign.Right => 1, _ => 0 };
        var middle =
            new Vector2(side * (label.Size.X - size.X) / 2, label is { AtTop: true, Size.Y: > 0 } ? (label.Size.Y - size.Y) / 2 : 0);
        return Rect.Around(label.ToCanvas(middle), size - new Vector2(0, label.Layout.FontSize * 0.4f));
    }
}
