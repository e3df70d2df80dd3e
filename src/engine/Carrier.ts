import type { Component, ComponentClass, ConcreteComponent } from './Component';
import { Clip } from './draw/Clip';
import { Drawable } from './draw/Drawable';
import { disable, enable, load, unload } from './lifecycle';
import type { Node } from './Node';
import { Place } from './Place';

/** The part of a node that holds its components, which give it looks and behaviour. */
export abstract class Carrier extends Place {
  /** Managed by the lifecycle: true while the node is active in the running scene. */
  awake = false;
  private drawn: Drawable | null = null;
  private cut: Clip | null = null;
  private readonly parts: Component[] = [];

  abstract readonly isValid: boolean;
  abstract readonly children: readonly Carrier[];

  get components(): readonly Component[] {
    return this.parts;
  }

  /** The component that draws the node's own picture. There is at most one. */
  get drawable(): Drawable | null {
    return this.drawn;
  }

  /** The component that clips what the children draw. */
  get clip(): Clip | null {
    return this.cut;
  }

  /** Adds a component; its hooks run inside this call when the node is active. */
  addComponent<C extends Component>(type: ConcreteComponent<C>): C {
    const rules = type as unknown as typeof Component;
    const present = rules.single ? this.getComponent(type) : null;
    if (present) return present;
    for (const needed of rules.requires ?? []) if (!this.getComponent(needed)) this.addComponent(needed);
    const component = new type();
    this.attach(component);
    return component;
  }

  /** Adds a component without running its hooks. Used by prefabs, which set a component's values before its node becomes active. */
  attach(component: Component): void {
    component.node = this as Carrier as Node;
    if (!this.isValid) {
      component.life.dead = true;
      return;
    }
    this.parts.push(component);
    if (component instanceof Drawable) this.drawn = component;
    if (component instanceof Clip) this.cut = component;
    if (this.awake) {
      load(component);
      enable(component);
      this.alter();
    }
  }

  removeComponent(component: Component): void {
    const index = this.parts.indexOf(component);
    if (index < 0) return;
    this.parts.splice(index, 1);
    if (this.drawn === component) this.drawn = this.getComponent(Drawable);
    if (this.cut === component) this.cut = this.getComponent(Clip);
    unload(component);
    this.alter();
  }

  /** The first component of that class or of a class derived from it. The class may also be given by its name. */
  getComponent<C extends Component>(type: ComponentClass<C>): C | null;
  getComponent(type: string): Component | null;
  getComponent(type: ComponentClass | string): Component | null {
    for (const part of this.parts) if (is(part, type)) return part;
    return null;
  }

  getComponents<C extends Component>(type: ComponentClass<C>): C[] {
    return this.parts.filter((part): part is C => part instanceof type);
  }

  /** Searches this node first, then everything below it. */
  getComponentInChildren<C extends Component>(type: ComponentClass<C>): C | null {
    const own = this.getComponent(type);
    if (own) return own;
    for (const child of this.children) {
      const found = child.getComponentInChildren(type);
      if (found) return found;
    }
    return null;
  }

  getComponentsInChildren<C extends Component>(type: ComponentClass<C>): C[] {
    return [...this.getComponents(type), ...this.children.flatMap((child) => child.getComponentsInChildren(type))];
  }

  /** Called when a component's `enabled` has changed. */
  componentSwitched(component: Component): void {
    if (!this.awake) return;
    if (component.enabled) {
      load(component);
      enable(component);
    } else disable(component);
    this.alter();
  }

  /** Destroys all components, because the node is being destroyed. */
  protected unloadAll(): void {
    for (const part of [...this.parts]) unload(part);
    this.parts.length = 0;
    this.drawn = null;
    this.cut = null;
  }
}

function is(component: Component, type: ComponentClass | string): boolean {
  if (typeof type !== 'string') return component instanceof type;
  for (let proto = Object.getPrototypeOf(component); proto; proto = Object.getPrototypeOf(proto)) {
    if (proto.constructor.name === type) return true;
  }
  return false;
}
