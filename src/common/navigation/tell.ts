import type { Node } from '#engine/Node';
import { report } from '#engine/report';

/** Calls a method of a window's script by name. Windows load together with their own code, so other files must not import it. */
export function tell(window: Node, script: string, method: string, ...args: unknown[]): void {
  const component = window.getComponent(script) as unknown as Record<string, unknown> | null;
  const call = component?.[method];
  if (typeof call === 'function') call.apply(component, args);
  else report(new Error(`no method ${script}.${method} on "${window.name}"`), 'window');
}
