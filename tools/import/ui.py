#!/usr/bin/env python3
"""Brings the interface drawings and the palette into assets/art.

Usage: tools/import/ui.py FOLDER

FOLDER holds palette.json and samples/. Drawings that were made for the game itself stay as they are.
"""
import shutil
import sys
from pathlib import Path

TARGET = Path(__file__).resolve().parents[2] / "assets" / "art"


def main():
    if len(sys.argv) != 2:
        sys.exit(__doc__)
    source = Path(sys.argv[1])
    icons = TARGET / "ui"
    icons.mkdir(parents=True, exist_ok=True)
    shutil.copyfile(source / "palette.json", TARGET / "palette.json")
    drawings = sorted((source / "samples" / "icons").glob("*.svg"))
    for drawing in drawings:
        shutil.copyfile(drawing, icons / drawing.name)
    print(f"{len(drawings)} icons")


if __name__ == "__main__":
    main()
