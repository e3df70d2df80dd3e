import { Component } from '../Component';

/** Touches that its node takes also go to whatever lies below. */
export class TouchThrough extends Component {}
