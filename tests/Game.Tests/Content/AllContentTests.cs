using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests;

public class AllContentTests : ContentTest
{
    [Fact]
    public void Everything_that_content_names_is_there()
    {
        foreach (var item in itemLibrary.instance.ReferenceItemList.Where(item => item.type != itemTypeEnum.unused)) Picture(item.icon);
        foreach (var tool in ResourceLibrary.instance.ListResourceAbility) Picture(tool.iconSprite);
        foreach (var vehicle in vehicleLibrary.VehicleList) Picture(vehicle.vehicleIcon);
        foreach (var furniture in itemLibrary.instance.ReferenceApartmentItemList) furniture.pictures.Append(furniture.icon).ToList().ForEach(Picture);
        foreach (var costume in CostumeLibrary.instance.ReferenceCostumeList) Look(costume.costumeGraphic);
        foreach (var wife in NPCDataLibrary.NPCDataList.Where(resident => resident.isWifeCandidate))
            foreach (var costume in WifeCostumeLibrary.instance.CostumesOf(wife.alias)) Look(costume.costumeAnimator);
        foreach (var vehicle in vehicleLibrary.VehicleList) Assert.Contains(vehicle.vehicleObject[0], Looks.Poses);
        Fail(missing);
        Assert.Equal([], ContentLibraries.Failed);
        Fail(ContentProblems.All.Where(problem => !problem.StartsWith("test.json", StringComparison.Ordinal)));
    }

    private static void Fail(IEnumerable<string> problems)
    {
        if (string.Join('\n', problems) is { Length: > 0 } all) Assert.Fail(all);
    }

    private readonly List<string> missing = [];

    /// An outfit of its own, not the everyday clothes that stand in for a missing one.
    private void Look(string name)
    {
        if (!Looks.Names.Contains(name)) missing.Add(name);
    }

    private void Picture(string file)
    {
        if (!Assets.Exists(file)) missing.Add(file);
    }
}
