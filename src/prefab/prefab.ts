import type { Prefab } from '#engine/assets/Prefab';
import type { Component, ConcreteComponent } from '#engine/Component';
import type { Node } from '#engine/Node';
import { assetsOf, build, requestAssets } from './build';
import type { BindSpec, NodeSpec } from './Spec';
import { type Base, type Handler, place, type Tag } from './tag';

/** The members of a script that can hold a `Y`. */
type MembersFor<T, Y> = OrNone<{ [K in keyof T]-?: Y extends NonNullable<T[K]> ? K : never }[keyof T] & string>;
type ListsFor<T, Y> = OrNone<{ [K in keyof T]-?: NonNullable<T[K]> extends readonly Y[] ? K : never }[keyof T] & string>;
/** Turns an empty set of names into a text that appears in the compiler's error message. */
type OrNone<Names extends string> = [Names] extends [never]
  ? 'declare a public member of this type in the script, as in: readonly title!: Label'
  : Names;
// biome-ignore lint/suspicious/noExplicitAny: any method may handle a click, whatever it takes
type MethodsOf<T> = { [K in keyof T]-?: T[K] extends (...args: any[]) => unknown ? K : never }[keyof T] & string;

interface Binds<T, Y> {
  /** The member of the script that gets the tag's component. */
  bind?: MembersFor<T, Y>;
  /** The member of the script, a list, to which the tag's component is added. */
  bindAll?: ListsFor<T, Y>;
  /** The member of the script that gets the node itself. */
  bindNode?: MembersFor<T, Node>;
  /** The member of the script, a list, to which the node itself is added. */
  bindNodes?: ListsFor<T, Node>;
}

type Scripted<P, T> = {
  [K in keyof P]: [Handler] extends [NonNullable<P[K]>] ? MethodsOf<T> | readonly [MethodsOf<T>, string] | Exclude<P[K], Handler> : P[K];
};

// biome-ignore lint/suspicious/noExplicitAny: the record takes tags of every kind
export type Tags = Record<string, Tag<any, any>>;

/** The tags for a certain script: bindings must name its members, and handlers its methods. */
export type Kit<K extends Tags, T> = {
  [N in keyof K]: K[N] extends Tag<infer P, infer Y> ? (props: Scripted<P, T> & Binds<T, Y>) => NodeSpec : never;
} & {
  /** Inserts another prefab. */
  Use: <S extends Component>(props: Omit<Base, 'children' | 'parts'> & { prefab: ScriptedPrefab<S> } & Binds<T, S>) => NodeSpec;
};

/** A prefab whose root node has a script. */
export class ScriptedPrefab<S extends Component = Component> implements Prefab {
  private made: NodeSpec | null = null;

  constructor(
    readonly script: ConcreteComponent<S> | null,
    private readonly describe: () => NodeSpec,
  ) {}

  get spec(): NodeSpec {
    if (!this.made) {
      this.made = this.describe();
      if (this.script) this.made = { ...this.made, script: this.script };
    }
    return this.made;
  }

  get shows(): string[] {
    return assetsOf(this.spec).map(({ kind, path }) => `${kind}:${path}`);
  }

  /** Loads everything that the prefab shows. */
  async prepare(): Promise<this> {
    await requestAssets(this.spec);
    return this;
  }

  instantiate(): Node {
    return build(this.spec);
  }

  /** Returns the same prefab for use behind the start screen, where nothing has to wait for pictures. */
  hidden(): Prefab {
    return { instantiate: () => build(this.spec, true) };
  }

  /** Returns the same prefab with its windows in another theme. */
  inTheme(theme: string): ScriptedPrefab<S> {
    return new ScriptedPrefab(this.script, () => {
      wearing.theme = theme;
      try {
        return this.describe();
      } finally {
        wearing.theme = '';
      }
    });
  }
}

/** The theme in which windows are currently described; empty for their own themes. */
export const wearing = { theme: '' };

/** Returns the function that writes prefabs with a kit of tags. */
export function prefabsOf<K extends Tags>(tags: K) {
  const kit = { ...Object.fromEntries(Object.entries(tags).map(([name, tag]) => [name, bound(tag)])), Use: use };
  return function prefab<S extends Component>(
    script: ConcreteComponent<S> | null,
    describe: (kit: Kit<K, S>) => NodeSpec,
    /** Values for the script itself, such as pictures that it switches between. */
    given: { [Member in keyof S]?: unknown } = {},
  ): ScriptedPrefab<S> {
    return new ScriptedPrefab(script, () => ({ given, ...describe(kit as unknown as Kit<K, S>) }));
  };
}

interface BindProps {
  bind?: string;
  bindAll?: string;
  bindNode?: string;
  bindNodes?: string;
}

function withBinds(spec: NodeSpec, { bind, bindAll, bindNode, bindNodes }: BindProps, to: ConcreteComponent | undefined): NodeSpec {
  const binds: BindSpec[] = [];
  if (bind) binds.push({ member: bind, to });
  if (bindAll) binds.push({ member: bindAll, to, list: true });
  if (bindNode) binds.push({ member: bindNode });
  if (bindNodes) binds.push({ member: bindNodes, list: true });
  if (binds.length > 0) {
    spec.binds = [...spec.binds, ...binds];
    spec.name ||= (bind ?? bindNode ?? bindAll ?? bindNodes) as string;
  }
  return spec;
}

function bound(tag: Tag<never>) {
  return ({ bind, bindAll, bindNode, bindNodes, ...props }: BindProps) =>
    withBinds(tag(props as never), { bind, bindAll, bindNode, bindNodes } as BindProps, tag.binds);
}

function use({ prefab, bind, bindAll, bindNode, bindNodes, ...props }: BindProps & Base & { prefab: ScriptedPrefab }): NodeSpec {
  const inner = prefab.spec;
  const outer = place(props);
  const spec = { ...inner, name: props.name ?? inner.name, values: { ...inner.values, ...outer }, isLate: props.late ?? inner.isLate };
  return withBinds(spec, { bind, bindAll, bindNode, bindNodes } as BindProps, prefab.script ?? undefined);
}
