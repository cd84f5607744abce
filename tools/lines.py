#!/usr/bin/env python3
"""Helps to translate what people say: assets/lines holds a folder for each further language (tl th vi pt es fr).

Usage:
  tools/lines.py missing LANGUAGE [FILE...]   lists the English lines of these (or all) files that have no translation
  tools/lines.py add LANGUAGE LIST            takes over such a list after its translations have been filled in
  tools/lines.py typeset FILE...              gives new Thai and French texts in files of assets/texts their line breaks

Thai has no spaces between words, so that its lines get invisible breaks; this needs node.
"""
import json
import re
import subprocess
import sys
from pathlib import Path

ASSETS = Path(__file__).resolve().parents[1] / "assets"
FOLDERS = ["cutscenes", "extras", "people/extras", "pictures", "conversations"]
TEXTS = {"text", "status", "info", "name"}
UNSPOKEN = {"days", "times", "props", "scenes", "standsInFor", "more"}
LONGEST = 150

# Words that the dictionary would break in two.
THAI_WORDS = """
บันทึก เหรอ ซัมบัล สตาร์ต เฟรนช์ฟรายส์ วิบวับ สต็อก ทุกรอบ ประตู ดวงอาทิตย์ เดต ตะวันตก พระอาทิตย์ ทุกคน หรอก เคาน์เตอร์
สุนทรพจน์ เหรียญ ทุกที เดี๋ยวนี้ เดี๋ยว ลูกอม แป๊บเดียว แป๊บ กระซิบ ปลื้มใจ นกแก้ว นกพิราบ ออฟฟิศ ริบบิ้น รองเท้าแตะ ซุ้ม
เสร็จ โน่น แหละ ล่ะ สิบเอ็ด ยี่สิบ สามสิบ ปาฏิหาริย์ เหมียววว โครรรก แอ๊ดดด ฟ่อออ คร่อก จ๊อก ทักกะ ปิ๊ง ปี๊บ แชะ ต๊อก แคร็ก เอ้า
บิสกิต ตะปู อะแฮ่ม ลิสต์ เบสิก หน้าบี โซโล กลอง ออริจินัล ดรอป เหมือน ออกจาก ปาป๊า ล้าาา ล้าา มายองเนส นายพล เพลง ตัวตน โหลด ทุกเรื่อง สปีดรัน
""".split()
BREAKER = """
const [words, lines] = JSON.parse(require("fs").readFileSync(0, "utf8"));
const whole = new RegExp("(" + words.sort((a, b) => b.length - a.length).join("|") + ")");
const breaker = new Intl.Segmenter("th", { granularity: "word" });
const isThai = word => /^[\\u0E00-\\u0E7F]+$/.test(word);
const split = line => line.split(whole).flatMap((part, i) => i % 2 ? [part] : [...breaker.segment(part)].map(word => word.segment));
console.log(JSON.stringify(lines.map(line => split(line).reduce((made, word) =>
    made + (isThai(made.slice(-1)) && isThai(word) && !word.startsWith("\\u0E46") ? "\\u200B" : "") + word, ""))));
"""


def read(path):
    return json.loads(path.read_text(encoding="utf-8"))


def said(value):
    """All English lines, names and texts of a story file, in order. What is the same in Indonesian stays so everywhere."""
    if isinstance(value, list):
        if len(value) == 3 and all(isinstance(part, str) for part in value):
            name = re.match(r"@([^|]+)\|([^/]+)", value[0])
            if name and name[1] != name[2]:
                yield name[1]
            if value[1] != value[2]:
                yield value[1]
        else:
            for part in value:
                yield from said(part)
    elif isinstance(value, dict):
        for field, part in value.items():
            if field in TEXTS and isinstance(part, list) and part[0] != part[1]:
                yield part[0]
            elif field not in UNSPOKEN:
                yield from said(part)


def missing(language, files):
    known = {line for file in (ASSETS / "lines" / language).glob("*.json") for line in read(file)}
    files = [Path(file).resolve() for file in files] or [file for folder in FOLDERS for file in sorted((ASSETS / folder).rglob("*.json"))]
    lines = {line: "" for file in files for line in said(read(file)) if line not in known}
    print(json.dumps(lines, ensure_ascii=False, indent=1))


def mend(text):
    """The dictionary tears words that it does not know: neither a vowel sign nor a single consonant stands alone."""
    first, *rest = text.split("\u200b")
    for part in rest:
        is_torn = re.match(r"[ะาำ\u0e31\u0e34-\u0e3a\u0e47-\u0e4e]|[ก-ฮ](?![ก-๙])", part) or re.search(r"(?<![ก-๙])[ก-ฮ]$", first)
        first += part if is_torn else "\u200b" + part
    return first


def typeset(language, texts):
    """Says where lines may break: between Thai words, but not before French punctuation."""
    if language == "th":
        lines = [text.replace("\u200b", "") for text in texts]
        broken = subprocess.run(["node", "-e", BREAKER], input=json.dumps([THAI_WORDS, lines]), capture_output=True, text=True, check=True)
        return [mend(text) for text in json.loads(broken.stdout)]
    if language == "fr":
        return [re.sub(r" (?=[!?:;»])|(?<=«) ", "\u00a0", text) for text in texts]
    return texts


def typeset_texts(path):
    texts = read(path)
    for language, mark in ("th", "\u200b"), ("fr", "\u00a0"):
        new = [entry for entry in texts.values() if language in entry and mark not in entry[language]]
        for entry, text in zip(new, typeset(language, [entry[language] for entry in new])):
            entry[language] = text
    path.write_text(json.dumps(texts, ensure_ascii=False, indent=2) + "\n", encoding="utf-8")


def add(language, path):
    new = {english: text for english, text in read(Path(path)).items() if text}
    for english, text in new.items():
        if len(text) > LONGEST:
            print(f"{len(text)} characters: {text}")
        if set(re.findall(r"\$\w+", english)) != set(re.findall(r"\$\w+", text)):
            print(f"other placeholders than in English: {text}")
    new = dict(zip(new, typeset(language, list(new.values()))))

    talks = {line for file in (ASSETS / "conversations").glob("*.json") for line in said(read(file))}
    scenes = {line for folder in FOLDERS[:-1] for file in (ASSETS / folder).rglob("*.json") for line in said(read(file))}
    for name in "scenes", "talks":
        file = ASSETS / "lines" / language / f"{name}.json"
        lines = read(file) if file.exists() else {}
        lines |= {english: text for english, text in new.items() if (english in talks - scenes) == (name == "talks")}
        if lines:
            file.parent.mkdir(parents=True, exist_ok=True)
            file.write_text(json.dumps(lines, ensure_ascii=False, indent=1) + "\n", encoding="utf-8")


def main():
    match sys.argv[1:]:
        case ["missing", language, *files]:
            missing(language, files)
        case ["add", language, path]:
            add(language, path)
        case ["typeset", *files]:
            for file in files:
                typeset_texts(Path(file))
        case _:
            sys.exit(__doc__)


if __name__ == "__main__":
    main()
