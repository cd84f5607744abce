/*
 * Holds the tester's choice until Submit turns it into a scene name in the shared testingEditor
 * and starts the test. Setting either CGName or Parts refreshes which controls are visible, so the
 * two agree whichever is set first.
 */
namespace CoreGame;

/// <summary>Chooses an illustrated scene: by its name, or by what happens and with whom.</summary>
internal sealed class testingCGScenePanel(testingEditor testingEditor)
{
    private const string ByEvent = "by event";

    public CGSceneType EventName = CGSceneType.FirstDate;
    public string CharName = nameof(NPCAlias.Nabila);

    public static IEnumerable<string> Names => CGSceneLibrary.instance.ReferenceCGSceneList.Select(scene => scene.name).Prepend(ByEvent);

    /// <summary>The controls for event and resident.</summary>
    public Widget[] Parts
    {
        get;
        set
        {
            field = value;
            CGValueChanged();
        }
    } = [];

    public string CGName
    {
        get;
        set
        {
            field = value;
            CGValueChanged();
        }
    } = testingEditor.CGSceneName is "" ? ByEvent : testingEditor.CGSceneName;

    public bool Submit()
    {
        if (testingEditor.WhatToTest != whatToTestEnum.cgscene) return false;
        // FirstDate with Nabila becomes "FirstDate_Nabila"; a scene picked from the list keeps its
        // own name.
        testingEditor.CGSceneName = CGName == ByEvent ? $"{EventName}_{CharName}" : CGName;
        return testingEditor.goTest();
    }

    private void CGValueChanged()
    {
        foreach (var part in Parts) part.Visible = CGName == ByEvent;
    }
}
