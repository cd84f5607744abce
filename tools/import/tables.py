#!/usr/bin/env python3
"""Brings the tables of finds, the item lists and the recipes into assets.

Usage: tools/import/tables.py FOLDER

FOLDER holds items.json, residents.json, tables.json, lookups.json, shops.json and recipes.json.
"""
from content import folders, read, write

IN_CODE = ["cookingItems", "stationaryItems", "CookingItemsList", "StationaryItemsList", "independenceDayRewards"]
RESIDENT_PAIRS = ["babyQuestFurniture", "babyQuestAbility"]
KEYS = {
    "wifeBusinessRoom": ["Catering", "Author", "Salon", "CraftingWorkshop", "CoursePlace", "PhotoStudio"],
    "wifeSkillType": ["culinary", "artCraft", "literatur"],
}


def main():
    [folder] = folders(__doc__)
    items = [item["name"] for item in read(folder / "items.json")["items"]]
    groups = {group["id"]: group["name"] for group in read(folder / "recipes.json")["groups"]}

    def names(value):
        if isinstance(value, list):
            return [names(v) for v in value]
        return groups[value] if value < 0 else items[value]

    tables = [finds(table, names) for table in read(folder / "tables.json")["tables"]]
    write("tables/finds.json", list(without_copies(tables)), rows="rows")
    write("tables/lists.json", list(lists(folder, names)))
    write("tables/recipes.json", [recipe(r, names) for r in read(folder / "recipes.json")["recipes"]])


def finds(table, names):
    """Neighbouring rows of the same weight share one row: the weight, then what can be found."""
    rows = []
    for value, weight in table["rows"]:
        if not rows or rows[-1][0] != weight:
            rows.append([weight])
        rows[-1].append(names(value) if table["values"] == "item" else value)
    return {"name": table["name"], "rows": rows}


def without_copies(tables):
    for place, table in enumerate(tables):
        first = next(t for t in tables if t.get("rows") == table["rows"])
        yield table if first is table else {"name": table["name"], "same": first["name"]}


def lists(folder, names):
    """Plain lists hold items; rows hold lists, an item and its giver, or a key followed by the items that belong to it."""
    for shop in read(folder / "shops.json")["shops"]:
        if shop["list"]:
            yield {"name": shop["list"], "items": names(shop["stock"])}
    for group in read(folder / "recipes.json")["groups"]:
        yield {"name": group["list"], "items": names(group["items"])}

    residents = [resident["alias"] for resident in read(folder / "residents.json")["residents"]]
    lookups = {lookup["name"]: lookup for lookup in read(folder / "lookups.json")["lookups"]}
    for name, lookup in lookups.items():
        value, key = lookup["value"], lookup.get("key")
        if name == "PossibleBuNoerItems":
            return  # from here on the lists belong to quests, buildings and shops
        if name in IN_CODE:
            continue
        if name in RESIDENT_PAIRS:
            yield {"name": name, "rows": [[names(item), residents[giver]] for item, giver in value]}
        elif key in KEYS:
            yield {"name": name, "rows": [[KEYS[key][k], *names(items)] for k, items in value]}
        else:
            value = [items for _, items in value] if key else value
            yield {"name": name, "rows" if isinstance(value[0], list) else "items": names(value)}


def recipe(source, names):
    facts = {field: source[field] for field in ("station", "level", "minutes", "energy")}
    return facts | {"ingredients": names(source["ingredients"]), "results": names(source["results"])}


if __name__ == "__main__":
    main()
