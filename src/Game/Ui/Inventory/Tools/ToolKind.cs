namespace CoreGame;

/// <summary>A tool that comes in several makes. Each make has uses left, except the first, which never wears out.</summary>
public sealed class ToolKind
{
    public delegate ref int Number();

    public static readonly ToolKind[] All =
    [
        new(AbilityId.scavengingGlove, "tX_chooseGloves", "tX_gloveHint", () => GameData.gloveData, () => ref GameData.currentGlove),
        new(AbilityId.fishingRod, "tX_chooseFishingtool", "tX_fishingPoleHint", () => GameData.fishingRodData,
            () => ref GameData.currentFishrod),
        new(AbilityId.wateringCan, "tX_chooseGardeningtool", "tX_waterCanHint", () => GameData.gardenToolData,
            () => ref GameData.currentGardenTool),
        new(AbilityId.toolbox, "tX_chooseCraftingtool", "tX_toolboxHint", () => GameData.craftingToolData,
            () => ref GameData.currentCraftingTool),
    ];

    private readonly AbilityId id;
    private readonly string question, hint;
    private readonly Func<int[]> uses;
    private readonly Number current;

    private ToolKind(AbilityId id, string question, string hint, Func<int[]> uses, Number current) =>
        (this.id, this.question, this.hint, this.uses, this.current) = (id, question, hint, uses, current);

    public static ToolKind? Of(int abilityIndex) => Array.Find(All, kind => (int)kind.id == abilityIndex);

    public int Index => (int)id;
    public bool IsOwned => GameData.ABILITIES_DATA[Index] > 0;
    /// <summary>The index of the make that the player uses.</summary>
    public ref int Current => ref current();
    /// <summary>The question over the choice between the makes.</summary>
    public string Question => TextLibrary.showText(question);
    /// <summary>The text that says how to get the tool.</summary>
    public string Hint => TextLibrary.showText(hint);

    /// <summary>The makes that can be used now.</summary>
    public IEnumerable<ability> Makes =>
        Enumerable.Range(0, uses().Length).Where(make => make == 0 || uses()[make] > 0).Select(Make).OfType<ability>();
    /// <summary>All makes but the plain one. The player buys them with a number of uses.</summary>
    public IEnumerable<ability> BetterMakes => Enumerable.Range(1, uses().Length - 1).Select(Make).OfType<ability>();
    public bool HasBetterMake => uses().Sum() > 0;
    /// <summary>The tutorial that shows how to choose another make.</summary>
    public tutorialEnum Lesson => tutorialEnum.specialToolScavenging + Array.IndexOf(All, this);

    public void Stock(ability make) => uses()[make.alternativeIndex] += make.chargePerBuy;

    public ability? InHand => Make(Current);

    /// <summary>The uses left, as shown on the tool's picture; empty for the make that never wears out.</summary>
    public string UsesLeft(int make) => make == 0 ? "" : $"x{uses()[make]}";

    /// <summary>Takes one use from the present make. After the last one the player has the plain make again.</summary>
    public void Wear()
    {
        if (Current == 0) return;
        ref var left = ref uses()[Current];
        left = Math.Max(0, left - 1);
        if (left == 0) Current = 0;
    }

    private ability? Make(int make) => JsonConvertionHelper.GetAbilityFromResource($"{Index}_{make}");
}
