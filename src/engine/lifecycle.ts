import type { Component } from './Component';
import { loop } from './Loop';
import type { Node } from './Node';
import { guarded } from './report';

// Hooks may add, move, show, hide or destroy anything, so every step checks the current state again.

/**
 * A node has become active in the running scene. All new components in it get `onLoad`, parents before children, and then all get
 * `onEnable`.
 */
export function wake(node: Node): void {
  const woken: Component[] = [];
  gather(node, woken);
  for (const component of woken) enable(component);
}

function gather(node: Node, woken: Component[]): void {
  if (node.awake) return;
  node.awake = true;
  for (const part of [...node.components]) {
    if (!node.awake) return;
    load(part);
    woken.push(part);
  }
  for (const child of [...node.children]) if (node.awake && child.active && child.parent === node) gather(child, woken);
}

export function load(component: Component): void {
  const { life } = component;
  if (life.loaded || life.dead) return;
  life.loaded = true;
  guarded('onLoad', () => component.onLoad());
}

export function enable(component: Component): void {
  const { life } = component;
  if (component.awake || life.dead || !life.loaded || !component.enabled || !component.node.awake) return;
  component.awake = true;
  loop.enter(component);
  guarded('onEnable', () => component.onEnable());
}

/** A node is no longer active in the running scene. */
export function sleep(node: Node): void {
  if (!node.awake) return;
  node.awake = false;
  for (const part of [...node.components]) if (!node.awake) disable(part);
  for (const child of [...node.children]) if (!node.awake && child.parent === node) sleep(child);
}

export function disable(component: Component): void {
  if (!component.awake) return;
  component.awake = false;
  loop.leave(component);
  guarded('onDisable', () => component.onDisable());
}

/** Ends a component. */
export function unload(component: Component): void {
  const { life } = component;
  if (life.dead) return;
  life.dead = true;
  disable(component);
  loop.timers.cancelAll(component);
  if (life.loaded) guarded('onDestroy', () => component.onDestroy());
}
