import type { AssetKind } from '#engine/assets/Assets';
import type { Component, ConcreteComponent } from '#engine/Component';

/** One node of a prefab, as plain data. */
export interface NodeSpec {
  name: string;
  /** Values for the node itself. */
  values: Record<string, unknown>;
  parts: PartSpec[];
  children: NodeSpec[];
  /** Members of the script above that get this node, or a component on it. */
  binds: BindSpec[];
  /** The prefab is ready without what this node and those below it show: all that comes by itself, as soon as the nodes stand. */
  isLate?: boolean | undefined;
  /** A script on this node whose members, methods and bindings the nodes below refer to. */
  script?: ConcreteComponent;
  /** Values for that script from the description around it: methods and nodes among them are the outer script's. */
  given?: Record<string, unknown>;
}

/** A component and the values given to it. */
export interface PartSpec {
  type: ConcreteComponent;
  values: Record<string, unknown>;
  /** For what isn't a plain value; runs after the values are set. */
  setup?: ((component: never) => void) | undefined;
}

export interface BindSpec {
  member: string;
  /** The component that is bound, or the node itself. */
  to?: ConcreteComponent | undefined;
  /** The member is a list that gets one more entry. */
  list?: boolean;
}

/** Stands for something loaded by path. */
export class AssetRef {
  constructor(
    readonly kind: AssetKind,
    readonly path: string,
  ) {}
}

/** Stands for a component on another node of the prefab. A `NodeSpec` among the values stands for its node. */
export class PartRef {
  constructor(
    readonly spec: NodeSpec,
    readonly type: ConcreteComponent,
  ) {}
}

/** Stands for a method of the prefab's script, called with the event and the text. */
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
