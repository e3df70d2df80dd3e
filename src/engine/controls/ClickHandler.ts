import type { Component, ComponentClass } from '../Component';
import type { Node } from '../Node';
import { guarded, report } from '../report';

type Method = (...args: unknown[]) => unknown;

/** Names a method of a component on some node. The component is looked up at the time of the call. */
export class ClickHandler {
  constructor(
    readonly node: Node,
    /** Its class, or the class's name. */
    readonly component: ComponentClass | string,
    readonly method: string,
    /** The last argument of every call. */
    readonly data = '',
  ) {}

  call(...args: unknown[]): void {
    if (!this.node.isValid) return;
    const component = this.node.getComponent(this.component as string) as (Component & Record<string, unknown>) | null;
    const method = component?.[this.method];
    if (typeof method !== 'function') {
      const type = typeof this.component === 'string' ? this.component : this.component.name;
      report(new Error(`no method ${type}.${this.method} on "${this.node.name}"`), 'click');
      return;
    }
    guarded(this.method, () => (method as Method).call(component, ...args, this.data));
  }
}

/** Calls them in order, all of them, even if one clears the list. */
export function callAll(handlers: readonly ClickHandler[], ...args: unknown[]): void {
  for (const handler of [...handlers]) handler.call(...args);
}
