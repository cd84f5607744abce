namespace CoreGame;

/// <summary>What a writer of the game's content wants to test.</summary>
public sealed class testingPacket : IHandOver
{
    public whatToTestEnum WhatToTest;
    public CutScene? _cutscene;
}
