#!/usr/bin/env python3
"""Brings new scores into assets/music and assets/sounds.

Usage: tools/import/sounds.py FOLDER

FOLDER holds instruments.json and the folders music and effects. Scores that the assets already have stay as their
composers left them, so the script can run again at any time.
"""
from content import copy_new, folders


def main():
    [source] = folders(__doc__)
    copy_new(source, "instruments.json", "music")
    copy_new(source / "music", "*.json", "music")
    copy_new(source / "effects", "*.json", "sounds")


if __name__ == "__main__":
    main()
