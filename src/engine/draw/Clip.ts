import { Component } from '../Component';

/** Hides whatever its node's children show outside the node's area. */
export class Clip extends Component {
  /** An ellipse that fills the area, in place of the rectangle. */
  round = false;
}
