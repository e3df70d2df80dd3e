import type { NodeSpec } from './Spec';

type Child = NodeSpec | null | undefined | false | Child[];

export namespace JSX {
  export type Element = NodeSpec;
  // biome-ignore lint/suspicious/noExplicitAny: a tag is any function from its own props to a description
  export type ElementType = (props: any) => NodeSpec | NodeSpec[];
  export interface ElementChildrenAttribute {
    children: unknown;
  }
}

/**
 * A tag is a plain function, and its result is the node's description. Nothing is stored or compared as in other libraries that use JSX.
 */
export function jsx(tag: (props: Record<string, unknown>) => NodeSpec, props: Record<string, unknown>): NodeSpec {
  return tag(props);
}

export const jsxs = jsx;

export function Fragment({ children }: { children?: Child }): NodeSpec[] {
  return flat(children);
}

/** Flattens children into a list, and leaves out those that a condition has switched off. */
export function flat(children: Child): NodeSpec[] {
  if (!children) return [];
  return Array.isArray(children) ? children.flatMap(flat) : [children];
}
