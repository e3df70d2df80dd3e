import { Component } from '../Component';

/** Hides everything that the node's children draw outside of the node's area. */
export class Clip extends Component {
  /** If true, the visible area is the ellipse that fills the node's area, not the rectangle. */
  round = false;
}
