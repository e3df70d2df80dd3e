import type { Prefab } from './assets/Prefab';
import { Component, type ConcreteComponent } from './Component';
import { ClickHandler } from './controls/ClickHandler';
import { SpriteFrame } from './draw/SpriteFrame';
import { Node } from './Node';

/**
 * Copies a node with everything below it: values, components and click handlers. References between copied things lead to the
 * copies; all others stay as they are. Listeners are not copied. The hooks run when the copy joins a tree.
 */
export function cloneNode(node: Node): Node {
  return new Copier().run(node);
}

/** A new tree, made by a prefab or copied from a node. */
export function makeNode(template: Prefab | Node): Node {
  return template instanceof Node ? cloneNode(template) : template.instantiate();
}

class Copier {
  /** From each original to its copy. */
  private readonly copies = new Map<unknown, unknown>();
  private readonly components: [original: Component, copy: Component][] = [];

  run(node: Node): Node {
    const copy = this.copyTree(node);
    for (const [original, component] of this.components) {
      this.fill(original, component);
      // The copy isn't active yet, even if the original is.
      component.awake = false;
    }
    for (const [original, component] of this.components) component.copied?.(original, (thing) => this.copyOf(thing));
    return copy;
  }

  private copyTree(node: Node): Node {
    const { color, opacity, behind, over, group, zIndex, active } = node;
    const { x, y, angle, scaleX, scaleY, width, height, anchorX, anchorY } = node;
    const copy = new Node(node.name);
    Object.assign(copy, { color, opacity, behind, over, group, zIndex, active });
    Object.assign(copy, { x, y, angle, scaleX, scaleY, width, height, anchorX, anchorY });
    this.copies.set(node, copy);
    for (const component of node.components) {
      const made = new (component.constructor as ConcreteComponent)();
      copy.attach(made);
      this.copies.set(component, made);
      this.copies.set(component.life, made.life);
      this.components.push([component, made]);
    }
    for (const child of node.children) copy.addChild(this.copyTree(child));
    return copy;
  }

  private fill(original: object, copy: object): void {
    const members = copy as Record<string, unknown>;
    for (const [key, value] of Object.entries(original)) members[key] = this.copyValue(value, members[key]);
  }

  /** `own` is the value that the new component has created for itself in the same place. */
  private copyValue(value: unknown, own: unknown): unknown {
    // Functions aren't copied: they may be listeners, or bound to the original component.
    if (typeof value === 'function') return own;
    if (typeof value !== 'object' || value === null) return value;
    const known = this.copies.get(value);
    if (known) return known;
    if (value instanceof ClickHandler) return new ClickHandler(this.copyOf(value.node), value.component, value.method, value.data);
    if (value instanceof Node || value instanceof Component || value instanceof SpriteFrame) return value;
    if (ArrayBuffer.isView(value)) return (value as Float32Array).slice();
    if (Array.isArray(value)) {
      const list: unknown[] = [];
      this.copies.set(value, list);
      for (const entry of value) if (typeof entry !== 'function') list.push(this.copyValue(entry, undefined));
      return list;
    }
    const prototype = Object.getPrototypeOf(value);
    if (prototype === Object.prototype || prototype === null) {
      const record = { ...(own as object | null) };
      this.copies.set(value, record);
      this.fill(value, record);
      return record;
    }
    // An object that the component has created for itself isn't shared with the original. An object that other code has set is shared.
    return own?.constructor === value.constructor ? own : value;
  }

  private copyOf<T>(thing: T): T {
    return (this.copies.get(thing) as T | undefined) ?? thing;
  }
}
