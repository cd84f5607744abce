"""What the import scripts share: they read facts from a source folder and write content files that people can edit.

A file that assets already has stays as its writers left it, so that the scripts can run again at any time. Delete a
file to have it made anew.
"""
import json
import sys
from pathlib import Path

ASSETS = Path(__file__).resolve().parents[2] / "assets"
LANGUAGES = ["en", "id", "tl", "th", "vi", "pt", "es", "fr"]


def folders(usage, count=1):
    """The folders that the command line names. A mistyped one must not pass for one without news."""
    given = [Path(name) for name in sys.argv[1:count + 1]]
    if len(given) < count or not all(folder.is_dir() for folder in given):
        sys.exit(usage)
    return given


def read(path):
    return json.loads(path.read_text(encoding="utf-8"))


def compact(value):
    return json.dumps(value, ensure_ascii=False)


def record(fields, own_line, rows):
    """Short facts on the first line, each long field on a line of its own, and lists of rows line by line."""
    short = {key: value for key, value in fields.items() if key not in own_line and key != rows}
    lines = [compact(short)[1:-1]] + [f"{compact(key)}: {compact(fields[key])}" for key in own_line if key in fields]
    if rows in fields:
        lines.append(f"{compact(rows)}: [\n  " + ",\n  ".join(compact(row) for row in fields[rows]) + "]")
    return "{" + ",\n ".join(lines) + "}"


def write(name, records, own_line=(), rows=None):
    path = ASSETS / name
    if path.exists():
        return
    path.parent.mkdir(parents=True, exist_ok=True)
    path.write_text("[\n" + ",\n".join(record(r, own_line, rows) for r in records) + "\n]\n", encoding="utf-8")
    print(f"{name}: {len(records)} records")


def copy_new(source, pattern, target):
    """Copies the files that a folder of assets does not have yet, with the folders that they lie in."""
    new = [file for file in sorted(source.glob(pattern)) if not (ASSETS / target / file.relative_to(source)).exists()]
    for file in new:
        copy = ASSETS / target / file.relative_to(source)
        copy.parent.mkdir(parents=True, exist_ok=True)
        copy.write_bytes(file.read_bytes())
    if new:
        print(f"{target}: {len(new)} files")
