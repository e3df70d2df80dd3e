import { assets } from '#engine/assets/Assets';
import type { Component, ConcreteComponent } from '#engine/Component';
import { ClickHandler } from '#engine/controls/ClickHandler';
import { startScreen } from '#engine/host/startScreen';
import { Node } from '#engine/Node';
import { report } from '#engine/report';
import { AssetRef, HandlerRef, isSpec, type NodeSpec, PartRef } from './Spec';

/** What all nodes that belong to the same script share while they are created. */
interface Scope {
  script: Component | null;
  nodes: Map<NodeSpec, Node>;
  /** References to other nodes. They are set when all nodes exist. */
  later: (() => void)[];
  /**
   * Whether the nodes are created behind the start screen. Pictures that aren't loaded yet are then only loaded if a player gets to see
   * them.
   */
  isHidden: boolean;
}

/** Creates the nodes of a description. All references are set, but no `onLoad` or other hook has run yet. */
export function build(spec: NodeSpec, isHidden = false): Node {
  const scope: Scope = { script: null, nodes: new Map(), later: [], isHidden };
  const node = create(spec, scope);
  for (const bind of scope.later) bind();
  return node;
}

function create(spec: NodeSpec, outer: Scope, isBelowLate = false): Node {
  const isLate = isBelowLate || spec.isLate === true;
  const node = new Node(spec.name);
  Object.assign(node, spec.values);
  outer.nodes.set(spec, node);
  let scope = outer;
  if (spec.script) {
    const script = new spec.script();
    node.attach(script);
    if (spec.given) assign(script, spec.given, outer, isLate);
    // A prefab that is used twice has the same descriptions in both places, so each use needs its own map to its nodes.
    scope = { script, nodes: new Map([[spec, node]]), later: [], isHidden: outer.isHidden };
  }
  for (const { type, values, setup } of spec.parts) {
    const component = new type();
    node.attach(component);
    assign(component, values, scope, isLate);
    setup?.(component as never);
  }
  for (const component of [...node.components]) {
    const { requires = [] } = component.constructor as typeof Component;
    for (const needed of requires) if (!node.getComponent(needed)) node.attach(new needed());
  }
  for (const child of spec.children) node.addChild(create(child, scope, isLate));
  if (scope !== outer) for (const bind of scope.later) bind();
  for (const { member, to, list } of spec.binds) {
    outer.later.push(() => {
      const script = outer.script as unknown as Record<string, unknown>;
      const value = to ? node.getComponentInChildren(to) : node;
      if (!list) script[member] = value;
      else if (Array.isArray(script[member])) (script[member] as unknown[]).push(value);
      else script[member] = [value];
    });
  }
  return node;
}

function assign(component: Component, values: Record<string, unknown>, scope: Scope, isLate: boolean): void {
  const target = component as unknown as Record<string, unknown>;
  for (const [key, value] of Object.entries(values)) {
    if (value === undefined) continue;
    if (value instanceof AssetRef && isLate) {
      assets.loadLate(value.kind, value.path, component, (asset) => {
        // The script may have set another asset meanwhile.
        target[key] ??= asset;
      });
    } else if (value instanceof AssetRef && scope.isHidden && !assets.get(value.kind, value.path)) {
      startScreen.postpone(async () => {
        if (component.isValid) target[key] = await assets.request(value.kind, value.path);
      });
    } else if (refersToNodes(value)) {
      scope.later.push(() => {
        target[key] = resolve(value, scope);
      });
    } else target[key] = resolve(value, scope);
  }
}

function resolve(value: unknown, scope: Scope): unknown {
  if (value instanceof AssetRef) return assets.get(value.kind, value.path);
  if (value instanceof HandlerRef) {
    const script = scope.script as Component;
    return new ClickHandler(script.node, script.constructor as never, value.method, value.data);
  }
  if (value instanceof PartRef) return scope.nodes.get(value.spec)?.getComponent(value.type) ?? null;
  if (isSpec(value)) return scope.nodes.get(value) ?? null;
  return Array.isArray(value) ? value.map((entry) => resolve(entry, scope)) : value;
}

function refersToNodes(value: unknown): boolean {
  return value instanceof PartRef || isSpec(value) || (Array.isArray(value) && value.some(refersToNodes));
}

/** Prefabs appear among the values as the rows of lists. */
function isPrefab(value: unknown): value is { spec: NodeSpec } {
  return typeof value === 'object' && value !== null && 'instantiate' in value && 'spec' in value;
}

/** Returns all assets that a description refers to, with or without those of late nodes. */
export function assetsOf(spec: NodeSpec, withLate = true): AssetRef[] {
  if (spec.isLate && !withLate) return [];
  const found: AssetRef[] = [];
  const search = (value: unknown) => {
    if (value instanceof AssetRef) found.push(value);
    else if (Array.isArray(value)) value.forEach(search);
    else if (isPrefab(value)) found.push(...assetsOf(value.spec, withLate));
  };
  for (const values of [spec.given ?? {}, ...spec.parts.map((part) => part.values)]) Object.values(values).forEach(search);
  return [...found, ...spec.children.flatMap((child) => assetsOf(child, withLate))];
}

/**
 * Loads all assets that a description refers to, except those of late nodes. If one can't be loaded, the error is reported and the prefab
 * is shown without it.
 */
export async function requestAssets(spec: NodeSpec): Promise<void> {
  const paths = new Map(assetsOf(spec, false).map((ref) => [`${ref.kind}:${ref.path}`, ref]));
  await Promise.all(
    [...paths.values()].map(({ kind, path }) => assets.request(kind, path).catch((error) => report(error, `load ${path}`))),
  );
}

/** Returns each script of a description, with the nodes that refer to it. */
export function scopesOf(spec: NodeSpec): { script: ConcreteComponent; nodes: NodeSpec[] }[] {
  const inner: NodeSpec[] = [];
  const own: NodeSpec[] = [];
  const visit = (node: NodeSpec) => {
    own.push(node);
    for (const child of node.children) {
      if (child.script) {
        inner.push(child);
        if (child.given) own.push({ ...child, parts: [{ type: child.script, values: child.given }], children: [] });
      } else visit(child);
    }
  };
  visit(spec);
  const scope = spec.script ? [{ script: spec.script, nodes: own }] : [];
  return [...scope, ...inner.flatMap(scopesOf)];
}
