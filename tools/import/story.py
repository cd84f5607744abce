#!/usr/bin/env python3
"""Brings new talks, cutscenes and illustrated scenes into assets.

Usage: tools/import/story.py FOLDER

Files that assets already has stay as their writers left them, so the script can run again at any time.
"""
from content import copy_new, folders

FOLDERS = {"residents": "conversations", "cutscenes": "cutscenes", "extras": "extras", "pictures": "pictures"}


def main():
    [data] = folders(__doc__)
    for source, target in FOLDERS.items():
        copy_new(data / source, "**/*.json", target)


if __name__ == "__main__":
    main()
