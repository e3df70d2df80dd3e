import { Component } from '../Component';
import type { Echo } from './Echo';
import type { Pen } from './Pen';

/** A component that shows something: its node's own picture, behind the node's children. */
export abstract class Drawable extends Component {
  /** The picture once more, behind it and in front of it. */
  behind: Echo | null = null;
  over: Echo | null = null;

  /** Called once a frame while the node and the component are shown. Must not change the tree. */
  abstract draw(pen: Pen): void;
}
