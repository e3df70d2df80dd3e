import type { Node } from '../Node';

/** A tree of nodes that can be made any number of times. */
export interface Prefab {
  /** A new tree: every reference and click handler is bound, no hook has run. */
  instantiate(): Node;
  /** Ids of all assets that it needs for that. */
  readonly shows?: readonly string[];
}
