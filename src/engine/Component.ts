import { loop } from './Loop';
import type { Node } from './Node';

// biome-ignore lint/suspicious/noExplicitAny: component classes take no arguments, but a base class may be abstract
export type ComponentClass<C extends Component = Component> = abstract new (...args: any[]) => C;
export type ConcreteComponent<C extends Component = Component> = new () => C;

/**
 * Behaviour that sits on a node. Hooks run in this order: `onLoad` the first time the node is active in the running
 * scene, `onEnable` at every show, `start` before the first `update`, `onDisable` at every hide, `onDestroy` last.
 *
 * A copy of the component gets all of its members except those with a `#`. These belong to one component alone.
 */
export abstract class Component {
  /** Components that this one needs on the same node; they are added with it. */
  static readonly requires?: readonly ConcreteComponent[];
  /** If true, a node can have only one component of this class. */
  static readonly single?: boolean;

  /** The node it sits on, set before any hook. */
  node!: Node;

  /** Which hooks have been called already. Only the node and the loop change it. */
  readonly life = { loaded: false, started: false, dead: false };
  /** Whether the component is enabled, on a node that is active in the running scene. Only the node and the loop change it. */
  awake = false;

  private wanted = true;

  /** False once the component or its node has been destroyed. */
  get isValid(): boolean {
    return !this.life.dead && this.node?.isValid === true;
  }

  /** While it is false there are no updates and no timers, and nothing is drawn. */
  get enabled(): boolean {
    return this.wanted;
  }

  set enabled(value: boolean) {
    if (value === this.wanted) return;
    this.wanted = value;
    this.node?.componentSwitched(this);
  }

  onLoad(): void {}
  onEnable(): void {}
  start(): void {}
  onDisable(): void {}
  onDestroy(): void {}
  update?(dt: number): void;
  /** After all updates, timers and actions of the step. */
  lateUpdate?(dt: number): void;

  /**
   * Called on a copy of the component once its values are set, for whatever can't simply be copied. `copyOf` returns the copy
   * of a node or component that was copied along with it, and anything else unchanged.
   */
  copied?(original: this, copyOf: <T>(thing: T) => T): void;

  /** Removes the component from its node. */
  destroy(): void {
    this.node?.removeComponent(this);
  }

  getComponent<C extends Component>(type: ComponentClass<C>): C | null {
    return this.node.getComponent(type);
  }

  /**
   * Calls `callback` every `interval` seconds, for the first time after `delay` (by default, one interval). `repeat` is the number
   * of calls after the first. Scheduling the same callback again only changes its interval. Timers stand still while the node is hidden.
   */
  schedule(callback: (dt: number) => void, interval = 0, repeat = Number.POSITIVE_INFINITY, delay = interval): void {
    loop.timers.schedule(this, callback, interval, repeat, delay);
  }

  scheduleOnce(callback: (dt: number) => void, delay = 0): void {
    loop.timers.schedule(this, callback, 0, 0, delay);
  }

  unschedule(callback: (dt: number) => void): void {
    loop.timers.cancel(this, callback);
  }

  unscheduleAllCallbacks(): void {
    loop.timers.cancelAll(this);
  }
}
