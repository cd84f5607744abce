namespace CoreGame;

/// <summary>What a writer wants to look at.</summary>
public sealed class testingPacket : IHandOver
{
    public whatToTestEnum WhatToTest;
    public CutScene? _cutscene;
}
