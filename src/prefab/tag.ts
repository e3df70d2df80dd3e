import type { Component, ConcreteComponent } from '#engine/Component';
import type { Node } from '#engine/Node';
import type { TextKey } from '../../.cache/names';
import { flat } from './jsx-runtime';
import { HandlerRef, type NodeSpec, type PartSpec } from './Spec';

export type Children = NodeSpec | NodeSpec[] | (NodeSpec | NodeSpec[] | null | undefined | false)[] | null | undefined | false;

/** A text key, or nothing where code will give one. */
export type TextName = TextKey | '';

/** In a kit's tag: a prop that takes a method of the prefab's script, or [method, text]. In a prefab the type knows the methods. */
export type Handler = (string | readonly [string, string]) & { readonly handler?: never };

/** What every tag takes. */
export interface Base {
  name?: string;
  x?: number;
  y?: number;
  width?: number;
  height?: number;
  /** One number for both directions. */
  scale?: number | readonly [number, number];
  /** From the lower left, 0 to 1; one number for both directions. */
  anchor?: number | readonly [number, number];
  /** Degrees, anticlockwise. */
  angle?: number;
  opacity?: number;
  color?: number;
  active?: boolean;
  /** For what is hidden at first: its pictures and those of its children come after all others, and nothing waits for them. Not for lists, whose rows are made later. */
  late?: boolean;
  /** Order among brothers and sisters. */
  depth?: number;
  /** Further components. */
  parts?: readonly PartSpec[];
  children?: Children;
}

/** A tag, and what `bind` gives to the script's member: a component of this class, or the node. */
export interface Tag<P, Y extends Component | Node = Node> {
  (props: P): NodeSpec;
  readonly binds?: ConcreteComponent | undefined;
  readonly yields?: Y;
}

/** Makes a tag whose `bind` gives a component. */
export function tag<P, C extends Component>(binds: ConcreteComponent<C>, make: (props: P) => NodeSpec): Tag<P, C> {
  return Object.assign((props: P) => make(props), { binds });
}

/** A node from the props that every tag takes, with the tag's own components before the given ones. */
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

/** The node's own values among the props. */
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
