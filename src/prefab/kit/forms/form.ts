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

/** Everything in the kit except the forms. */
export const parts = { ...basics, ...buttons, ...controls, ...display, ...items, ...numbers, ...pages, Frame };

/** Returns the functions with which forms and their rows are written, for a set of tags. */
export function formsOf<K extends Tags>(tags: K) {
  const prefab = prefabsOf(tags);

  /**
   * Describes a tag that has its own script. Everything inside the tag binds to that script and calls its methods. `given` are the script's
   * values; methods in them belong to the window's script.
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
