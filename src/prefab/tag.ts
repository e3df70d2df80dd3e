import type { TextKey } from '#cache/names';
import type { Component, ConcreteComponent } from '#engine/Component';
import type { Node } from '#engine/Node';
import { flat } from './jsx-runtime';
import { HandlerRef, type NodeSpec, type PartSpec } from './Spec';

export type Children = NodeSpec | NodeSpec[] | (NodeSpec | NodeSpec[] | null | undefined | false)[] | null | undefined | false;

/** The key of a text, or '' if code will set the text later. */
export type TextName = TextKey | '';

/**
 * The type of props that take a method of the prefab's script: its name, or [name, text]. In a prefab, the compiler knows the script's
 * methods and checks the name.
 */
export type Handler = (string | readonly [string, string]) & { readonly handler?: never };

/** The props that all tags take. */
export interface Base {
  name?: string;
  x?: number;
  y?: number;
  width?: number;
  height?: number;
  /** One number scales both directions. */
  scale?: number | readonly [number, number];
  /** From the lower left (0) to the upper right (1). One number sets both directions. */
  anchor?: number | readonly [number, number];
  /** In degrees, anticlockwise. */
  angle?: number;
  opacity?: number;
  color?: number;
  active?: boolean;
  /**
   * For nodes that are hidden at first: their pictures are loaded after all others, and nothing waits for them. It doesn't work for lists,
   * whose rows are made later.
   */
  late?: boolean;
  /** The order among nodes with the same parent. Higher ones are in front. */
  depth?: number;
  /** Additional components. */
  parts?: readonly PartSpec[];
  children?: Children;
}

/** A tag. `bind` gives the script a component of the class `binds`, or the node if there is none. */
export interface Tag<P, Y extends Component | Node = Node> {
  (props: P): NodeSpec;
  readonly binds?: ConcreteComponent | undefined;
  readonly yields?: Y;
}

/** Makes a tag whose `bind` gives a component instead of the node. */
export function tag<P, C extends Component>(binds: ConcreteComponent<C>, make: (props: P) => NodeSpec): Tag<P, C> {
  return Object.assign((props: P) => make(props), { binds });
}

/** Describes a node with the props that all tags take. The tag's own components come before the given ones. */
export function node(props: Base, parts: PartSpec[] = [], inner: Children = null): NodeSpec {
  return {
    name: props.name ?? '',
    values: place(props),
    parts: [...parts, ...(props.parts ?? [])],
    children: [...flat(inner as NodeSpec[]), ...flat(props.children as NodeSpec[])],
    binds: [],
    isLate: props.late,
  };
}

/** Returns the values for the node's properties from the props. */
export function place(props: Base): Record<string, unknown> {
  const values: Record<string, unknown> = {};
  const { scale, anchor } = props;
  if (typeof scale === 'number') values.scaleX = values.scaleY = scale;
  else if (scale) [values.scaleX, values.scaleY] = scale;
  if (typeof anchor === 'number') values.anchorX = values.anchorY = anchor;
  else if (anchor) [values.anchorX, values.anchorY] = anchor;
  for (const key of ['width', 'height', 'x', 'y', 'angle', 'opacity', 'color', 'active'] as const) {
    if (props[key] !== undefined) values[key] = props[key];
  }
  if (props.depth !== undefined) values.zIndex = props.depth;
  return values;
}

export function handlers(handler: Handler | undefined): HandlerRef[] {
  if (!handler) return [];
  return [typeof handler === 'string' ? new HandlerRef(handler, '') : new HandlerRef(handler[0], handler[1])];
}
