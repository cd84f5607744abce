namespace CoreGame;

/// What a writer wants to look at.
public sealed class testingPacket : IHandOver
{
    public whatToTestEnum WhatToTest;
    public CutScene? _cutscene;
}
