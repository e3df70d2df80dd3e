import { Component } from '../Component';

/** Of the toggles inside its node, at most one is on. */
export class ToggleGroup extends Component {
  /** A tap on the chosen toggle turns it off. */
  allowNone = false;
}
