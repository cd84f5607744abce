#!/usr/bin/env python3
"""Brings new drawings of people, animals and portraits into assets/art.

Usage: tools/import/people.py FOLDER

FOLDER holds people/ and portraits/ with the drawings, and people/looks.json. Drawings and looks that assets/art
already has stay as their artists left them, so the script can run again at any time.
"""
import json

from content import ASSETS, copy_new, folders, read

# World units that a full step of both legs covers; people who are not named here walk like grown-ups.
STRIDES = {
    "cat": .5, "dog": .55, "chicken": .3, "butterfly": .3, "dragonfly": .3, "kambing": .75, "rusa": .85, "cow": 1.1, "horse": 1.5,
    "lion": .9, "child/": .8,
}

# How animals do what people do too.
BEAST = {"stand": "beast-stand", "sit": "beast-sit", "sleep": "beast-lie", "happy": "beast-happy"}
GRAZING = {"poses": BEAST | {"sit": "beast-lie", "eat": "graze"}}
ANIMALS = {
    ("cat", "dog"): {"poses": BEAST},
    ("kambing", "rusa", "cow", "horse"): GRAZING,
    ("chicken",): {"poses": BEAST | {"sit": "beast-lie", "eat": "peck"}},
    ("butterfly", "dragonfly"): {"poses": {"stand": "fly", "walk": "fly"}},
    ("lion",): {"poses": {"stand": "beast-stand", "happy": "beast-happy"}},
}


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


def merge(name, given):
    """Writes one record a line, so that changes can be followed."""
    path = ASSETS / "art" / "people" / name
    old = read(path) if path.exists() else {}
    if new := {key: value for key, value in given.items() if key not in old}:
        lines = (f"{json.dumps(key, ensure_ascii=False)}: {json.dumps(value, ensure_ascii=False)}" for key, value in (old | new).items())
        path.write_text("{\n" + ",\n".join(lines) + "\n}\n", encoding="utf-8")
        print(f"art/people/{name}: {len(new)} records")


def main():
    [art] = folders(__doc__)
    for folder in ("people", "portraits"):
        copy_new(art / folder, "**/*.svg", f"art/{folder}")
    data = read(art / "people" / "looks.json")
    merge("looks.json", {name: look(name, record) for name, record in data["looks"].items()})
    merge("colours.json", data["tones"])
    merge("aliases.json", data["aliases"])


if __name__ == "__main__":
    main()
