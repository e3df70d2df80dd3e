import type { Component, ComponentClass } from '../Component';
import type { Node } from '../Node';
import { guarded, report } from '../report';

type Method = (...args: unknown[]) => unknown;

/** Names a method of a component on a node. The component is looked up when the handler is called. */
export class ClickHandler {
  constructor(
    readonly node: Node,
    /** The component's class, or the name of the class. */
    readonly component: ComponentClass | string,
    readonly method: string,
    /** Passed as the last argument of every call. */
    readonly data = '',
  ) {}

  call(...args: unknown[]): void {
    if (!this.node.isValid) return;
    const component = this.node.getComponent(this.component as string) as (Component & Record<string, unknown>) | null;
    const method = component?.[this.method];
    if (typeof method !== 'function') {
      const type = typeof this.component === 'string' ? this.component : this.component.name;
      report(new Error(`the node "${this.node.name}" has no method ${type}.${this.method}`), 'click');
      return;
    }
    guarded(this.method, () => (method as Method).call(component, ...args, this.data));
  }
}

/** Calls all handlers in order, even if one of them empties the list. */
export function callAll(handlers: readonly ClickHandler[], ...args: unknown[]): void {
  for (const handler of [...handlers]) handler.call(...args);
}
