import type { Node } from '../Node';

/** A tree of nodes that can be created any number of times. */
export interface Prefab {
  /** Creates a new tree. All references and click handlers are bound, but no `onLoad` or other hook has run yet. */
  instantiate(): Node;
  /** The ids of all assets that the prefab shows. */
  readonly shows?: readonly string[];
}
