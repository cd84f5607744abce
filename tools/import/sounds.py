#!/usr/bin/env python3
"""Brings new scores into assets/music and assets/sounds.

Usage: tools/import/sounds.py FOLDER

FOLDER holds instruments.json and the folders music and effects. Scores that the assets already have stay as their
composers left them, so the script can run again at any time.
"""
import json
import shutil
import sys
from pathlib import Path

ASSETS = Path(__file__).resolve().parents[2] / "assets"


def main():
    if len(sys.argv) != 2:
        sys.exit(__doc__)
    source = Path(sys.argv[1])
    files = {source / "instruments.json": "music"}
    files |= {path: "music" for path in sorted(source.glob("music/*.json"))}
    files |= {path: "sounds" for path in sorted(source.glob("effects/*.json"))}
    added = 0
    for path, folder in files.items():
        target = ASSETS / folder / path.name
        if target.exists():
            continue
        json.loads(path.read_text(encoding="utf-8"))
        target.parent.mkdir(parents=True, exist_ok=True)
        shutil.copyfile(path, target)
        added += 1
    print(f"{added} scores added, {len(files) - added} kept")


if __name__ == "__main__":
    main()
