#!/usr/bin/env python3
"""Brings new talks, cutscenes and illustrated scenes into assets.

Usage: tools/import/story.py FOLDER

Files that assets already has stay as their writers left them, so the script can run again at any time.
"""
import shutil
import sys
from pathlib import Path

ASSETS = Path(__file__).resolve().parents[2] / "assets"
FOLDERS = {"residents": "conversations", "cutscenes": "cutscenes", "extras": "extras", "pictures": "pictures"}


def main():
    if len(sys.argv) != 2:
        sys.exit(__doc__)
    for source, target in FOLDERS.items():
        new = 0
        for file in sorted((Path(sys.argv[1]) / source).rglob("*.json")):
            copy = ASSETS / target / file.relative_to(Path(sys.argv[1]) / source)
            if not copy.exists():
                copy.parent.mkdir(parents=True, exist_ok=True)
                shutil.copyfile(file, copy)
                new += 1
        print(f"{new} new files in {target}")


if __name__ == "__main__":
    main()
