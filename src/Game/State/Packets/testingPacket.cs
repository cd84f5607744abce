namespace CoreGame;

/// What a writer wants to look at.
public sealed class testingPacket
{
    public whatToTestEnum WhatToTest;
    public CutScene? _cutscene;
}
