namespace CoreGame;

/// <summary>A resident has one number as a neighbour, another as a bride and a third as a portrait. Her name is the same in all.</summary>
public static class ResidentNumbers
{
    public static WifeAlias ToWife(this NPCAlias resident) => SameName<NPCAlias, WifeAlias>.Find(resident, WifeAlias.none);
    public static NPCAlias ToResident(this WifeAlias wife) => SameName<WifeAlias, NPCAlias>.Find(wife, NPCAlias.none);
    public static NPCAlias ToResident(this portraitOption portrait) => SameName<portraitOption, NPCAlias>.Find(portrait, NPCAlias.none);
    public static portraitOption ToPortrait(this NPCAlias resident) =>
        SameName<NPCAlias, portraitOption>.Find(resident, portraitOption.Anonim);

    private static class SameName<TFrom, TTo> where TFrom : struct, Enum where TTo : struct, Enum
    {
        private static readonly Dictionary<TFrom, TTo> pairs = Enum.GetValues<TFrom>()
            .Where(from => Enum.IsDefined(typeof(TTo), from.ToString()))
            .ToDictionary(from => from, from => Enum.Parse<TTo>(from.ToString()));

        public static TTo Find(TFrom from, TTo missing) => pairs.GetValueOrDefault(from, missing);
    }
}
