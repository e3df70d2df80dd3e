import type { AssetKind } from '#engine/assets/Assets';
import type { Component, ConcreteComponent } from '#engine/Component';

/** Describes one node of a prefab as plain data. */
export interface NodeSpec {
  name: string;
  /** Values for properties of the node. */
  values: Record<string, unknown>;
  parts: PartSpec[];
  children: NodeSpec[];
  /** The script's members that get this node, or a component on it. */
  binds: BindSpec[];
  /** If true, the pictures of this node and of those below it are loaded only after the prefab was created, and nothing waits for them. */
  isLate?: boolean | undefined;
  /** A script on this node. Methods, members and bindings that the nodes below refer to belong to this script. */
  script?: ConcreteComponent;
  /**
   * Values for that script's members. Methods and nodes in them belong to the outer script, because the description around it gives them.
   */
  given?: Record<string, unknown>;
}

export function isSpec(value: unknown): value is NodeSpec {
  return typeof value === 'object' && value !== null && 'parts' in value && 'binds' in value;
}

/** Describes a component and the values of its properties. */
export interface PartSpec {
  type: ConcreteComponent;
  values: Record<string, unknown>;
  /** For settings that aren't plain values. Called after the values were set. */
  setup?: ((component: never) => void) | undefined;
}

export interface BindSpec {
  member: string;
  /** The class of the component that is bound. Without it, the node itself is bound. */
  to?: ConcreteComponent | undefined;
  /** Whether the member is a list, to which the component or node is added. */
  list?: boolean;
}

/** Stands for an asset that is loaded by its path. */
export class AssetRef {
  constructor(
    readonly kind: AssetKind,
    readonly path: string,
  ) {}
}

/** Stands for a component on another node of the prefab. For the other node itself, its `NodeSpec` is used. */
export class PartRef {
  constructor(
    readonly spec: NodeSpec,
    readonly type: ConcreteComponent,
  ) {}
}

/** Stands for a method of the prefab's script. It is called with the event and the text `data`. */
export class HandlerRef {
  constructor(
    readonly method: string,
    readonly data: string,
  ) {}
}

export function part<C extends Component>(
  type: ConcreteComponent<C>,
  values: { [K in keyof C]?: unknown } = {},
  setup?: (component: C) => void,
): PartSpec {
  return { type, values, setup };
}

export const picture = (path: string): AssetRef => new AssetRef('frame', path);
export const skeleton = (path: string): AssetRef => new AssetRef('skeleton', path);
export const font = (path: string): AssetRef => new AssetRef('font', path);
