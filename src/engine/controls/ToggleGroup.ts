import { Component } from '../Component';

/** At most one of the toggles inside this node is on. */
export class ToggleGroup extends Component {
  /** Whether a tap on the chosen toggle turns it off, so that none is on. */
  allowNone = false;
}
