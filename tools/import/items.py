#!/usr/bin/env python3
"""Brings the item catalogue, its drawings and everybody's taste in presents into assets.

Usage: tools/import/items.py ART DATA

ART holds items/; DATA holds items.json with one items-LANGUAGE.json per further language, and residents.json.
"""
from content import LANGUAGES, copy_new, folders, read, write

# What an item is decides the file that it stands in.
FILES = {
    "food": ["consumable"],
    "presents": ["gift", "dateGift", "marriageProposal"],
    "materials": ["trash"],
    "special": ["special", "nonInteractable"],
}
FACTS = {
    "name": "name", "type": "type", "buyPrice": "buyPrice", "sellPrice": "sellPrice", "couponBuyPrice": "couponPrice",
    "tiketBuyPrice": "ticketPrice", "energyGain": "energyGain", "expiredDay": "expiredDay",
    "strengthPoint": "strengthPoint", "intelligencePoint": "intelligencePoint",
    "communicationPoint": "communicationPoint", "luckPoint": "luckPoint",
}


def item(source, translations):
    facts = {field: source[given] for field, given in FACTS.items() if source[given]}
    further = [translations[language].get(source["name"], ["", ""]) for language in LANGUAGES[2:]]
    facts["itemName"] = [source["nameEn"], source["nameId"], *(texts[0] for texts in further)]
    facts["descriptionArray"] = [source["descriptionEn"], source["descriptionId"], *(texts[1] for texts in further)]
    return facts


def tastes(residents):
    for name, items in residents["itemCategories"].items():
        yield {"who": "@" + name, "items": items}
    yield {"who": "everybody", "benci": residents["benciAll"]}
    for resident in residents["residents"]:
        if resident["authored"]["gifts"]:
            yield {"who": resident["alias"]} | resident["authored"]["gifts"]
    for pet in residents["pets"]:
        yield {"who": pet["name"]} | pet["gifts"]


def main():
    art, data = folders(__doc__, 2)
    items = read(data / "items.json")["items"]
    translations = {language: read(data / f"items-{language}.json") for language in LANGUAGES[2:]}
    for name, types in FILES.items():
        records = [item(i, translations) for i in items if i["type"] in types]
        write(f"items/{name}.json", records, own_line=("itemName", "descriptionArray"))
    write("people/tastes.json", list(tastes(read(data / "residents.json"))))
    copy_new(art / "items", "*.svg", "art/items")


if __name__ == "__main__":
    main()
