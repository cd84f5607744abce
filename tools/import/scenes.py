#!/usr/bin/env python3
"""Brings the world's drawings into assets/art and its scenes into assets/scenes.

Usage: tools/import/scenes.py ART DATA [SCENE...]

ART holds outdoor/ and indoor/ (drawings, pieces.json, areas.json, rooms.json) and samples/; DATA holds scenes.json, the
town plan. Scenes and pieces that assets already has stay as they are; the scenes that are named are written anew, or all
of them with "all". How to read a scene file is told in assets/scenes/README.md.
"""
import json
import re
import shutil
import sys

from content import ASSETS, folders, read

DRESSING = ["rim", "open", "floors", "walls", "put", "grow", "closed", "shown", "groups", "fishing", "light"]

# The player leaves his childhood home for good
ONE_WAY = {("kampungHalaman", "bojongLima_outdoorKiri")}

# The town plan names a popup that does not exist
BETTER = {"openingWarung": "buyWarung"}

# What a tappable object does, as the town plan words it, and what else it tells
KINDS = [
    (r"enterBuilding\b", "enterBuilding"), (r".*\battendedShop (?P<popup>\w+)", "attendedShop"),
    (r".*\boutdoorStore, popup (?P<popup>\w+)", "outdoorStore"), (r".*\bLivingSpace level (?P<level>\d)", "LivingSpace"),
    (r".*\bfishingPlace (?P<place>\w+)", "fishingPlace"), (r"fishingPlaceHint", "fishingPlaceHint"),
    (r"trainingItem, (?P<skill>\w+)", "trainingItem"), (r"trainingItem", "trainingItem"),
    (r"gardenSlotObject, slotIndex (?P<index>\d+)", "gardenSlotObject"), (r"itemBuildingCaller (?P<item>\w+)", "itemBuildingCaller"),
    (r".*\bcookingObject", "cookingObject"), (r"Bed\b", "Bed"), (r".*\bcarOption (?P<car>\w+)", "carOption"),
    (r"tutorialPoint", "tutorialPoint"), (r"described .*investigation spot (?P<investigation>\w+)", "ObjectWithDescriptions"),
    (r"described", "ObjectWithDescriptions"), (r".*\bPopupCaller (?!of)(?P<popup>\w+)", "PopupCaller"), (r".*\bPopupCaller", "PopupCaller"),
]


def write(path, record):
    """Lists and tables one entry a line, so that a person can read and change them."""
    def line(value):
        return json.dumps(value, ensure_ascii=False)

    def text(value, indent):
        inner = indent + "  "
        if isinstance(value, dict) and value:
            rows = [f"{inner}{line(k)}: {text(v, inner) if nested(v) else line(v)}" for k, v in value.items()]
            return "{\n" + ",\n".join(rows) + f"\n{indent}}}"
        if isinstance(value, list) and nested(value):
            return "[\n" + ",\n".join(inner + line(v) for v in value) + f"\n{indent}]"
        return line(value)

    def nested(value):
        parts = value.values() if isinstance(value, dict) else value if isinstance(value, list) else []
        return any(isinstance(part, (dict, list, str)) for part in parts)

    path.parent.mkdir(parents=True, exist_ok=True)
    rows = [f"  {line(k)}: {text(v, '  ') if nested(v) else line(v)}" for k, v in record.items()]
    path.write_text("{\n" + ",\n".join(rows) + "\n}\n", encoding="utf-8")


def lines(dressing):
    """Every line of a layout that names a piece."""
    for key in ("floors", "walls", "put", "grow"):
        yield from dressing.get(key, [])
    for group in dressing.get("groups", {}).values():
        yield from group


# ---- drawings

def pieces(art, layouts):
    """Copies the drawings; the few samples that a layout uses join the folder of their kind."""
    records = {house: read(art / house / "pieces.json")["pieces"] for house in ("outdoor", "indoor")}
    used = {entry.split()[0] for dressing in layouts for entry in lines(dressing) if not entry.startswith("#")}
    for name in sorted(used - records["outdoor"].keys() - records["indoor"].keys()):
        if (art / "samples" / f"{name}.svg").exists():
            house = "indoor" if name.startswith(("home/", "ground/")) else "outdoor"
            records[house][name] = {"file": f"{name}.svg", "sample": True}
    for house, found in records.items():
        target = ASSETS / "art" / house
        known = read(target / "pieces.json") if (target / "pieces.json").exists() else {}
        for name, record in found.items():
            source = art / ("samples" if record.pop("sample", False) else house) / record["file"]
            if not (target / record["file"]).exists():
                (target / record["file"]).parent.mkdir(parents=True, exist_ok=True)
                shutil.copyfile(source, target / record["file"])
        if found.keys() <= known.keys():
            continue
        known = {name: piece(name, record) for name, record in found.items()} | known
        rows = [f"  {json.dumps(name)}: {json.dumps(record)}" for name, record in sorted(known.items())]
        (target / "pieces.json").write_text("{\n" + ",\n".join(rows) + "\n}\n", encoding="utf-8")


def piece(name, record):
    record = dict(record)
    if record["file"] == f"{name}.svg":
        del record["file"]
    for old, new in (("foot", "ground"), ("light", "lights"), ("part_of", "partOf")):
        if old in record:
            record[new] = record.pop(old)
    if not any(record.get("ground", [])):
        record.pop("ground", None)
    return record


# ---- scenes

def scene(plan, dressing, inside):
    """One scene: what the town plan says, dressed by its layout."""
    made = {"kind": plan["kind"]}
    if plan["indoor"]:
        made["indoor"] = True
    if dressing.get("like"):
        made["like"] = dressing["like"]
    made |= {"bounds": plan["bounds"], "start": plan["start"]}
    if not dressing.get("walk", bool(dressing)):
        made["walk"] = False
    if "camera" in dressing:
        made["camera"] = dressing["camera"]
    made |= {key: dressing[key] for key in DRESSING if dressing.get(key)}
    if inside and plan.get("blocks"):
        made["blocks"] = list(plan["blocks"].values())
    for key, old in (("rubbish", "scavenging"), ("mounds", "mounds")):
        places = plan.get(old) or {}
        places |= {name: [float(x), float(y)] for name, x, y in (entry.split() for entry in dressing.get(key, []))}
        if places:
            made[key] = places
    if found := [thing(o) for o in plan["objects"] if real(o["name"])]:
        made["objects"] = found
    if found := {p["name"]: p["at"] for p in plan["points"] if p.get("at")} | (plan.get("stand") or {}):
        made["points"] = found
    if plan["exits"]:
        made["exits"] = [way(plan["name"], e) for e in plan["exits"]]
    return made


def real(name):
    """The interface and the scripts are made by the game, not by a scene file."""
    return "<" not in name and not re.match(r"/(UICanvas|Canvas|Script|Grid|minigameScript|SetHere)\b", name)


def thing(plan):
    made = {"name": plan["name"].removeprefix("/objects/")}
    if plan.get("at"):
        made["at"] = plan["at"]
    if "resident" in plan["use"] and "/" not in plan["name"]:
        return made | {"name": "/characters/" + plan["name"]}
    for pattern, kind in KINDS:
        if match := re.match(pattern, plan["use"]):
            made |= {"is": kind} | {key: BETTER.get(value, value) for key, value in match.groupdict().items()}
            break
    if serves := re.search(r"serves: ([\w, ]+)", plan["use"]):
        made["serves"] = [who.strip() for who in serves[1].split(",")]
    return made


def way(scene, plan):
    made = {key: plan[key] for key in ("to", "by", "at", "dir", "object", "arrive", "when") if key in plan}
    return made | ({"oneWay": True} if (scene, plan["to"]) in ONE_WAY else {})


def main():
    (art, data), again = folders(__doc__, 2), sys.argv[3:]
    areas, rooms = read(art / "outdoor" / "areas.json")["areas"], read(art / "indoor" / "rooms.json")["rooms"]
    pieces(art, [*areas.values(), *rooms.values()])
    dressings = {name.lower(): (dressing, False) for name, dressing in areas.items()}
    dressings |= {name.lower(): (dressing, True) for name, dressing in rooms.items()}
    plans = {plan["name"]: plan for plan in read(data / "scenes.json")["scenes"]}
    names = list(plans) + [name for name in [*areas, *rooms] if "+" in name]
    written = [name for name in names if again == ["all"] or name in again or not (ASSETS / "scenes" / f"{name}.json").exists()]
    for name in written:
        dressing, inside = dressings.get(name.lower(), ({}, False))
        write(ASSETS / "scenes" / f"{name}.json", scene(plans[name.split("+")[0]], dressing, inside))
    if written:
        print(f"scenes: {len(written)} files")


if __name__ == "__main__":
    main()
