#!/usr/bin/env python3
"""Brings new drawings of people, animals and portraits into assets/art.

Usage: tools/import/people.py FOLDER

FOLDER holds people/ and portraits/ with the drawings, and people/looks.json. Drawings and looks that assets/art
already has stay as their artists left them, so the script can run again at any time.
"""
import json
import shutil
import sys
from pathlib import Path

TARGET = Path(__file__).resolve().parents[2] / "assets" / "art"

# World units that a full step of both legs covers; people who are not named here walk like grown-ups.
STRIDES = {
    "cat": .5, "dog": .55, "chicken": .3, "butterfly": .3, "dragonfly": .3, "kambing": .75, "rusa": .85, "cow": 1.1, "horse": 1.5,
    "lion": .9, "child/": .8,
}

# How animals do what people do too, and what they do when they are left alone.
BEAST = {"stand": "beast-stand", "sit": "beast-sit", "sleep": "beast-lie", "happy": "beast-happy"}
GRAZING = {"poses": BEAST | {"sit": "beast-lie", "eat": "graze"}, "acts": ["eat", "eat", "sleep"]}
ANIMALS = {
    ("cat", "dog"): {"poses": BEAST, "acts": ["sit", "sit", "sleep"]},
    ("kambing", "rusa", "cow", "horse"): GRAZING,
    ("chicken",): {"poses": BEAST | {"sit": "beast-lie", "eat": "peck"}, "acts": ["eat", "eat", "eat", "sleep"]},
    ("butterfly", "dragonfly"): {"poses": {"stand": "fly", "walk": "fly"}},
    ("lion",): {"poses": {"stand": "beast-stand", "happy": "beast-happy"}},
}


def drawings(source):
    added = 0
    for folder in ("people", "portraits"):
        for file in sorted((source / folder).rglob("*.svg")):
            target = TARGET / file.relative_to(source)
            if not target.exists():
                target.parent.mkdir(parents=True, exist_ok=True)
                shutil.copyfile(file, target)
                added += 1
    return added


def look(name, old):
    new = {}
    for key, value in old.items():
        match key:
            case "colors":
                new["colours"] = value
            case "head":
                new[key] = dict(zip(("left", "down", "scale"), value))
            case "bustSize":
                new[key] = dict(zip(("wide", "high"), value))
            case "beside":
                new[key] = [dict(zip(("look", "right", "down", "scale"), other)) for other in value]
            case _:
                new[key] = value
    stride = next((stride for start, stride in STRIDES.items() if name.startswith(start)), None)
    animal = next((habits for names, habits in ANIMALS.items() if name.startswith(names)), {})
    return new | ({"stride": stride} if stride else {}) | animal


def merge(name, new):
    """Writes one record a line, so that changes can be followed."""
    path = TARGET / "people" / name
    old = json.loads(path.read_text(encoding="utf-8")) if path.exists() else {}
    all_records = old | {key: value for key, value in new.items() if key not in old}
    lines = (f"{json.dumps(key, ensure_ascii=False)}: {json.dumps(value, ensure_ascii=False)}" for key, value in all_records.items())
    path.write_text("{\n" + ",\n".join(lines) + "\n}\n", encoding="utf-8")
    return len(all_records) - len(old)


def main():
    if len(sys.argv) != 2:
        sys.exit(__doc__)
    source = Path(sys.argv[1])
    files = drawings(source)
    data = json.loads((source / "people" / "looks.json").read_text(encoding="utf-8"))
    looks = merge("looks.json", {name: look(name, record) for name, record in data["looks"].items()})
    merge("colours.json", data["tones"])
    merge("aliases.json", data["aliases"])
    print(f"{files} drawings and {looks} looks added")


if __name__ == "__main__":
    main()
