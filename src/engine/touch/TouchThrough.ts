import { Component } from '../Component';

/** Lets the touches on its node also reach the nodes behind it. */
export class TouchThrough extends Component {}
