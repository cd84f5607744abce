#!/usr/bin/env python3
"""Brings new interface texts into assets/texts.

Usage: tools/import/texts.py FOLDER

FOLDER holds texts.json (English, Indonesian, and where each text is seen) and one texts-LANGUAGE.json per further
language. Texts that assets/texts already has stay as their writers left them, so the script can run again at any time.
"""
import json

from content import ASSETS, LANGUAGES, folders, read

TARGET = ASSETS / "texts"

# Labels and names are kept by kind, everything else by the subsystem that shows it.
KINDS = {"UIX": "labels", "DSN": "places", "DFL": "places", "SDN": "calendar", "TJN": "jobs"}
SUBSYSTEMS = {
    1: "general", 2: "general", 3: "items", 4: "popups", 5: "world", 6: "locations", 7: "story", 8: "quests",
    9: "days", 10: "menu", 11: "activities", 12: "shops", 13: "phone", 14: "minigames", 15: "apartments",
    16: "referral", 17: "general", 18: "general",
}

# The button "Close" and a place that is closed need different words in every language.
OWN = {
    "UIX_CLOSED": ("for a place that is closed now", [
        "Closed", "Tutup", "Sarado", "ปิด\u200bอยู่", "Đã đóng cửa", "Fechado", "Cerrado", "Fermé"]),
    "SDN_morning": ("part of the day", ["Morning", "Pagi", "Madaling Araw", "เช้า", "Sáng", "Manhã", "Mañana", "Matin"]),
    "SDN_day": ("part of the day", ["Day", "Siang", "Umaga", "วัน", "Ngày", "Dia", "Dia", "Jour"]),
    "SDN_afternoon": ("part of the day", [
        "Afternoon", "Sore", "Hapon", "ตอนบ่าย", "Chiều", "Tarde", "Tarde", "Après-midi"]),
    "SDN_night": ("part of the day", ["Night", "Malam", "Gabi", "กลางคืน", "Đêm", "Noite", "Noche", "Nuit"]),
    "SDN_midnight": ("part of the day", [
        "Midnight", "Tengah Malam", "Hatinggabi", "เที่ยงคืน", "Nửa Đêm", "Meia-noite", "Medianoche", "Minuit"]),
    "SDN_any": ("for what happens in every part of the day", [
        "All time", "Semua waktu", "Anumang\u00a0Oras", "เวลาใดก็ได้", "Mọi lú", "Todos os horários",
        "Todo el tiempo", "Tout le temps"]),
}


def gather(source):
    others = {language: read(source / f"texts-{language}.json") for language in LANGUAGES[2:]}
    for entry in read(source / "texts.json"):
        key = entry["key"]
        subject = KINDS.get(key.split("_")[0]) or SUBSYSTEMS[int(entry["parts"][0].split(".")[0])]
        text = {"where": entry["where"], "en": entry["en"], "id": entry["id"]}
        text |= {language: texts[key] for language, texts in others.items() if key in texts}
        yield subject, key, text
    for key, (where, texts) in OWN.items():
        yield KINDS[key.split("_")[0]], key, {"where": where} | dict(zip(LANGUAGES, texts))


def main():
    [source] = folders(__doc__)
    TARGET.mkdir(parents=True, exist_ok=True)
    files = {path.stem: read(path) for path in sorted(TARGET.glob("*.json"))}
    known = {key for texts in files.values() for key in texts}
    new = {}
    for subject, key, text in gather(source):
        if key not in known:
            new.setdefault(subject, {})[key] = text
    for subject, texts in new.items():
        content = json.dumps(files.get(subject, {}) | texts, ensure_ascii=False, indent=2) + "\n"
        (TARGET / f"{subject}.json").write_text(content, encoding="utf-8")
        print(f"texts/{subject}.json: {len(texts)} texts")


if __name__ == "__main__":
    main()
