import type { Component, ConcreteComponent } from '#engine/Component';
import { type Kit, prefabsOf, type Tags } from '../../prefab';
import type { NodeSpec } from '../../Spec';
import { type Base, place } from '../../tag';
import * as basics from '../basics';
import * as buttons from '../buttons';
import * as controls from '../controls';
import * as display from '../display';
import { Frame } from '../frames';
import * as items from '../items';
import * as numbers from '../numbers';
import * as pages from '../pages';

/** All of the kit but the forms. */
export const parts = { ...basics, ...buttons, ...controls, ...display, ...items, ...numbers, ...pages, Frame };

/** What forms are written with, and their rows. */
export function formsOf<K extends Tags>(tags: K) {
  const prefab = prefabsOf(tags);

  /**
   * For a tag that has a script of its own: what lies in it binds to that script and calls its methods. `given` are the
   * script's values; methods among them are the window's.
   */
  function form<Script extends Component>(
    base: Base,
    script: ConcreteComponent<Script>,
    given: { [Key in keyof Script]?: unknown },
    describe: (kit: Kit<K, Script>) => NodeSpec,
  ): NodeSpec {
    const { spec } = prefab(script, describe);
    return {
      ...spec,
      name: base.name ?? spec.name,
      values: { ...spec.values, ...place(base) },
      parts: [...spec.parts, ...(base.parts ?? [])],
      given,
    };
  }
  return { prefab, form };
}
