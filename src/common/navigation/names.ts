import type { Component } from '#engine/Component';
import type { Node } from '#engine/Node';
import type { ScriptedPrefab } from '#prefab/prefab';
import type { Windows } from '../../../.cache/names';

/** Every window that can be opened. */
export type WindowName = keyof Windows;

/** A name that is written down must be a window's; one that a table gives is any text. */
export type Named<Name extends string> = Name & (string extends Name ? string : WindowName);

/** Gets a new window and the script on it, before any of its hooks has run. */
export type PrepareOf<Name extends string> = (window: Node, script: ScriptOf<Name>) => void;

/** The script on a window's root. */
export type ScriptOf<Name extends string> = Name extends keyof Windows
  ? Windows[Name] extends ScriptedPrefab<infer Script>
    ? Script
    : Component
  : Component;
