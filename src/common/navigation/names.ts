import type { Windows } from '#cache/names';
import type { Component } from '#engine/Component';
import type { Node } from '#engine/Node';
import type { ScriptedPrefab } from '#prefab/prefab';

/** The names of all windows that can be opened. */
export type WindowName = keyof Windows;

/** A name that is written in the code must be a window's. A name that comes from a table may be any text. */
export type Named<Name extends string> = Name & (string extends Name ? string : WindowName);

/** Called with a new window and its script, before any of its hooks runs. */
export type PrepareOf<Name extends string> = (window: Node, script: ScriptOf<Name>) => void;

/** The type of the script on a window's root node. */
export type ScriptOf<Name extends string> = Name extends keyof Windows
  ? Windows[Name] extends ScriptedPrefab<infer Script>
    ? Script
    : Component
  : Component;
