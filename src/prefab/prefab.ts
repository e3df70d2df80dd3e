import type { Prefab } from '#engine/assets/Prefab';
import type { Component, ConcreteComponent } from '#engine/Component';
import type { Node } from '#engine/Node';
import { assetsOf, build, requestAssets } from './build';
import type { BindSpec, NodeSpec } from './Spec';
import { type Base, type Handler, place, type Tag } from './tag';

/** Members of a script that can hold a `Y`. */
type MembersFor<T, Y> = OrNone<{ [K in keyof T]-?: Y extends NonNullable<T[K]> ? K : never }[keyof T] & string>;
type ListsFor<T, Y> = OrNone<{ [K in keyof T]-?: NonNullable<T[K]> extends readonly Y[] ? K : never }[keyof T] & string>;
/** So that the compiler says what is missing. */
type OrNone<Names extends string> = [Names] extends [never] ? 'the script has no public member of this type' : Names;
// biome-ignore lint/suspicious/noExplicitAny: any method may handle a click, whatever it takes
type MethodsOf<T> = { [K in keyof T]-?: T[K] extends (...args: any[]) => unknown ? K : never }[keyof T] & string;

interface Binds<T, Y> {
  /** The script's member that gets the tag's component. */
  bind?: MembersFor<T, Y>;
  /** The script's list that gets it as one more entry. */
  bindAll?: ListsFor<T, Y>;
  /** The script's member that gets the node itself. */
  bindNode?: MembersFor<T, Node>;
  /** The script's list that gets the node itself as one more entry. */
  bindNodes?: ListsFor<T, Node>;
}

type Scripted<P, T> = {
  [K in keyof P]: [Handler] extends [NonNullable<P[K]>] ? MethodsOf<T> | readonly [MethodsOf<T>, string] | Exclude<P[K], Handler> : P[K];
};

// biome-ignore lint/suspicious/noExplicitAny: the record takes tags of every kind
export type Tags = Record<string, Tag<any, any>>;

/** The tags, knowing a script: bindings name its members, handlers its methods. */
export type Kit<K extends Tags, T> = {
  [N in keyof K]: K[N] extends Tag<infer P, infer Y> ? (props: Scripted<P, T> & Binds<T, Y>) => NodeSpec : never;
} & {
  /** Another prefab as a part of this one. */
  Use: <S extends Component>(props: Omit<Base, 'children' | 'parts'> & { prefab: ScriptedPrefab<S> } & Binds<T, S>) => NodeSpec;
};

/** A prefab whose root carries a script. */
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

  /** Loads everything that it shows. */
  async prepare(): Promise<this> {
    await requestAssets(this.spec);
    return this;
  }

  instantiate(): Node {
    return build(this.spec);
  }

  /** The same for behind the start screen, where no picture needs to be waited for. */
  hidden(): Prefab {
    return { instantiate: () => build(this.spec, true) };
  }

  /** The same with its windows in another theme than their own. */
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

/** The theme of windows that are described now; empty for their own. */
export const wearing = { theme: '' };

/** For a kit: gives the function with which its prefabs are written. */
export function prefabsOf<K extends Tags>(tags: K) {
  const kit = { ...Object.fromEntries(Object.entries(tags).map(([name, tag]) => [name, bound(tag)])), Use: use };
  return function prefab<S extends Component>(
    script: ConcreteComponent<S> | null,
    describe: (kit: Kit<K, S>) => NodeSpec,
    /** Values for the script itself, as pictures that it changes between. */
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
